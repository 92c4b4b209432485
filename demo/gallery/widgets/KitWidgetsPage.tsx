/*
 * Shows small widgets of the kit side by side: headers, tags, links in a sentence, locks, a
 * progress bar and news items. Their callbacks write to one state, and labels next to them print
 * what arrived. The progress bar is the exception in the other direction, since it is started
 * through a ref and reports back when a run ends. The constructor sets up the sizes and the points
 * before the first render.
 */
import { Application, ContentView, ContentViewModel, ContentViewStyle, Managers } from "framework";
import { type NewsItem, PointsHelpers, ResponsiveHelper } from "platform-client";
import { createRef } from "react";
import { StyleSheet, View } from "react-native";
import { LinkTextHelper } from "../../../trevixkit-app/Common/Helpers/LinkTextHelper";
import { RenderConstants } from "../../../trevixkit-app/Common/Registries/RenderConstants";
import { CheckInProgressBar } from "../../../trevixkit-app/Common/Widgets/CheckInProgressBar";
import { HeaderSaveItemView } from "../../../trevixkit-app/Common/Widgets/HeaderSaveItemView";
import { LockProgressView } from "../../../trevixkit-app/Common/Widgets/LockProgressView";
import { PageHeaderView } from "../../../trevixkit-app/Common/Widgets/PageHeaderView";
import { ProfileSectionTitleView } from "../../../trevixkit-app/Common/Widgets/ProfileSectionTitleView";
import { TagSwitch } from "../../../trevixkit-app/Common/Widgets/TagSwitch";
import { TagSwitchItem } from "../../../trevixkit-app/Common/Widgets/TagSwitchItem";
import { NewsListItem } from "../../../trevixkit-app/news/NewsListItem";
import { NewsListItemV2 } from "../../../trevixkit-app/news/NewsListItemV2";
import { news } from "../../data/loyalty";
import type { Language } from "../../server/world";
import { Choice, Labelled, Page } from "../Page";

interface KitWidgetsState {
  /**
   * A translation key such as "gallery.kit.cats", or undefined when no tag is chosen.
   */
  tag?: string;
  link?: string;
  saved: number;
  /**
   * The targets of ended runs, in the order in which they ended.
   */
  runs: number[];
  isSpread: boolean;
}

/**
 * Full translation keys, so that the same string can identify a tag and be translated.
 */
const TAGS = ["birds", "monkeys", "cats", "reptiles", "fish"].map((name) => `gallery.kit.${name}`);

/** The pieces that sign-in, settings, benefits and ordering share, and the news in a list. */
export class KitWidgetsPage extends ContentView<object, KitWidgetsState> {
  /**
   * The bar is started by a method call and not by a property, so the page needs a hold on the
   * instance.
   */
  private readonly bar = createRef<CheckInProgressBar>();

  constructor(props: object) {
    super(props);
    ResponsiveHelper.init();
    // The points are shared, not passed as a property. Of the coins given to the locks below, 0
    // and 40 lie under 45, and 60 and 120 above it.
    PointsHelpers.setPoints("45");
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    this.state = { saved: 0, runs: [], isSpread: false };
  }

  render() {
    const { saved, runs } = this.state;
    return (
      <Page title="gallery.kit">
        <PageHeaderView
          translation="profile.title"
          back
          onPress={() => this.binding.navigateToPrevious()}
          rightItem={
            <HeaderSaveItemView
              title={this.binding.translate("generic.save")}
              onPress={() => this.setState({ saved: saved + 1 })}
            />
          }
        />
        <Labelled text="gallery.count" value={saved} />
        <ProfileSectionTitleView title={this.binding.translate("profile.first.section.title")} />
        {this.tags()}
        {this.links()}
        <View style={styles.row}>
          {[0, 120, 40].map((coins) => (
            <LockProgressView key={coins} borderWidth={3} sizeRound={24} sizeLock={17} coins={coins} />
          ))}
          <LockProgressView borderWidth={6} sizeRound={43} sizeLock={29} coins={60} />
        </View>
        <CheckInProgressBar
          ref={this.bar}
          inputRange={[0, 1, 2]}
          outputRange={["0%", "75%", "100%"]}
          onFinishAnimation={(target) => this.setState(({ runs }) => ({ runs: [...runs, target] }))}
        />
        <Choice text="gallery.kit.run.part" onPress={() => this.bar.current?.startAnimation(1)} />
        <Choice text="gallery.kit.run.all" onPress={() => this.bar.current?.startAnimation(2)} />
        <Labelled text="gallery.kit.runs" value={runs.join(", ")} />
        {this.news()}
      </Page>
    );
  }

  private tags() {
    const { tag, isSpread } = this.state;
    // Clearing the tag also makes the single item active, because it is active exactly when no tag
    // is chosen.
    const press = () => this.setState({ tag: undefined });
    // The key changes with the look, so the tags are built anew after each switch. The chosen tag
    // is kept by the page and survives. Both switches share it, though the second offers only the
    // first label.
    return (
      <View key={String(isSpread)} style={styles.group}>
        <TagSwitch allLabels={TAGS} selectedLabel={tag} changeLabel={(tag) => this.setState({ tag })} />
        <TagSwitch
          allLabels={TAGS.slice(0, 1)}
          selectedLabel={tag}
          changeLabel={(tag) => this.setState({ tag })}
        />
        <View style={styles.row}>
          <TagSwitchItem
            title={this.binding.translate("gallery.otter")}
            image="/img/scene/otter.webp"
            active={!tag}
            shouldRadiusLeft
            handleOnPress={press}
          />
        </View>
        <Labelled text="gallery.kit.tag" value={tag ? this.binding.translate(tag) : "–"} />
        <Choice text="gallery.kit.look" onPress={() => this.changeLook()} />
      </View>
    );
  }

  private changeLook() {
    const isSpread = !this.state.isSpread;
    // The constant has to change before the state does, since the state is what causes the tags to
    // be built again.
    RenderConstants.SWITCH_STYLE = isSpread ? "SPACE" : "COLLAPSE";
    this.setState({ isSpread });
  }

  private links() {
    const sentence = this.binding.translate("gallery.kit.consent");
    // Each match runs from an opening brace to the nearest closing one, so two links in a sentence
    // stay apart. Without a link, match gives null, and the empty list takes its place.
    const tokens = sentence.match(/\{[^}]+\}/g) ?? [];
    // Cutting the first and last character turns "{privacy policy}" into "privacy policy". Tokens
    // and labels keep the same order, so equal positions belong together.
    const labels = tokens.map((token) => token.slice(1, -1));
    return (
      <>
        {LinkTextHelper.transform(sentence, tokens, labels, (link) => this.setState({ link }))}
        <Labelled text="gallery.kit.link" value={this.state.link ?? "–"} />
      </>
    );
  }

  private news() {
    // The language code picks one text from each title and description below, so it must be one
    // that the news data has.
    const language = Application.current.resolve(Managers.LANGUAGE_MANAGER).language as Language;
    // The titles and descriptions become plain strings and other fields pass unchanged. An item
    // without an address keeps it empty, so both kinds remain in the list.
    const items = news.map(
      ({ title, description, ...item }): NewsItem => ({
        ...item,
        title: title[language],
        description: description[language],
        url: item.url && "https://wildmere.example/otters",
      }),
    );
    // Delays grow by 200 per item, and items from the third on count as read. The single items
    // below use positions 0 and 2, so the news needs at least three entries.
    return (
      <View style={styles.news}>
        {items.map((item, place) => (
          <NewsListItem key={item.id} news={item} extended delay={200 * place} isReaded={place > 1} />
        ))}
        <NewsListItem news={items[0]} />
        <NewsListItemV2 news={items[0]} extended />
        <NewsListItemV2 news={items[2]} isReaded />
      </View>
    );
  }
}

/**
 * The negative margin lets the news reach 20 beyond the content on both sides.
 */
const styles = StyleSheet.create({
  group: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 20 },
  /** The cards measure themselves by the window. */
  news: { alignItems: "center", marginHorizontal: -20 },
});
