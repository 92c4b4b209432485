/*
 * Shows the points of an order in a card, dimmed as long as there is no loyalty consent. Both
 * versions share one card method and differ in the sentence they choose and in the large figure
 * that the second adds. The view keeps no state, so points and consent come in as props.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { ReactNode } from "react";
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { Icon } from "../../../Common/Pictures/Icon";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { summaryCard } from "../summaryCard";

interface SummaryPointsProps {
  points: number;
  /** Whether the member has given the loyalty consent. */
  isLoyalty: boolean;
}

/** Tells how many points the order earns. */
export class SummaryPointsView extends ContentView<
  SummaryPointsProps,
  object,
  PlainViewModel<SummaryPointsProps>,
  SummaryPointsViewStyle
> {
  constructor(props: SummaryPointsProps) {
    super(props);
    this.bind(new PlainViewModel(this), new SummaryPointsViewStyle(this));
  }

  render() {
    return this.card(this.props.isLoyalty ? "summary.points.given" : "summary.points.given.noloyalty");
  }

  /**
   * The sentence is a key whose translation holds the mark {0}, and the first such mark is
   * replaced by the points. Without a figure nothing is drawn in front of the icon.
   */
  protected card(sentence: string, figure?: ReactNode) {
    const { binding, style } = this;
    const { points, isLoyalty } = this.props;
    return (
      <View style={[style.card, !isLoyalty && style.dimmed]}>
        {figure}
        <Icon of={ImageConstants.COINS_IMAGE} size={32} />
        <Text style={style.sentence}>{binding.translate(sentence).replace("{0}", String(points))}</Text>
      </View>
    );
  }
}

/**
 * Inherits the constructor, and with it the same view model and styles. For 120 points the figure
 * reads +120.
 */
export class SummaryPointsViewV2 extends SummaryPointsView {
  render() {
    const { points, isLoyalty } = this.props;
    return this.card(
      isLoyalty ? "summary.points.v2.given" : "summary.points.given.v2.noloyalty",
      <Text style={this.style.figure}>{`+${points}`}</Text>,
    );
  }
}

/**
 * May stand below the views that use it, because it is first needed when a view is constructed,
 * after the module has been evaluated.
 */
class SummaryPointsViewStyle extends ContentViewStyle {
  card: ViewStyle = { ...summaryCard(), flexDirection: "row", alignItems: "center", gap: 12, padding: 14 };
  dimmed: ViewStyle = { opacity: 0.5 };
  figure: TextStyle = kitText("BOLD", 28, ColorConstants.COINS_AMOUNT);
  sentence: TextStyle = { ...kitText("MEDIUM", 14), flex: 1 };
}
