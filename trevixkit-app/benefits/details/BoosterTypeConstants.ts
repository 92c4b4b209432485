import { BoosterType } from "platform-client";

const { ADVANCEDPROFILE, BIRTHDAY, CUSTOM, MEMBER_GET_MEMBER } = BoosterType;

/** The kinds of boosters, for hosts whose platform numbers them otherwise. Hosts know the defaults by these names. */
export const BoosterTypeConstants = {
  BOOSTER_TYPE_ADVANCED_PROFILE: ADVANCEDPROFILE as number,
  DEFUALT_BOOSTER_TYPE_ADVANCED_PROFILE: ADVANCEDPROFILE,
  BOOSTER_TYPE_BIRTHDAY: BIRTHDAY as number,
  DEFUALT_BOOSTER_TYPE_BIRTHDAY: BIRTHDAY,
  BOOSTER_TYPE_MEMBER_GET_MEMBER: MEMBER_GET_MEMBER as number,
  DEFAULT_BOOSTER_TYPE_MEMBER_GET_MEMBER: MEMBER_GET_MEMBER,
  BOOSTER_TYPE_CUSTOM: CUSTOM as number,
  DEFUALT_BOOSTER_TYPE_CUSTOM: CUSTOM,
};
