import { ContentView } from "framework";
import type { FaqEntry } from "platform-client";
import type { ReactNode } from "react";
import { ScrollView, Text, View } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { AnimationConstants } from "../../Common/Registries/AnimationConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { Accordion } from "../../Common/Widgets/Accordion";
import { AnimatedView } from "../../Common/Widgets/AnimatedView";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { WaitingView } from "../../Common/Widgets/WaitingView";
import { type FaqState, FaqViewModel } from "./FaqViewModel";
import { FaqViewStyle } from "./FaqViewStyle";

/** The platform's questions, with the answer of one of them open. */
export class FaqView extends ContentView<object, FaqState, FaqViewModel, FaqViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new FaqViewModel(this), new FaqViewStyle(this));
  }

  render() {
    return (
      <View style={this.style.page}>
        <PageHeaderView back translation="faq.title" onPress={() => this.binding.navigateToPrevious()} />
        <HeaderBorder />
        {this.state.isLoading ? <WaitingView /> : this.list()}
      </View>
    );
  }

  private list() {
    const { binding, style } = this;
    const { faqs, sections, hasFailed } = this.state;
    if (faqs.length === 0)
      return <NoResultsView translation={hasFailed ? "generic.error" : "generic.no.results"} />;
    return (
      <ScrollView contentContainerStyle={style.list}>
        <Accordion
          sections={faqs}
          activeSections={sections}
          duration={400}
          onChange={(open) => binding.handleAccordion(open)}
          renderHeader={this.renderHeader}
          renderContent={this.renderContent}
          renderFooter={(_, place) => entering(place, <View style={style.separator} />)}
        />
      </ScrollView>
    );
  }

  private renderHeader = ({ title }: FaqEntry, place: number, isOpen: boolean) => {
    const { style } = this;
    return entering(
      place,
      <View style={style.question}>
        <Text style={style.title}>{title}</Text>
        <View style={style.end}>
          <View style={style.badge}>
            <Icon of={isOpen ? ImageConstants.CLOSE_FAQ_IMAGE : ImageConstants.MORE_FAQ_IMAGE} size={12} />
          </View>
        </View>
      </View>,
    );
  };

  private renderContent = ({ description }: FaqEntry) => <Text style={this.style.answer}>{description}</Text>;
}

const entering = (place: number, content: ReactNode) => (
  <AnimatedView side={AnimationConstants.ANIMATION_SETTINGS} delay={100 * place}>
    {content}
  </AnimatedView>
);
