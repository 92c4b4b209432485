/*
 * Lays a sheet with two pages, the vote and the feedback, under an empty area that closes the
 * popup when pressed. The view model owns the state and moves the pager through scrollRef; swiping
 * is switched off, so the page changes by way of the handlers. The typed message lives in this
 * popup's state rather than in the feedback page, so it is still there after a return to the vote.
 */
import { ContentView } from "framework";
import { Pressable, View } from "react-native";
import { type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { Pager } from "../../Common/Widgets/Pager";
import { type PopupVoteForAppState, PopupVoteForAppViewModel } from "./PopupVoteForAppViewModel";
import { PopupVoteForAppViewStyle } from "./PopupVoteForAppViewStyle";
import { VoteForAppFeedbackPage } from "./VoteForAppFeedbackPage";
import { VoteForAppVotePage } from "./VoteForAppVotePage";

class PopupVoteForApp extends ContentView<
  PopupMembers,
  PopupVoteForAppState,
  PopupVoteForAppViewModel,
  PopupVoteForAppViewStyle
> {
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new PopupVoteForAppViewModel(this), new PopupVoteForAppViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { closePopup } = this.props;
    // The first render uses the width of 100 from the initial state. onLayout then reports the
    // real one, say 335, and the render that follows gives it to the pager and to both pages
    // alike.
    const { width, message, isLoading } = this.state;
    return (
      <>
        <Pressable accessible={false} tabIndex={-1} style={style.above} onPress={closePopup} />
        <View style={style.sheet}>
          <View
            style={style.pages}
            onLayout={({ nativeEvent }) => binding.setField({ width: nativeEvent.layout.width })}
          >
            <Pager ref={binding.scrollRef} width={width} scrollEnabled={false}>
              <VoteForAppVotePage
                width={width}
                handleYes={binding.handleYesPressed}
                handleNo={binding.handleNoPressed}
                handleClose={closePopup}
              />
              <VoteForAppFeedbackPage
                width={width}
                message={message}
                isLoading={isLoading}
                handleMessageChanged={(typed) => binding.setField({ message: typed })}
                handleFeedback={binding.submitReview}
                handlePrevious={binding.redirectToVotePage}
              />
            </Pager>
          </View>
        </View>
      </>
    );
  }
}

/** Asks whether the user likes the app: a yes leads to its page in the store, a no to a few words of why. */
export const PopupVoteForAppView = withPopupContext(PopupVoteForApp);
