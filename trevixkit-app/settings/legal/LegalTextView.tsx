import { WebPage } from "device/webPage";
import { ContentView } from "framework";
import { Pressable, ScrollView, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { Pager } from "../../Common/Widgets/Pager";
import { isWebAddress } from "./isWebAddress";
import { type LegalTab, type LegalTextState, LegalTextViewModel } from "./LegalTextViewModel";
import { LegalTextViewStyle } from "./LegalTextViewStyle";

export interface LegalTextProps {
  category: "terms" | "privacy" | "sales";
  /** Not read: the page's parameters name the tab to open. */
  type?: string;
}

/** The legal texts of one category, side by side. */
export class LegalTextView extends ContentView<
  LegalTextProps,
  LegalTextState,
  LegalTextViewModel,
  LegalTextViewStyle
> {
  /** The phone's back button does what the arrow does. */
  static defaultProps = { backhandler: true };

  constructor(props: LegalTextProps) {
    super(props);
    this.bind(new LegalTextViewModel(this), new LegalTextViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const tabs = this.state.text;
    return (
      <View style={style.page}>
        <PageHeaderView
          back
          translation={binding.getTranslation()}
          onPress={() => binding.handleNavigateBack()}
        />
        <HeaderBorder />
        {tabs.length > 1 && this.tabBar()}
        <Pager
          ref={binding.pager}
          scrollEnabled={tabs.length > 1}
          onSwipe={(page) => binding.handleChangePage(page)}
          style={style.full}
        >
          {tabs.map((tab) => this.sheet(tab))}
        </Pager>
      </View>
    );
  }

  private tabBar() {
    const { binding, style } = this;
    const { text, page } = this.state;
    return (
      <ScrollView
        ref={binding.tabBar}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        style={style.bar}
        contentContainerStyle={style.tabs}
      >
        {text.map(({ type }, place) => (
          <Pressable
            key={type}
            role="tab"
            aria-selected={place === page}
            onPress={() => binding.onPress(type)}
            onLayout={({ nativeEvent }) => binding.placeTab(place, nativeEvent.layout)}
            style={style.tab}
          >
            <TranslationView style={[style.title, place === page && style.current]}>{type}</TranslationView>
          </Pressable>
        ))}
      </ScrollView>
    );
  }

  private sheet({ type, text }: LegalTab) {
    const { style } = this;
    return (
      <View key={type} style={style.sheet}>
        {isWebAddress(text) ? (
          <WebPage url={text} />
        ) : (
          <ScrollView contentContainerStyle={style.paper}>
            <Text style={style.text}>{text}</Text>
          </ScrollView>
        )}
      </View>
    );
  }
}
