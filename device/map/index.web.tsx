/*
 * Shows a map in the browser with pins that are ordinary React elements. Once the map code has
 * loaded, an effect builds a MapCanvas on the two boxes and puts it into state, and only then are
 * pins and the visitor's dot drawn. Each hands its element to the canvas, which moves it without
 * React. The canvas reads the current properties through a ref, so new handlers need no new
 * canvas.
 */
import {
  type CSSProperties,
  memo,
  type ReactNode,
  startTransition,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { LaterCode } from "../laterCode";
import { createPromise } from "./createPromise";
import type * as phone from "./index";
import type { Coordinate, MapPin, MapProps } from "./index";
import type { MapCanvas } from "./mapCanvas.web";
import { canBePlaced, isSamePin } from "./pins";

const canvasCode = new LaterCode(() => import("./mapCanvas.web"));

export const loadMap: typeof phone.loadMap = () => canvasCode.load();

export const MapView: typeof phone.MapView = ({ ref, ...props }) => {
  const { pins = [], backgroundColor, showsUser } = props;
  const box = useRef<HTMLDivElement>(null);
  const pinLayer = useRef<HTMLDivElement>(null);
  const [canvas, setCanvas] = useState<MapCanvas>();
  // Made once, at the first drawing, so early camera calls wait for the same promise that the
  // canvas later fulfils.
  const [ready] = useState(createPromise<MapCanvas>);
  const latest = useRef<MapProps>(props);
  latest.current = props;

  useEffect(() => {
    // The code may arrive after the view has gone; a canvas built then would never be removed.
    let isShown = true;
    let opened: MapCanvas | undefined;
    canvasCode.load().then(({ MapCanvas }) => {
      if (!isShown || !box.current || !pinLayer.current) return;
      opened = new MapCanvas(box.current, pinLayer.current, () => latest.current);
      // The ground is drawn, and its tiles are asked for, without waiting for hundreds of pins.
      startTransition(() => setCanvas(opened));
    }, console.warn);
    return () => {
      isShown = false;
      opened?.remove();
    };
  }, []);
  // Runs after the layout effects of the pins drawn with the canvas, so they are placed before
  // onMapReady and the waiting camera calls go ahead.
  useEffect(() => {
    if (!canvas) return;
    ready.keep(canvas);
    latest.current.onMapReady?.();
  }, [canvas, ready]);
  useImperativeHandle(
    ref,
    () => ({
      getCamera: async () => (await ready.promise).getCamera(),
      animateCamera: async (camera, duration) => (await ready.promise).animateCamera(camera, duration),
      fitTo: async (places, padding) => (await ready.promise).fitTo(places, padding),
    }),
    [ready],
  );

  // One function for the life of the view. Pins are not drawn again for a new handler alone, so
  // the handler is looked up by id at the press; an id that has left the list does nothing.
  const [pressPin] = useState(
    () => (id: string) => latest.current.pins?.find((pin) => pin.id === id)?.onPress?.(),
  );
  return (
    <div ref={box} style={{ flex: "1 1 0%", minHeight: 0, overflow: "hidden", backgroundColor }}>
      {/* The map takes this layer into itself. React never removes it alone, only with the whole. */}
      <div ref={pinLayer} style={{ willChange: "transform" }}>
        {canvas &&
          pins.map(
            (pin) =>
              canBePlaced(pin.coordinate) && (
                <Pin key={pin.id} canvas={canvas} pin={pin} onPress={pressPin} />
              ),
          )}
        {canvas && showsUser && <User canvas={canvas} isFollowed={props.followsUser} />}
      </div>
    </div>
  );
};

const PIN_STYLE: CSSProperties = {
  position: "absolute",
  display: "flex",
  flexDirection: "column",
  padding: 0,
  border: 0,
  background: "none",
  cursor: "pointer",
  // The map's own layer lets presses through.
  pointerEvents: "auto",
};

/**
 * With the border outside the width it is 14 + 2 × 3 = 20 pixels across, so an offset of -10 puts
 * its middle on the place.
 */
const USER_STYLE: CSSProperties = {
  position: "absolute",
  left: -10,
  top: -10,
  width: 14,
  height: 14,
  border: "3px solid white",
  borderRadius: 10,
  background: "#1a73e8",
  boxShadow: "0 0 6px #0008",
};

interface PlacedProps {
  canvas: MapCanvas;
  coordinate: Coordinate;
  isRaised?: boolean;
  children: ReactNode;
}

/**
 * The box has no size and stays hidden until the canvas sets its transform and visibility. React
 * leaves both alone later, since its own style values never change. The effect depends on the two
 * numbers, so an equal coordinate in a new object does not place it again.
 */
function Placed({ canvas, coordinate: { latitude, longitude }, isRaised, children }: PlacedProps) {
  const spot = useRef<HTMLDivElement>(null);
  useLayoutEffect(
    () => (spot.current ? canvas.place(spot.current, { latitude, longitude }, isRaised) : undefined),
    [canvas, latitude, longitude, isRaised],
  );
  return (
    <div
      ref={spot}
      style={{ position: "absolute", top: 0, left: 0, width: 0, height: 0, visibility: "hidden" }}
    >
      {children}
    </div>
  );
}

const Pin = memo(
  function Pin({ canvas, pin, onPress }: { canvas: MapCanvas; pin: MapPin; onPress: (id: string) => void }) {
    // The middle of the lower edge stands on the coordinate: a pin 40 wide and 50 high gets left
    // -20 and top -50.
    const { id, coordinate, name, width, height, image, content, isRaised } = pin;
    return (
      <Placed canvas={canvas} coordinate={coordinate} isRaised={isRaised}>
        <button
          type="button"
          aria-label={name}
          onClick={({ detail }) => {
            // The browser takes a drag that ends on the pin for a press. A press by key has no detail.
            if (!detail || !canvas.wasDragged) onPress(id);
          }}
          style={{ ...PIN_STYLE, left: -width / 2, top: -height, width, height }}
        >
          {content ?? <img alt="" src={image} width={width} height={height} draggable={false} />}
        </button>
      </Placed>
    );
  },
  (before, now) => before.canvas === now.canvas && isSamePin(before.pin, now.pin),
);

/** Without the visitor's permission, or before the first position, there is nothing to see. */
function User({ canvas, isFollowed }: { canvas: MapCanvas; isFollowed?: boolean }) {
  const [position, setPosition] = useState<Coordinate>();
  useEffect(() => {
    const watch = navigator.geolocation.watchPosition(
      ({ coords }) => setPosition({ latitude: coords.latitude, longitude: coords.longitude }),
      () => {},
    );
    return () => navigator.geolocation.clearWatch(watch);
  }, []);
  // Each reading is a new object, so this runs again even for an unchanged place, and at once when
  // following is switched on.
  useEffect(() => {
    if (position && isFollowed) canvas.keepOn(position);
  }, [canvas, position, isFollowed]);
  if (!position) return null;
  return (
    <Placed canvas={canvas} coordinate={position}>
      <div style={USER_STYLE} />
    </Placed>
  );
}
