import { type ComponentType, lazy, Suspense } from "react";
import { SvgXml } from "react-native-svg";
import type { illustrations } from "./illustrations";

interface IllustrationProps {
  of: keyof typeof illustrations;
}

const LoadedIllustration = lazy<ComponentType<IllustrationProps>>(() =>
  import("./illustrations").then(
    ({ illustrations }) => ({
      default: ({ of }) => <SvgXml xml={illustrations[of]} width="100%" height="100%" />,
    }),
    // Offline, a page does without its picture.
    () => ({ default: () => null }),
  ),
);

/** A larger picture in the manner of the icons. It fills its box too. */
export function Illustration(props: IllustrationProps) {
  return (
    <Suspense fallback={null}>
      <LoadedIllustration {...props} />
    </Suspense>
  );
}
