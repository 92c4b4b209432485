import { lazyView } from "framework";
import { Suspense } from "react";
import { SvgXml } from "react-native-svg";
import type { illustrations } from "./illustrations";

interface IllustrationProps {
  of: keyof typeof illustrations;
}

const LoadedIllustration = lazyView(async () => {
  const { illustrations } = await import("./illustrations");
  return ({ of }: IllustrationProps) => <SvgXml xml={illustrations[of]} width="100%" height="100%" />;
});

/** A larger picture in the manner of the icons. It fills its box too. */
export function Illustration(props: IllustrationProps) {
  return (
    <Suspense fallback={null}>
      <LoadedIllustration {...props} />
    </Suspense>
  );
}
