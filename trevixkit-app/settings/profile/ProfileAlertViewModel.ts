/*
 * Chooses the content of the profile card from one optional prop: texts, picture, arrow, colours
 * and the module to open. Both variants have the same shape, so the view needs no case of its own.
 */
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";

export enum ProfileTopType {
  /**
   * The value 0 is falsy: a test by truthiness would take this type for none.
   */
  ADVANCE_PROFILE = 0,
  DOUBLE_AUTH = 1,
}

export interface ProfileAlertProps {
  type?: ProfileTopType;
}

export class ProfileAlertViewModel extends PlainViewModel<ProfileAlertProps> {
  /** None without a type. */
  getCard() {
    const { type } = this.props();
    // Compared with `undefined` for that reason: type 0 goes on to the advanced-profile card, type
    // 1 to the two-factor card.
    if (type === undefined) return undefined;
    return type === ProfileTopType.ADVANCE_PROFILE
      ? {
          title: "profile.finalize.title",
          description: "profile.finalize.description",
          image: ImageConstants.ADVANCED_PROFILE,
          backgroundColor: ColorConstants.BACKGROUND_ADVANCE_PROFILE_ALERT_COLOR,
          color: ColorConstants.FONT_ADVANCE_PROFILE_ALERT_COLOR,
          arrow: ImageConstants.ARROW_ADVANCED_PROFILE,
          moduleId: ModulesConstants.MODULE_ADVANCED_PROFILE,
        }
      : {
          title: "profile.2fa.title",
          description: "profile.2fa.description",
          image: ImageConstants.PROFILE_DOUBLE_AUTH,
          backgroundColor: ColorConstants.BACKGROUND_PROFILE_DOUBLE_AUTH,
          color: ColorConstants.FONT_DOUBLE_AUTHENTIFICATION_ALERT_COLOR,
          arrow: ImageConstants.ARROW_ADVANCED_PROFILE_WHITE,
          moduleId: ModulesConstants.MODULE_2FA,
        };
  }
}
