/*
 * Keeps the chosen tag in the state and turns the buttons into stored settings. Confirming closes
 * the popup, stores the tag and reports it to the owner; skipping stores false under the popup's
 * own key, closes and reports no tag.
 */
import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import { StorageConstants } from "platform-client";
import type { PopupMembers } from "../../Common/Popups/PopupContext";

export interface PopupRewardTagProps extends PopupMembers {
  /** Keys of the tags' texts. */
  tags: string[];
  onSelected: (tag?: string) => void;
}

export interface PopupRewardTagState {
  selectedtag?: string;
}

export class PopupRewardTagViewModel extends ContentViewModel<PopupRewardTagProps, PopupRewardTagState> {
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);

  constructor(view: ContentView<PopupRewardTagProps, PopupRewardTagState>) {
    super(view);
    this.initialState({ selectedtag: "" });
  }

  changeTag = (selectedtag?: string) => this.setField({ selectedtag });

  /** The storage answers in order: the owner already reads the new tag. */
  navigateTo = () => {
    // Read before closePopup, so that the stored and the reported tag are the same value, whatever
    // closing does.
    const { selectedtag } = this.state();
    this.props().closePopup();
    this._storageManager.store(StorageConstants.CURRENT_REWARD_TAG, selectedtag);
    this.props().onSelected(selectedtag);
  };

  neverAskAgain = () => {
    this._storageManager.store(StorageConstants.CURRENT_IS_POPUP_REWARD_TAG_ENABLE, false);
    this.props().closePopup();
  };
}
