import { ContentView } from "framework";
import { StyleSheet, View } from "react-native";
import { Circle, Svg } from "react-native-svg";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";
import { CountdownRingViewModel } from "./CountdownRingViewModel";

export interface CountdownRingProps {
  size: number;
  /** Milliseconds of the lifetime that are gone already. */
  startTime: number;
  /** The lifetime, in milliseconds. */
  maxTime: number;
  /** Brings the next lifetime, and answers true once the two times above are that one's. */
  onFinish: () => Promise<boolean>;
}

export interface CountdownRingState {
  /** The share of the lifetime that is gone. */
  percentage: number;
  actualTime: number;
  isLoading: boolean;
}

/** A ring around something short-lived. Its arc shows how much of the lifetime is left. */
export class CountdownRingView extends ContentView<
  CountdownRingProps,
  CountdownRingState,
  CountdownRingViewModel,
  FlexPageStyle
> {
  constructor(props: CountdownRingProps) {
    super(props);
    this.bind(new CountdownRingViewModel(this), new FlexPageStyle(this));
  }

  render() {
    const { size, children } = this.props;
    const { percentage, isLoading } = this.state;
    const length = Math.PI * size - 5;
    // The phone's clock may be set while the code shows.
    const gone = isLoading ? 1 : Math.min(Math.max(percentage / 100, 0), 1);
    const circle = { cx: size / 2, cy: size / 2, r: size / 2 - 5, fill: "none", strokeDasharray: length };
    return (
      <View style={[styles.centred, { width: size, height: size }]}>
        <View style={styles.ring}>
          <Svg width={size} height={size}>
            <Circle {...circle} stroke="#f0f0f0" strokeWidth={5} />
            <Circle
              {...circle}
              stroke={ColorConstants.COLOR_APP}
              strokeWidth={8}
              strokeDashoffset={length * gone}
            />
          </Svg>
        </View>
        <View style={[styles.centred, isLoading && styles.over]}>{children}</View>
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, styles.centred]}>{SettingConstants.LOADING}</View>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  /** So that the gap opens at the top and grows as a clock's hand moves. */
  ring: { ...StyleSheet.absoluteFill, transform: [{ rotate: "90deg" }, { scaleX: -1 }] },
  over: { opacity: 0.3 },
});
