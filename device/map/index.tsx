import { Directory, Paths } from "expo-file-system";
import { memo, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { Image, Platform, View } from "react-native";
import PhoneMap, { type MapMarker, Marker, Polygon, UrlTile } from "react-native-maps";
import { nativeKeys } from "../nativeKeys";
import { createPromise } from "./createPromise";
import { canBePlaced, isSamePin } from "./pins";

export interface Coordinate {
  latitude: number;
  longitude: number;
}

export interface MapCamera {
  center: Coordinate;
  /** What lies at the top of the screen, in degrees clockwise from north. */
  heading: number;
  pitch: number;
  /** Android and browsers go by the zoom level, iOS by the altitude in metres. Each tells only its own. */
  zoom?: number;
  altitude?: number;
}

/** The part of the map in sight: its middle and its spans in degrees. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** The middle of its lower edge stands on the place. */
export interface MapPin {
  /** Unique on its map. */
  id: string;
  coordinate: Coordinate;
  /** What a screen reader says. */
  name: string;
  width: number;
  height: number;
  image?: string;
  /** Drawn in place of an image. The same element as long as it looks the same, or the pin is drawn anew. */
  content?: ReactNode;
  /** Above its neighbours. */
  isRaised?: boolean;
  onPress?: () => void;
}

/** What is asked before the map stands is done once it does. */
export interface MapHandle {
  getCamera(): Promise<MapCamera>;
  /** What the camera leaves out stays as it is. */
  animateCamera(camera: Partial<MapCamera>, duration?: number): void;
  /** Shows all these places, at least `padding` points from the edges. */
  fitTo(places: readonly Coordinate[], padding?: number): void;
}

/** The first view, the tiles, the limits and the backdrop are read once, when the map is built. */
export interface MapProps {
  ref?: Ref<MapHandle>;
  /** The first view: a camera or a region. */
  camera?: MapCamera;
  region?: MapRegion;
  /** Drawn by the phone, below everything else. A browser has only a standard one, from the tile host. */
  baseMap: "none" | "standard" | "satellite";
  /** Tiles of 256 points. A phone keeps those it has seen in this folder of the app's documents. */
  tiles?: { template: string; cacheFolder: string };
  /** Lies under the tiles. */
  backdrop?: { corners: Coordinate[]; color: string };
  /** Seen until the map is drawn. */
  backgroundColor?: string;
  minZoom?: number;
  maxZoom?: number;
  /** Only iOS: the smallest and the largest span in degrees. */
  spans?: { smallest: number; largest: number };
  /** Nobody drags the middle of the view out of this box, except on iOS. */
  bounds?: { northEast: Coordinate; southWest: Coordinate };
  /** Space at the lower edge that something else covers. */
  bottomPadding?: number;
  pins?: readonly MapPin[];
  showsUser?: boolean;
  /** The view stays on the visitor. */
  followsUser?: boolean;
  onMapReady?: () => void;
  /** Again and again while the view moves. */
  onRegionChange?: (region: MapRegion) => void;
  /** When the view has come to rest. */
  onRegionChangeComplete?: (region: MapRegion) => void;
  /** The visitor drags the map. */
  onDrag?: () => void;
  /** The map itself was pressed, not a pin. */
  onPress?: () => void;
}

/**
 * In seconds. The phone keeps whatever answers for a tile, also the page on which a Wi-Fi asks to sign in. An older
 * tile is still shown, and fetched again meanwhile.
 */
const TILE_AGE = 12 * 60 * 60;

/** Fills its place. Android's map ends the app without a key: its background then stands alone. */
export function MapView(props: MapProps) {
  if (Platform.OS !== "android" || nativeKeys.androidMap) return <KeyedMap {...props} />;
  return <View style={{ flex: 1, backgroundColor: props.backgroundColor }} />;
}

function KeyedMap({ ref, pins = [], bounds, followsUser, ...props }: MapProps) {
  const map = useRef<PhoneMap>(null);
  const landsAt = useRef(0);
  const [ready] = useState(createPromise<PhoneMap>);
  useImperativeHandle(
    ref,
    () => ({
      getCamera: async () => (await ready.promise).getCamera(),
      animateCamera: async (camera, duration = 500) => {
        (await ready.promise).animateCamera(camera, { duration });
        landsAt.current = Date.now() + duration;
      },
      fitTo: async (places, padding = 0) => {
        const shown = places.filter(canBePlaced);
        const edgePadding = { top: padding, right: padding, bottom: padding, left: padding };
        // Android ends the app when there is none.
        if (!shown.length) return;
        (await ready.promise).fitToCoordinates(shown, { edgePadding });
        landsAt.current = Date.now() + 500;
      },
    }),
    [ready],
  );

  const latestPins = useRef(pins);
  latestPins.current = pins;
  const [pressPin] = useState(
    () => (id: string) => latestPins.current.find((pin) => pin.id === id)?.onPress?.(),
  );

  function rest(region: MapRegion, { isGesture }: { isGesture?: boolean }): void {
    const center = isGesture && bounds && moveInto(bounds, region);
    if (center) map.current?.animateCamera({ center }, { duration: 200 });
    props.onRegionChangeComplete?.(region);
  }

  return (
    <PhoneMap
      ref={map}
      style={{ flex: 1 }}
      // iOS always draws a map of its own. The satellite's is the quietest under tiles.
      mapType={props.baseMap === "none" && Platform.OS === "ios" ? "satellite" : props.baseMap}
      initialCamera={props.camera}
      initialRegion={props.region}
      minZoomLevel={props.minZoom}
      maxZoomLevel={props.maxZoom}
      minDelta={props.spans?.smallest}
      maxDelta={props.spans?.largest}
      mapPadding={{ top: 0, right: 0, bottom: props.bottomPadding ?? 0, left: 0 }}
      // iOS would lay a white sheet over pins and tiles until its own map is drawn, which the backdrop hides.
      loadingEnabled={Platform.OS !== "ios" && props.backgroundColor !== undefined}
      loadingBackgroundColor={props.backgroundColor}
      showsUserLocation={props.showsUser}
      followsUserLocation={followsUser}
      userLocationAnnotationTitle=""
      showsMyLocationButton={false}
      showsBuildings={false}
      showsCompass={false}
      toolbarEnabled={false}
      pitchEnabled={false}
      moveOnMarkerPress={false}
      onMapReady={() => {
        if (map.current) ready.keep(map.current);
        props.onMapReady?.();
      }}
      onRegionChange={props.onRegionChange}
      onRegionChangeComplete={rest}
      onPanDrag={props.onDrag}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== "marker-press") props.onPress?.();
      }}
      onUserLocationChange={({ nativeEvent: { coordinate } }) => {
        // iOS follows by itself. A step of the visitor cuts no flight short.
        if (followsUser && Platform.OS !== "ios" && coordinate && Date.now() > landsAt.current)
          map.current?.animateCamera({ center: coordinate });
      }}
    >
      {props.backdrop && (
        <Polygon
          coordinates={props.backdrop.corners}
          fillColor={props.backdrop.color}
          strokeColor={props.backdrop.color}
          zIndex={0}
        />
      )}
      {props.tiles && (
        <UrlTile
          urlTemplate={props.tiles.template}
          tileCachePath={new Directory(Paths.document, props.tiles.cacheFolder).uri}
          tileCacheMaxAge={TILE_AGE}
          tileSize={256}
          zIndex={1}
        />
      )}
      {pins
        .filter(({ coordinate }) => canBePlaced(coordinate))
        .map((pin) => (
          <Pin key={pin.id} pin={pin} onPress={pressPin} />
        ))}
    </PhoneMap>
  );
}

/**
 * The phone draws a pin into a picture once. While it is told to track the pin it does so again and again,
 * which hundreds of pins make slow: it may stop as soon as the pin looks as it should.
 */
const Pin = memo(
  function Pin({ pin, onPress }: { pin: MapPin; onPress: (id: string) => void }) {
    const { id, coordinate, name, width, height, image, content } = pin;
    const marker = useRef<MapMarker>(null);
    const [drawn, setDrawn] = useState<ReactNode>();
    const look = content ?? image;
    useEffect(() => {
      const timer = setTimeout(() => setDrawn(look), content ? 500 : 10_000);
      return () => clearTimeout(timer);
    }, [look, content]);
    return (
      <Marker
        ref={marker}
        identifier={id}
        coordinate={coordinate}
        title={name}
        anchor={{ x: 0.5, y: 1 }}
        centerOffset={{ x: 0, y: -height / 2 }}
        zIndex={pin.isRaised ? 1000 : 1}
        tracksViewChanges={drawn !== look}
        stopPropagation
        onPress={() => {
          // The phone opens a bubble with the name, and would leave it there.
          marker.current?.hideCallout();
          onPress(id);
        }}
      >
        {content ?? (
          <Image
            source={{ uri: image }}
            style={{ width, height }}
            fadeDuration={0}
            onLoad={() => {
              // Android may have stopped tracking before the picture is in the pin.
              marker.current?.redraw();
              setDrawn(look);
            }}
          />
        )}
      </Marker>
    );
  },
  (before, now) => isSamePin(before.pin, now.pin),
);

/** The nearest place inside, if this one lies outside. */
function moveInto({ northEast, southWest }: NonNullable<MapProps["bounds"]>, place: Coordinate) {
  const latitude = Math.min(northEast.latitude, Math.max(southWest.latitude, place.latitude));
  const longitude = Math.min(northEast.longitude, Math.max(southWest.longitude, place.longitude));
  const isInside = latitude === place.latitude && longitude === place.longitude;
  return isInside ? undefined : { latitude, longitude };
}

/** Fetches what draws a map ahead of the first. A phone has it already. */
export async function loadMap(): Promise<unknown> {
  return undefined;
}
