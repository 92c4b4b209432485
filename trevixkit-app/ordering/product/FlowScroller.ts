import { createRef } from "react";
import { Dimensions, Platform, type ScrollView } from "react-native";

const STICKY_HEADER_HEIGHT = Platform.OS === "ios" ? 100 : 50;

/** So much of the square picture stays in sight above what the page scrolls to. */
const PICTURE_LEFT = 90;

/** Moves the product page to what is asked next. */
export class FlowScroller {
  readonly parralaxscrollRef = createRef<ScrollView>();
  /** Where each group begins, from the picture's lower edge. */
  readonly mapLayout = new Map<string, number>();
  /** Where the choices end, from the same edge. */
  private choicesEnd = 0;

  setChoicesEnd(y: number) {
    this.choicesEnd = y;
  }

  toTop() {
    this.parralaxscrollRef.current?.scrollTo({ y: 0, animated: false });
  }

  toChoices() {
    this.toBelowPicture(0);
  }

  /** On a small phone the choices alone fill the screen, and a page that was turned would look like the last. */
  toGroups() {
    this.toBelowPicture(this.choicesEnd);
  }

  toGroup(id: string, inside = 0) {
    this.toBelowPicture((this.mapLayout.get(id) ?? 0) + inside);
  }

  headerHeightAt(y: number) {
    return y > 0 ? STICKY_HEADER_HEIGHT : 0;
  }

  /** A phone scrolls no further than the content it has measured: what was just drawn needs a frame for that. */
  private toBelowPicture(y: number) {
    const target = Dimensions.get("window").width - PICTURE_LEFT + y;
    requestAnimationFrame(() => this.parralaxscrollRef.current?.scrollTo({ y: target, animated: true }));
  }
}
