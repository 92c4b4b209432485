/*
 * Tries the phone's own facilities one at a time: maps, a scanner, a web page and HTML texts. A
 * row of buttons picks the trial, and just that one is mounted. The trials that need data read it
 * from the content backend through one shared hook, which gives an empty list until the answer is
 * in. What a facility reports is mostly written to a status text, so that it can be read on the
 * screen.
 */
import { type Cluster, createClusters } from "device/clusters";
import { HtmlText } from "device/htmlText";
import { type Coordinate, type MapHandle, type MapPin, type MapRegion, MapView } from "device/map";
import { Scanner, type ScannerHandle } from "device/scanner";
import { WebPage } from "device/webPage";
import { useEffect, useMemo, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, Text, View } from "react-native";

/** What only the phone gives, each tried by itself. */
const trials = { park: Park, stores: Stores, scanner: Scan, page: Page, texts: Texts };

/**
 * The optional chain matters where there is no `location`, as outside a browser: without it the
 * module would throw while loading.
 */
const server = globalThis.location?.origin ?? "";

export function DevicePage() {
  const [name, setName] = useState<keyof typeof trials>();
  // Undefined until a button is pressed, and then nothing is drawn. The capital letter makes JSX
  // treat it as a component. Choosing another trial unmounts the old one, which loses its state.
  const Trial = name && trials[name];
  return (
    <View style={styles.page}>
      <View style={styles.row}>
        {(Object.keys(trials) as (keyof typeof trials)[]).map((key) => (
          <Button key={key} text={key} onPress={() => setName(key)} />
        ))}
      </View>
      {Trial && <Trial />}
    </View>
  );
}

function Button({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable role="button" style={styles.button} onPress={onPress}>
      <Text>{text}</Text>
    </Pressable>
  );
}

interface ParkRecord {
  Slug: string;
  /**
   * Passed through Number() wherever it is used, like Long, so a number that arrives as text works
   * as well: "50.58" becomes 50.58.
   */
  Lat: number;
  Long: number;
  PinImageUrl: string;
  /**
   * May be missing; the park map then names the pin by its Slug.
   */
  Name?: { TextFR: string };
}

/** One of the content backend's lists. */
function useContent<Item>(list: string): Item[] {
  // Starts as an empty array, so that callers can spread and map it before the answer arrives.
  const [items, setItems] = useState<Item[]>([]);
  // Runs on mount and again when `list` changes. A failed request, or an answer that is not JSON,
  // is logged by console.warn, and the items stay as they were. The hook keeps no cache: each use
  // sends its own request.
  useEffect(() => {
    fetch(`${server}/park/api/${list}`)
      .then((answer) => answer.json())
      .then((answer) => setItems(answer.ServiceResultData), console.warn);
  }, [list]);
  return items;
}

const entrance = { latitude: 50.5865999, longitude: 3.8885955 };

/**
 * This and the other trials have to stay function declarations. `trials` names them near the top
 * of the module, which works because declarations are hoisted; a const arrow function here would
 * throw on load.
 */
function Park() {
  const map = useRef<MapHandle>(null);
  // The last thing the map reported: "ready", "drag", "map" for a press beside the pins, or the
  // Slug of a pressed pin.
  const [news, setNews] = useState("");
  const animals = useContent<ParkRecord>("animals");
  const shops = useContent<ParkRecord>("shops");
  const points = useContent<ParkRecord>("interestPoints");
  const [isAll, setAll] = useState(false);
  // The interest points are fetched in any case and merely left out here, so the "all" button does
  // not have to wait for a request. Animals come first, which decides what "first" goes to.
  const records = [...animals, ...shops, ...(isAll ? points : [])];
  const pins = records.map(
    ({ Slug, Lat, Long, PinImageUrl, Name }): MapPin => ({
      id: Slug,
      coordinate: { latitude: Number(Lat), longitude: Number(Long) },
      name: Name?.TextFR ?? Slug,
      image: PinImageUrl,
      width: 52,
      height: 59,
      onPress: () => setNews(Slug),
    }),
  );
  async function showFirst() {
    // The handle is null while no map is mounted. The optional call then gives undefined, and
    // nothing is moved.
    const camera = await map.current?.getCamera();
    // Spreading the current camera keeps its heading, pitch and zoom, so just the centre moves.
    // The check on pins[0] covers a press before any record has arrived. The handle is read again
    // because the map may have gone during the wait.
    if (camera && pins[0]) map.current?.animateCamera({ ...camera, center: pins[0].coordinate });
  }
  // The starting camera lies within the map's own limits: zoom 18 is between 14 and 20, and the
  // entrance is inside the bounds. The backdrop's corners go round the rectangle in order, and it
  // is far larger than those bounds. Keep this so when moving the park.
  return (
    <>
      <View style={styles.row}>
        <Button text="first" onPress={showFirst} />
        <Button text="all" onPress={() => setAll(!isAll)} />
        <Button
          text="fit"
          onPress={() =>
            map.current?.fitTo(
              pins.map((pin) => pin.coordinate),
              40,
            )
          }
        />
        <Text role="status">{news}</Text>
      </View>
      <MapView
        ref={map}
        baseMap="none"
        camera={{ center: entrance, heading: 180, pitch: 0, zoom: 18, altitude: 1000 }}
        tiles={{ template: `${server}/cdn/map/Tiles/{z}/{x}/{y}.webp`, cacheFolder: "Wildmere/Tiles" }}
        backdrop={{ corners: [corner(45, 0), corner(45, 5), corner(55, 5), corner(55, 0)], color: "#bcbcbc" }}
        backgroundColor="#bcbcbc"
        minZoom={14}
        maxZoom={20}
        bounds={{ northEast: corner(50.5925, 3.9002), southWest: corner(50.577, 3.8745) }}
        bottomPadding={40}
        pins={pins}
        showsUser
        onMapReady={() => setNews("ready")}
        onDrag={() => setNews("drag")}
        onPress={() => setNews("map")}
      />
    </>
  );
}

/**
 * Latitude comes first: corner(45, 5) is 45 north, 5 east. As a const it is not usable while the
 * module loads above this line; the trials call it later, when they render.
 */
const corner = (latitude: number, longitude: number): Coordinate => ({ latitude, longitude });

const country: MapRegion = {
  latitude: 50.60797496773115,
  longitude: 4.278638204837655,
  latitudeDelta: 5,
  longitudeDelta: 5,
};

function Stores() {
  const map = useRef<MapHandle>(null);
  // Starts with the same region the map is given, so there are clusters before the map reports a
  // move. Later reports change the clusters only: the map's `region` stays `country`, so its own
  // moves are not fed back into it.
  const [region, setRegion] = useState(country);
  const animals = useContent<ParkRecord>("animals");
  // Gives a function from region to clusters. It is rebuilt only when the animals change; a move
  // of the map merely calls it again.
  const clustersIn = useMemo(
    () => createClusters(animals, ({ Lat, Long }) => corner(Number(Lat), Number(Long)), 40),
    [animals],
  );
  // A cluster of three is named "3", while a single animal goes by its Slug. The number drawn on
  // the pin is the count in both cases, so a single one shows 1.
  const toPin = ({ id, coordinate, items }: Cluster<ParkRecord>): MapPin => ({
    id,
    coordinate,
    name: items.length > 1 ? `${items.length}` : (items[0]?.Slug ?? ""),
    width: 40,
    height: 40,
    content: <Text style={styles.cluster}>{items.length}</Text>,
    // Fits the map to the members of the cluster, not to its centre, so that the press brings them
    // all into view.
    onPress: () =>
      map.current?.fitTo(
        items.map(({ Lat, Long }) => corner(Number(Lat), Number(Long))),
        75,
      ),
  });
  return (
    <MapView
      ref={map}
      baseMap="standard"
      region={country}
      backgroundColor="#e6efe0"
      pins={clustersIn(region, 390).map(toPin)}
      onRegionChangeComplete={setRegion}
    />
  );
}

function Scan() {
  const scanner = useRef<ScannerHandle>(null);
  // Each read is appended, repeats included, so a code that is read twice shows twice. The update
  // works from `before`, so two reads in quick succession are both kept.
  const [codes, setCodes] = useState<string[]>([]);
  return (
    <>
      <View style={styles.row}>
        <Button text="again" onPress={() => scanner.current?.rearm()} />
        <Text role="status">{codes.join(", ")}</Text>
      </View>
      <Scanner
        ref={scanner}
        readsCards
        onRead={(code) => setCodes((before) => [...before, code])}
        refusal={<Text>No camera</Text>}
      />
    </>
  );
}

/**
 * A trial of the web view, not the gallery's common Page, which this module does not import. The
 * address is state: a new one goes to the WebPage already mounted, and the status tells whether it
 * loaded or failed.
 */
function Page() {
  const [url, setUrl] = useState(`${server}/pages/fr/preparer-votre-visite`);
  const [news, setNews] = useState("");
  return (
    <>
      <View style={styles.row}>
        <Button text="script" onPress={() => setUrl("javascript:alert(document.domain)")} />
        <Text role="status">{news}</Text>
      </View>
      <WebPage url={url} onLoad={() => setNews("loaded")} onFailure={() => setNews("failed")} />
    </>
  );
}

/**
 * Titles and types serve as React keys, so they have to differ within their own list. Links are
 * reported for the pages alone; the news gets no onLinkPress. The address last pressed stands at
 * the top.
 */
function Texts() {
  const news = useContent<{ TitleFR: string; ContentFR: string }>("news");
  const pages = useContent<{ Type: string; ContentFR: string }>("otherPages");
  const [link, setLink] = useState("");
  const css = "body { font: 14px Inter, sans-serif; text-align: center; color: #31302c }";
  return (
    <ScrollView style={styles.page}>
      <Text role="status">{link}</Text>
      {news.map(({ TitleFR, ContentFR }) => (
        <View key={TitleFR} style={styles.card}>
          <Text>{TitleFR}</Text>
          <HtmlText html={ContentFR} css={css} />
        </View>
      ))}
      {pages.map(({ Type, ContentFR }) => (
        <HtmlText key={Type} html={ContentFR} css={css} onLinkPress={setLink} />
      ))}
    </ScrollView>
  );
}

/**
 * The cluster's line height of 40 equals the height of its pin, which centres the number
 * vertically, and the radius of 20 is half of that, which makes it round. Change them with the
 * pin's width and height.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", gap: 8, padding: 8 },
  button: { padding: 8, borderRadius: 8, backgroundColor: "#d9e6d2" },
  card: { margin: 20, padding: 20, gap: 10, backgroundColor: "white" },
  cluster: {
    lineHeight: 40,
    textAlign: "center",
    borderRadius: 20,
    color: "white",
    backgroundColor: "#2f6b3c",
  },
});
