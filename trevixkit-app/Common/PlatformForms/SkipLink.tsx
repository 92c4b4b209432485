import { TextButton } from "../Buttons/TextButton";
import { ColorConstants } from "../Registries/ColorConstants";
import { kitText } from "../Registries/kitText";

/** At the foot of the forms that follow a registration: the only other way out of them. */
export const SkipLink = ({ onPress }: { onPress: () => void }) => (
  <TextButton
    text="onboarding.advancedprofile.skip"
    onPress={() => onPress()}
    style={{ marginBottom: 20 }}
    styleText={kitText("MEDIUM", 18, ColorConstants.COLOR_BUTTON)}
  />
);
