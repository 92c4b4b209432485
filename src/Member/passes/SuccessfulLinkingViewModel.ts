import { ContentViewModel } from "framework";
import type { CardHolder, GantnerProfile } from "../../Services/MemberCardService";
import { holderName } from "../passTexts";
import type { SuccessfulLinkingView } from "./SuccessfulLinkingView";

/** What the page is opened with. */
export type LinkedPerson = Pick<GantnerProfile, "firstName" | "lastName" | "pictureUrl"> & {
  birthDate?: Date | string | null;
};

export interface SuccessfulLinkingState {
  /** Absent when a link has opened the page. */
  user?: CardHolder;
}

/** Both ways on clear the history: none leads back into the wizard. */
export class SuccessfulLinkingViewModel extends ContentViewModel<object, SuccessfulLinkingState> {
  constructor(view: SuccessfulLinkingView) {
    super(view);
    const person = this.parameters<LinkedPerson>() ?? {};
    const isSomebody = person.firstName || person.lastName || person.pictureUrl;
    this.initialState(
      isSomebody ? { user: { Name: holderName(person), pictureUrl: person.pictureUrl } } : {},
    );
  }

  navigateToWallet() {
    this.navigate("main", true, "", true);
  }

  navigateToPassList() {
    this.navigate("memberPass", true, "", true);
  }
}
