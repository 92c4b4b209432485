import LottieView from "lottie-react-native";
import { useEffect, useState } from "react";
import { View } from "react-native";

/** In the Bodymovin format. */
export interface AnimationData {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  assets: unknown[];
  layers: unknown[];
}

export interface VectorAnimationProps {
  /** The animation, or a function that loads it when it is first drawn; the same one at each drawing. */
  source: AnimationData | (() => Promise<AnimationData>);
  /** Played once unless true. */
  loop?: boolean;
  /** Without a size it fills its place. */
  width?: number;
  height?: number;
  resizeMode?: "cover" | "contain" | "center";
  /** It has played to its end; never for one that loops. */
  onEnd?: () => void;
}

/** Fetches what plays the animations ahead of the first. A phone has it already. */
export async function loadAnimationPlayer(): Promise<unknown> {
  return undefined;
}

/** Starts by itself. */
export function VectorAnimation({ source, loop, width, height, resizeMode, onEnd }: VectorAnimationProps) {
  const [loaded, setLoaded] = useState<AnimationData>();
  useEffect(() => {
    if (typeof source !== "function") return;
    let isShown = true;
    source().then((data) => {
      if (isShown) setLoaded(data);
    }, console.warn);
    return () => {
      isShown = false;
    };
  }, [source]);

  const data = typeof source === "function" ? loaded : source;
  const size = { width: width ?? "100%", height: height ?? "100%" } as const;
  if (!data) return <View style={size} />;
  return (
    <LottieView
      source={data as React.ComponentProps<typeof LottieView>["source"]}
      autoPlay
      loop={loop ?? false}
      resizeMode={resizeMode}
      onAnimationFinish={(isCancelled) => !isCancelled && !loop && onEnd?.()}
      style={size}
    />
  );
}
