import { Application, ContentViewModel, Managers } from "framework";
import { ignore } from "platform-client";
import { hearOut, ModulesConstants } from "trevixkit-app";
import { type MemberBarcode, MemberCardService } from "../../Services/MemberCardService";
import { fetchLinkedToMe, type PassId } from "../linkedToMe";
import type { MemberCardsView } from "./MemberCardsView";
import { type WalletCard, walletCards } from "./walletCards";

export interface MemberCardsState {
  isLoading: boolean;
  /** The platform has not told which cards there are. */
  hasFailed: boolean;
  cards: WalletCard[];
  hasQrCode: boolean;
  index: number;
}

const MEMBERSHIP_WORDS = ["memberFR", "memberNL", "memberEN"];

export class MemberCardsViewModel extends ContentViewModel<object, MemberCardsState> {
  /** The pass list hands over a row. Other pages hand over true or a text, and a link its list. */
  private readonly _selectedBarCode = this.parameters<{ Id?: PassId }>()?.Id ?? "";
  private _myProfilePicureUrl = "";

  constructor(view: MemberCardsView) {
    super(view);
    this.initialState({ isLoading: true, hasFailed: false, cards: [], hasQrCode: false, index: 0 });
  }

  async componentDidMount() {
    const linkedToMe = await fetchLinkedToMe();
    const auth = Application.current.resolve(Managers.AUTH_MANAGER);
    const service = new MemberCardService();
    let received: MemberBarcode[] | undefined;
    // Nobody waits for it at the gate. It only tells which passes nobody is named for yet.
    service.getGantnerProfile((profile) => {
      this._myProfilePicureUrl = profile?.pictureUrl ?? "";
      if (received && this.isMounted) this.showCards(received, linkedToMe);
    }, ignore);
    await hearOut<MemberBarcode[]>(
      this,
      "read cards",
      (onError, onSuccess) => service.getMyBarcodes(onSuccess, onError),
      // A visitor without an account is refused too, and has no card indeed.
      () => this.setField({ isLoading: false, hasFailed: !auth.isSignedOut }),
      (barcodes) => {
        received = barcodes ?? [];
        this.showCards(received, linkedToMe);
      },
    );
  }

  onSnapToItem(index: number) {
    this.setField({ index });
  }

  back() {
    this.navigateToModule(ModulesConstants.MODULE_HOME);
  }

  navigateToMembers() {
    this.navigate("memberPass");
  }

  navigateToPassSoonExpired() {
    this.navigate("passSoonExpired");
  }

  private showCards(barcodes: MemberBarcode[], linkedToMe: PassId[]) {
    const words = MEMBERSHIP_WORDS.map((key) => this.translate(key));
    const cards = walletCards(
      barcodes,
      { pictureUrl: this._myProfilePicureUrl, linkedToMe },
      words,
      new Date(),
    );
    const { cards: before, index: place } = this.state();
    const shown = before[place]?.id ?? this._selectedBarCode;
    const index = cards.find(({ id }) => id === shown)?.number ?? 0;
    this.setField({ cards, hasQrCode: cards.length > 0, index, isLoading: false });
  }
}
