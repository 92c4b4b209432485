import { VectorAnimation, type VectorAnimationProps } from "device/vectorAnimation";
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";

/** A vector animation that plays by itself once on screen. */
export class LottieView extends ContentView<VectorAnimationProps> {
  constructor(props: VectorAnimationProps) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    return <VectorAnimation {...this.props} />;
  }
}
