import { type OnboardingPage, OnboardingPageConstants } from "trevixkit-app";

/** The colours count in the second carousel. */
export const onboardingPages: OnboardingPage[] = [
  ["one", "lion", "#FFF3D6"],
  ["two", "otter", "#DDF0F7"],
  ["three", "panda", "#E2F3DC"],
].map(([page, animal, backgroundColor]) => ({
  image: `/img/scene/${animal}.webp`,
  title: `onboarding.title.${page}`,
  description: `onboarding.description.${page}`,
  textColor: "#333333",
  backgroundColor,
}));

// These pictures are no backdrops: in the second carousel they stand between the texts and the buttons.
OnboardingPageConstants.IMAGE_HEIGHT = "35%";
OnboardingPageConstants.IMAGE_CONTAINER = { ...OnboardingPageConstants.IMAGE_CONTAINER, paddingBottom: 80 };
