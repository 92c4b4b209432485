/*
 * Stacks the parts of a store's details from top to bottom: header, actions, opening hours and
 * services. It holds no state; each part gets what it needs from the one `store`, and the distance
 * is handed on to the header as a finished text.
 */
import { ContentView } from "framework";
import type { Store } from "platform-client";
import { View } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";
import { StoreDetailsHeaderView } from "./StoreDetailsHeaderView";
import { Separator, StoreOpeningHoursView } from "./StoreOpeningHoursView";
import { StoreRedirectionsView } from "./StoreRedirectionsView";
import { StoreServicesView } from "./StoreServicesView";

interface StoreDetailsProps {
  store: Store;
  /** As it is written; empty when it is not known. */
  distance: string;
}

/** All about one store, for the sheet of the map. */
export class StoreDetailsView extends ContentView<StoreDetailsProps> {
  constructor(props: StoreDetailsProps) {
    super(props);
    this.bind(new PlainViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { store, distance } = this.props;
    // The comparison with 0 covers both missing and empty `properties`: it gives false, which
    // React leaves out. A bare length of 0 would be rendered as a text outside `Text`, which React
    // Native refuses.
    return (
      <View style={{ paddingBottom: 40 }}>
        <StoreDetailsHeaderView store={store} distance={distance} />
        <StoreRedirectionsView store={store} />
        <Separator />
        <StoreOpeningHoursView
          storeHours={store.storeOpeningHours}
          driveHours={store.driveOpeningHours}
          deliveryHours={store.deliveryOpeningHours}
        />
        {store.properties?.length > 0 && <StoreServicesView services={store.properties} />}
      </View>
    );
  }
}
