/*
 * Turns the stores into pins for the map, and where clustering is on, joins close ones into a
 * counted pin. The grouping is prepared once for each list of stores and then asked again for
 * every region the map comes to rest in. Presses on pins and moves of the view go back to the
 * owner through callbacks, while the camera is reached through the ref that the owner hands in.
 */
import { createClusters } from "device/clusters";
import { type MapHandle, type MapPin, type MapProps, type MapRegion, MapView } from "device/map";
import { ResponsiveHelper, type Store } from "platform-client";
import { type ReactElement, type RefObject, useMemo, useState } from "react";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { LocationConstants } from "../LocationConstants";
import { positionOf } from "../StoreDistanceHelper";
import { isOpenNow } from "../storeFacts";
import { CLUSTER, ClusterView, MARKER, StoreMarkerView } from "./StoreMarkerView";

interface StoreMapProps extends Pick<MapProps, "showsUser" | "followsUser" | "onPress"> {
  map: RefObject<MapHandle | null>;
  stores: Store[];
  selectedPin: number;
  onPressStore: (store: Store) => void;
  /** The user moves the view: by a drag, or by opening a cluster. */
  onMove: () => void;
  /**
   * Asked only for pins that join several stores; a group of one gets the title of its store.
   */
  nameOfCluster: (count: number) => string;
}

/**
 * Space kept free around the stores of an opened cluster, so that their pins do not end up at the
 * rim.
 */
const EDGE_PADDING = 75;

/** The map draws a pin anew whenever it gets another element: each look is made once. */
const looks = new Map<string, ReactElement>();

/**
 * The first element stored under a name stays for good, so the name must hold every value the look
 * depends on. An open, unchosen store gives "store true false", and all such stores share that one
 * element; a new prop left out of the name would show a stale picture.
 */
function look(name: string, element: ReactElement) {
  if (!looks.has(name)) looks.set(name, element);
  return looks.get(name);
}

const firstRegion = (): MapRegion => ({
  latitude: LocationConstants.LATITUDE,
  longitude: LocationConstants.LONGITUDE,
  latitudeDelta: LocationConstants.LATITUDE_DELTA,
  longitudeDelta: LocationConstants.LONGITUDE_DELTA,
});

/** The stores as pins; where the host wants it, those that lie close together as one. */
export function StoreMap({
  map,
  stores,
  selectedPin,
  onPressStore,
  onMove,
  nameOfCluster,
  ...props
}: StoreMapProps) {
  // Read only for clustering. Without it the map gets no region callback, and this stays at the
  // first region.
  const [region, setRegion] = useState(firstRegion);
  // False when clustering is off, else a function that groups the stores for a region and a width.
  // Moving the map only calls that function again; the preparation is repeated for a new list
  // alone.
  const clustersIn = useMemo(
    () =>
      RenderConstants.ACTIVE_CLUSTERING &&
      createClusters(stores, positionOf, SettingConstants.MAP_CLUSTER_RADIUS),
    [stores],
  );

  function storePin(store: Store): MapPin {
    // Opening is judged while the pins are made, so a dot changes its colour only at a later
    // render.
    const [isOpen, enabled] = [isOpenNow(store.storeOpeningHours), store.id === selectedPin];
    return {
      ...MARKER,
      id: String(store.id),
      coordinate: positionOf(store),
      name: store.title,
      content: look(`store ${isOpen} ${enabled}`, <StoreMarkerView isOpen={isOpen} enabled={enabled} />),
      isRaised: enabled,
      onPress: () => onPressStore(store),
    };
  }

  const pins = !clustersIn
    ? stores.map(storePin)
    : clustersIn(region, ResponsiveHelper.widthScreen).map(({ id, coordinate, items }): MapPin => {
        // A store that stands alone keeps its own id, its press and its raised look, just as
        // without clustering.
        if (items.length === 1) return storePin(items[0]);
        return {
          ...CLUSTER,
          id,
          coordinate,
          name: nameOfCluster(items.length),
          content: look(`cluster ${items.length}`, <ClusterView count={items.length} />),
          // The owner hears of the move first, so that it can stop following the user before the
          // camera goes to the cluster.
          onPress: () => {
            onMove();
            map.current?.fitTo(items.map(positionOf), EDGE_PADDING);
          },
        };
      });

  return (
    <MapView
      {...props}
      ref={map}
      baseMap="standard"
      region={firstRegion()}
      pins={pins}
      onDrag={onMove}
      onRegionChangeComplete={clustersIn ? setRegion : undefined}
    />
  );
}
