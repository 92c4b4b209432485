/*
 * Draws the model's groups of questions as pages in a pager, under a bar that shows how far the
 * member has come. Swiping by hand is off, so moving goes through the buttons of a page, whose
 * presses are passed to the model. The model also owns the pager's ref and the animated offset;
 * the pager and the bar share that offset, which keeps them moving together.
 */
import { Animated, StyleSheet, Text, View } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";
import { NoResultsView } from "../Common/Widgets/NoResultsView";
import { Pager } from "../Common/Widgets/Pager";
import type { QuestionnaireViewModel } from "./QuestionnaireViewModel";
import { AdvancedProfileQuestionPage } from "./questions/AdvancedProfileQuestionPage";

/** The pages of questions under their progress bar. */
export function Questionnaire({ model }: { model: QuestionnaireViewModel }) {
  // Read afresh on each render of the owning view. The model stays the same object, so wrapping
  // this component in memo would hide changes of its state.
  const { usermetadatas: pages, stores, isLoadingPut, hasFailed } = model.state();
  if (hasFailed) return <NoResultsView translation="generic.error" />;
  // Indexes count from 0: the second page has index 1 and asks the model for 0 on going back and
  // for 2 on going on.
  return (
    <>
      <Progress model={model} />
      <Pager
        ref={model.pager}
        scrollEnabled={false}
        offset={model.widthanimation}
        onSwipe={(index) => model.handleChangePage(index)}
        style={styles.pages}
      >
        {pages.map((questions, index) => (
          <AdvancedProfileQuestionPage
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            key={index}
            usermetadatas={questions}
            index={index}
            isLast={index === pages.length - 1}
            isLoadingPut={isLoadingPut}
            stores={stores}
            isAdvanced={model.getIsAdvanced()}
            onPressBack={() => model.handlePreviousPage(index - 1)}
            onPressNext={() => model.handleNextPage(index + 1)}
            onPressFinish={() => model.handleFinish()}
          />
        ))}
      </Pager>
    </>
  );
}

function Progress({ model }: { model: QuestionnaireViewModel }) {
  const { usermetadatas: pages } = model.state();
  // Held at the number of pages: with 4 pages, a state of 5 still reads "4/4", and the value for
  // screen readers stays within its maximum.
  const page = Math.min(model.state().page, pages.length);
  // Both ranges come from the model and need the same length. With a single page the first output
  // is used as a fixed width, and 0 if there is none.
  const [inputRange, outputRange] = [model.getInputRange(), model.getOutputRange()];
  // An interpolation needs two points.
  const width =
    pages.length > 1 ? model.widthanimation.interpolate({ inputRange, outputRange }) : (outputRange[0] ?? 0);
  return (
    <View
      role="progressbar"
      aria-label={model.translate("advanced.profile.header")}
      aria-valuemin={0}
      aria-valuemax={pages.length}
      aria-valuenow={page}
      style={styles.progress}
    >
      <Text allowFontScaling={false} style={kitText("BOLD", 14)}>{`${page}/${pages.length}`}</Text>
      <View
        style={[styles.track, { backgroundColor: ColorConstants.COLOR_PROGRESS_BAR_ADVANCED_PROFILE_BG }]}
      >
        <Animated.View
          style={[
            styles.fill,
            { width, backgroundColor: ColorConstants.COLOR_PROGRESS_BAR_ADVANCED_PROFILE },
          ]}
        />
      </View>
    </View>
  );
}

/**
 * The track clips its content, so the fill keeps within the rounded ends at any width.
 */
const styles = StyleSheet.create({
  progress: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", padding: 20 },
  track: { width: "85%", height: 17, borderRadius: 7.5, overflow: "hidden" },
  fill: { height: "100%", borderRadius: 7.5 },
  pages: { flex: 1 },
});
