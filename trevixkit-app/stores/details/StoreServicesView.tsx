/*
 * Lists a store's services under a heading, two in a row, each with a picture and its title. It
 * keeps no state and expects a list: `StoreDetailsView` leaves it out when there are no services.
 */
import type { Store } from "platform-client";
import { StyleSheet, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import type { ImageValue } from "../../Common/Pictures/ImageHelper";
import { kitText } from "../../Common/Registries/kitText";

/** What a store offers beside its goods. */
export function StoreServicesView({ services }: { services: Store["properties"] }) {
  // The key joins title and picture, so two services with the same title stay apart as long as
  // their pictures differ.
  return (
    <View style={styles.section}>
      <View role="heading">
        <TranslationView style={kitText("BOLD", 15)}>generic.store.services</TranslationView>
      </View>
      <View style={styles.services}>
        {services.map(({ image, title }) => (
          <StoreServiceItemView key={`${title} ${image}`} image={image} text={title} />
        ))}
      </View>
    </View>
  );
}

function StoreServiceItemView({ image, text }: { image: ImageValue; text: string }) {
  return (
    <View style={styles.service}>
      <Icon of={image} size={40} />
      <Text style={[styles.name, kitText("REGULAR", 13)]} numberOfLines={2} allowFontScaling={false}>
        {text}
      </Text>
    </View>
  );
}

/**
 * Two services of 50% fill a row exactly, so five take three rows. There is a gap between rows but
 * none between columns: with one, two halves would no longer fit and each service would wrap onto
 * its own row.
 */
const styles = StyleSheet.create({
  section: { gap: 12, padding: 20 },
  services: { flexDirection: "row", flexWrap: "wrap", rowGap: 10 },
  service: { width: "50%", flexDirection: "row", alignItems: "center", gap: 8 },
  name: { flex: 1 },
});
