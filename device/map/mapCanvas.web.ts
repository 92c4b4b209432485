import type { Coordinate as Point } from "ol/coordinate";
import { boundingExtent } from "ol/extent";
import DoubleClickZoom from "ol/interaction/DoubleClickZoom";
import DragPan from "ol/interaction/DragPan";
import DragRotate from "ol/interaction/DragRotate";
import MouseWheelZoom from "ol/interaction/MouseWheelZoom";
import PinchRotate from "ol/interaction/PinchRotate";
import PinchZoom from "ol/interaction/PinchZoom";
import Kinetic from "ol/Kinetic";
import TileLayer from "ol/layer/Tile";
import OpenMap from "ol/Map";
import { fromLonLat, toLonLat, transformExtent } from "ol/proj";
import type RenderEvent from "ol/render/Event";
import XYZ from "ol/source/XYZ";
import { apply } from "ol/transform";
import View from "ol/View";
import type { Coordinate, MapCamera, MapProps, MapRegion } from "./index";
import { canBePlaced } from "./pins";

const toPoint = ({ latitude, longitude }: Coordinate): Point => fromLonLat([longitude, latitude]);

function toCoordinate(point: Point): Coordinate {
  const [longitude = 0, latitude = 0] = toLonLat(point);
  return { latitude, longitude };
}

type Pixel = [x: number, y: number];
type Backdrop = NonNullable<MapProps["backdrop"]>;

interface Placed {
  point: Point;
  isRaised: boolean;
  /** The turn of the map for which its order among the others was last set. */
  rotation?: number;
}

/** In place of the map that a phone has. The demo back end paints them. */
const BASE_TILES = `${process.env.EXPO_PUBLIC_TILE_HOST}/map/Base/{z}/{x}/{y}.webp`;

/** The pins are moved together until the map has gone this far, then each by itself. */
const STEP = 200;

/** A pin beside the map reaches this far into it. */
const PIN_REACH = 80;

/** The map proper. It is loaded with the first page that shows one. */
export class MapCanvas {
  private readonly map: OpenMap;
  private readonly view: View;
  private readonly placed = new Map<HTMLElement, Placed>();
  /** Where the middle of the map was when each pin was last moved by itself. */
  private origin?: { point: Point; pixel: Pixel; scale: string };
  private shown = "";
  /** Whether the last touch moved the map. */
  wasDragged = false;

  /** `props` gives the properties of that moment, with their handlers. */
  constructor(
    target: HTMLElement,
    private readonly pinLayer: HTMLElement,
    private readonly props: () => MapProps,
  ) {
    const { camera, region, tiles, backdrop, minZoom, maxZoom, bounds, bottomPadding = 0 } = props();
    this.view = new View({
      center: toPoint(camera?.center ?? region ?? { latitude: 0, longitude: 0 }),
      zoom: camera?.zoom ?? 0,
      rotation: toRotation(camera?.heading ?? 0),
      minZoom,
      maxZoom: maxZoom ?? 20,
      extent: bounds && boundingExtent([toPoint(bounds.southWest), toPoint(bounds.northEast)]),
      constrainOnlyCenter: true,
      padding: [0, 0, bottomPadding, 0],
    });
    this.map = new OpenMap({
      target,
      view: this.view,
      controls: [],
      interactions: [
        new DragPan({ kinetic: new Kinetic(-0.005, 0.05, 100) }),
        new PinchZoom(),
        new PinchRotate(),
        new MouseWheelZoom(),
        new DoubleClickZoom(),
        new DragRotate(),
      ],
    });
    if (props().baseMap === "standard") {
      this.map.addLayer(new TileLayer({ source: new XYZ({ url: BASE_TILES, maxZoom: 20 }), preload: 1 }));
    }
    if (tiles) {
      const source = new XYZ({ url: tiles.template, minZoom, maxZoom });
      const layer = new TileLayer({ source, preload: 1 });
      if (backdrop) layer.on("prerender", (event) => paint(event, backdrop));
      this.map.addLayer(layer);
    }
    if (!camera && region) this.view.fit(extentOf(region), { size: this.map.getSize() });

    this.map.on("postrender", () => this.follow());
    this.map.on("moveend", () => this.props().onRegionChangeComplete?.(this.region()));
    this.map.on("pointerdrag", () => {
      if (!this.wasDragged) this.props().onDrag?.();
      this.wasDragged = true;
    });
    this.map.on("click", ({ originalEvent }) => {
      if (!pinLayer.contains(originalEvent.target as Node)) this.props().onPress?.();
    });
    const viewport = this.map.getViewport()!;
    viewport.addEventListener("pointerdown", () => {
      this.wasDragged = false;
    });
    // A browser scrolls to a pin at the edge that takes the focus, and the map would be out of place.
    viewport.addEventListener("scroll", () => viewport.scrollTo(0, 0));
    // In there a drag that begins on a pin moves the map too.
    this.map.getOverlayContainer()!.append(pinLayer);
  }

  /** Keeps the element's upper left corner on this place until the function it gives is called. */
  place(element: HTMLElement, coordinate: Coordinate, isRaised = false): () => void {
    this.placed.set(element, { point: toPoint(coordinate), isRaised });
    this.origin = undefined;
    this.map.render();
    return () => this.placed.delete(element);
  }

  getCamera(): MapCamera {
    return {
      center: toCoordinate(this.view.getCenter() ?? [0, 0]),
      heading: toHeading(this.view.getRotation()),
      pitch: 0,
      zoom: this.view.getZoom(),
    };
  }

  animateCamera({ center, heading, zoom }: Partial<MapCamera>, duration = 500): void {
    const rotation = this.view.getRotation();
    // The short way round.
    const turn = heading === undefined ? 0 : toRotation(heading) - rotation;
    this.view.cancelAnimations();
    this.view.animate({
      center: center && toPoint(center),
      zoom: zoom === undefined ? undefined : Math.min(zoom, this.view.getMaxZoom()),
      rotation: rotation + Math.atan2(Math.sin(turn), Math.cos(turn)),
      duration,
    });
  }

  /** Follows the visitor, but cuts no flight short. */
  keepOn(center: Coordinate): void {
    if (!this.view.getAnimating()) this.animateCamera({ center });
  }

  fitTo(places: readonly Coordinate[], padding = 0): void {
    const points = places.filter(canBePlaced).map(toPoint);
    if (!points.length) return;
    this.view.cancelAnimations();
    this.view.fit(boundingExtent(points), { padding: Array(4).fill(padding), duration: 500 });
  }

  remove(): void {
    this.map.setTarget(undefined);
    this.map.dispose();
  }

  private region(): MapRegion {
    const extent = transformExtent(this.view.calculateExtent(this.map.getSize()), "EPSG:3857", "EPSG:4326");
    const [west = 0, south = 0, east = 0, north = 0] = extent;
    const center = toCoordinate(this.view.getCenter() ?? [0, 0]);
    return { ...center, latitudeDelta: north - south, longitudeDelta: east - west };
  }

  /** Moves the pins with the map, and tells of the move. */
  private follow(): void {
    const center = this.view.getCenter();
    if (!center) return;
    const scale = [this.view.getResolution(), this.view.getRotation(), this.map.getSize()].join();
    const { origin } = this;
    const [x, y] = origin?.scale === scale ? this.pixelOf(origin.point) : [Number.NaN, Number.NaN];
    const [right, down] = [x - (origin?.pixel[0] ?? 0), y - (origin?.pixel[1] ?? 0)];
    if (Math.abs(right) < STEP && Math.abs(down) < STEP) {
      this.pinLayer.style.transform = `translate(${right}px, ${down}px)`;
    } else {
      this.origin = { point: center, pixel: this.pixelOf(center), scale };
      this.pinLayer.style.transform = "translate(0)";
      this.arrange();
    }

    const shown = `${center} ${scale}`;
    if (shown === this.shown) return;
    this.shown = shown;
    this.props().onRegionChange?.(this.region());
  }

  private arrange(): void {
    const [width = 0, height = 0] = this.map.getSize() ?? [];
    const rotation = this.view.getRotation();
    const margin = STEP + PIN_REACH;
    for (const [{ style }, pin] of this.placed) {
      const [x, y] = this.pixelOf(pin.point);
      const isNear = x > -margin && x < width + margin && y > -margin && y < height + margin;
      // Far away it takes no focus either.
      style.visibility = isNear ? "visible" : "hidden";
      if (isNear) style.transform = `translate(${x}px, ${y}px)`;
      if (pin.rotation === rotation) continue;
      pin.rotation = rotation;
      style.zIndex = String(pin.isRaised ? 2 * EARTH : Math.round(EARTH + depth(pin.point, rotation)));
    }
  }

  private pixelOf(point: Point): Pixel {
    const [x = Number.NaN, y = Number.NaN] = this.map.getPixelFromCoordinate(point) ?? [];
    return [x, y];
  }
}

/** More than any place is metres away from the middle of the world map. */
const EARTH = 100_000_000;

/** The nearer to the lower edge of the turned map, the higher, and the further in front a pin stands. */
const depth = ([x = 0, y = 0]: Point, rotation: number) => x * Math.sin(rotation) - y * Math.cos(rotation);

const toRotation = (heading: number) => (-heading * Math.PI) / 180;
const toHeading = (rotation: number) => (360 - (((rotation * 180) / Math.PI) % 360)) % 360;

function extentOf({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const [tall, wide] = [latitudeDelta / 2, longitudeDelta / 2];
  return boundingExtent([
    toPoint({ latitude: latitude - tall, longitude: longitude - wide }),
    toPoint({ latitude: latitude + tall, longitude: longitude + wide }),
  ]);
}

/** Before the tiles are drawn into the same canvas. */
function paint({ context, frameState, inversePixelTransform }: RenderEvent, backdrop: Backdrop): void {
  if (!(context instanceof CanvasRenderingContext2D) || !frameState || !inversePixelTransform) return;
  context.fillStyle = backdrop.color;
  context.beginPath();
  for (const corner of backdrop.corners) {
    const pixel = apply(frameState.coordinateToPixelTransform, toPoint(corner));
    const [x = 0, y = 0] = apply(inversePixelTransform, pixel);
    context.lineTo(x, y);
  }
  context.fill();
}
