import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { AnimatedView } from "../../Common/Widgets/AnimatedView";

const IsDrawn = createContext({ current: false });

/** Around a list that builds its tiles while it is scrolled: those of its first drawing enter, the others stand. */
export function ListEntrance({ isEmpty = false, children }: { isEmpty?: boolean; children: ReactNode }) {
  const isDrawn = useRef(false);
  useEffect(() => {
    isDrawn.current = !isEmpty;
  }, [isEmpty]);
  return <IsDrawn value={isDrawn}>{children}</IsDrawn>;
}

interface TileEntranceProps {
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function TileEntrance({ delay, style, children }: TileEntranceProps) {
  const [isLate] = useState(useContext(IsDrawn).current);
  if (isLate) return <View style={style}>{children}</View>;
  return (
    <AnimatedView delay={delay} side="left" animation="both" style={style}>
      {children}
    </AnimatedView>
  );
}
