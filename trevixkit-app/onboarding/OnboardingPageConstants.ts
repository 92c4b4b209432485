import { withDefaults } from "platform-client";
import { Dimensions, type DimensionValue, type TextStyle, type ViewStyle } from "react-native";
import type { ImageValue, ResizeMode } from "../Common/Pictures/ImageHelper";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { FontConstants } from "../Common/Registries/FontConstants";
import { ImageConstants } from "../Common/Registries/ImageConstants";

/** A page of the first welcome. */
export interface OnboardingPage {
  image: ImageValue;
  /** Key of the text, like the description. */
  title: string;
  description: string;
  /** The two colours count in the second variant of the carousel. */
  textColor?: string;
  backgroundColor?: string;
}

const page: OnboardingPage = {
  image: ImageConstants.ONBOARDING_IMAGE,
  title: "onboarding.title.one",
  description: "onboarding.description.one",
};

const titleStyle: TextStyle = {
  fontFamily: FontConstants.FONT_BOLD,
  fontSize: FontConstants.scaleFont(60),
  color: ColorConstants.COLOR_TEXT,
};

const descriptionStyle: TextStyle = {
  fontFamily: FontConstants.FONT_REGULAR,
  fontSize: FontConstants.scaleFont(17),
  color: ColorConstants.COLOR_TEXT,
  textAlign: "center",
};

const containerStyle: ViewStyle = { height: "50%", alignItems: "flex-end" };
const topContainerStyle: ViewStyle = { height: "10%" };
const titleContainerStyle: ViewStyle = { paddingHorizontal: 20, paddingBottom: 10 };
const descriptionContainerStyle: ViewStyle = { paddingHorizontal: 20 };

const { width, height } = Dimensions.get("window");
/** Lies behind the texts. */
const imageContainer: ViewStyle = {
  position: "absolute",
  width,
  height,
  alignItems: "center",
  justifyContent: "flex-end",
};

/** The page that fills empty places of the carousel, and the look of the pages in its second variant. */
export const OnboardingPageConstants = withDefaults({
  PAGE: page,
  TITLE_STYLE: titleStyle,
  DESCRIPTION_STYLE: descriptionStyle,
  /** Holds the title and the description. */
  CONTAINER_STYLE: containerStyle,
  /** The empty space above them. */
  TOP_CONTAINER_STYLE: topContainerStyle,
  TITLE_CONTAINER_STYLE: titleContainerStyle,
  DESCRIPTION_CONTAINER_STYLE: descriptionContainerStyle,
  IMAGE_RESIZEMODE: "contain" as ResizeMode,
  IMAGE_HEIGHT: "95%" as DimensionValue,
  IMAGE_CONTAINER: imageContainer,
});
