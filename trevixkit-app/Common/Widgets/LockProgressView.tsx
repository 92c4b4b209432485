import { ContentView } from "framework";
import { PointsHelpers } from "platform-client";
import { StyleSheet, View } from "react-native";
import { Circle, Svg } from "react-native-svg";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ImageHelper } from "../Pictures/ImageHelper";
import { ColorConstants } from "../Registries/ColorConstants";
import { ImageConstants } from "../Registries/ImageConstants";
import { FlexPageStyle } from "./FlexPageStyle";

interface LockProgressProps {
  /** Radius of the ring, out to its edge. */
  sizeRound: number;
  /** Thickness of the ring. */
  borderWidth: number;
  sizeLock: number;
  /** The price of the benefit. */
  coins?: number;
}

/** The lock of a benefit, in a ring that fills as the member's coins near the price. */
export class LockProgressView extends ContentView<LockProgressProps> {
  constructor(props: LockProgressProps) {
    super(props);
    this.bind(new PlainViewModel(this), new FlexPageStyle(this));
  }

  render() {
    const { sizeRound, borderWidth, sizeLock, coins } = this.props;
    const { COLOR_PROGRESS_ROUND, COLOR_NO_PROGRESS_ROUND, COLOR_PROGRESS_ROUND_BG } = ColorConstants;
    // Coins are taken for other prices too: there can be more than enough.
    const percentage = Math.min(PointsHelpers.getPercentage(coins), 100);
    const size = 2 * sizeRound;
    const radius = sizeRound - borderWidth / 2;
    const length = 2 * Math.PI * radius;
    const ring = { cx: sizeRound, cy: sizeRound, r: radius, strokeWidth: borderWidth };
    return (
      <View
        role="progressbar"
        aria-label={this.binding.translate("spoken.locked")}
        aria-valuenow={percentage}
        aria-valuemin={0}
        aria-valuemax={100}
        style={[styles.box, { width: size, height: size }]}
      >
        <Svg width={size} height={size} style={styles.ring}>
          <Circle {...ring} fill={COLOR_PROGRESS_ROUND_BG} stroke={COLOR_NO_PROGRESS_ROUND} />
          <Circle
            {...ring}
            fill="none"
            stroke={COLOR_PROGRESS_ROUND}
            strokeDasharray={[(length * percentage) / 100, length]}
          />
        </Svg>
        <View style={{ width: sizeLock, height: sizeLock }}>
          {ImageHelper.switchImage(ImageConstants.LOCK_IMAGE, "contain")}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
  /** A circle begins at the right; the ring fills from the top. */
  ring: { position: "absolute", transform: [{ rotate: "-90deg" }] },
});
