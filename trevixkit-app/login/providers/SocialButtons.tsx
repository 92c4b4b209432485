/*
 * Draws a column, row or wrapping row of provider buttons, in the order of the list it gets.
 * Spinners come from `social`, which reads them from its page's state, so they change only when
 * that page draws again.
 */
import { SocialNetworkHelper, type SocialNetworkType } from "platform-client";
import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { SocialButtonView } from "../../Common/Buttons/SocialButtonView";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import type { SocialSignIn } from "./SocialSignIn";

interface SocialButtonsProps extends Partial<ComponentProps<typeof SocialButtonView>> {
  social: SocialSignIn;
  /** In place of those that this phone offers. */
  networks?: SocialNetworkType[];
  layout?: "column" | "row" | "wrap";
}

/** One button for each provider. */
export function SocialButtons({ social, networks, layout = "column", ...button }: SocialButtonsProps) {
  // An empty `networks` draws no button, since `??` falls back only on null or undefined. The
  // caller's `button` props are spread last and so win over the ones set here, `isLoading`
  // included.
  return (
    <View style={styles[layout]}>
      {(networks ?? social.getSocialNetworks()).map((network) => (
        <SocialButtonView
          key={network}
          type={SocialNetworkHelper.getType(network)}
          long="long"
          rounded={RoundedConstants.ROUNDED_INPUT_SOCIAL_LOGIN}
          isLoading={social.isLoadingSocialNetwork(network)}
          {...button}
        />
      ))}
    </View>
  );
}

/**
 * The keys are the values of `layout`.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { gap: 12, flexDirection: "row", justifyContent: "center" },
  wrap: { gap: 12, flexDirection: "row", justifyContent: "center", flexWrap: "wrap" },
});
