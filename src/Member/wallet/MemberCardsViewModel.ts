import { Application, ContentViewModel, Managers } from "framework";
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
    await service.getGantnerProfile(
      (profile) => {
        this._myProfilePicureUrl = profile?.pictureUrl ?? "";
      },
      () => {},
    );
    await hearOut<MemberBarcode[]>(
      (onError, onSuccess) => service.getMyBarcodes(onSuccess, onError),
      // A visitor without an account is refused too, and has no card indeed.
      () => this.setField({ isLoading: false, hasFailed: !auth.isSignedOut }),
      (barcodes) => this.showCards(barcodes ?? [], linkedToMe),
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
    const index = cards.find(({ id }) => id === this._selectedBarCode)?.number ?? 0;
    this.setField({ cards, hasQrCode: cards.length > 0, index, isLoading: false });
  }
}
