/*
 * Draws the second page of the vote popup: a text field between the texts above and two buttons
 * below. It keeps no state: a change of the text goes up through handleMessageChanged and comes
 * back as the message prop, and the buttons call the owner's handlers. Where the pager goes and
 * what is posted is decided by the popup's view model.
 */
import { ContentView } from "framework";
import { TextInput, View } from "react-native";
import { ButtonView, TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { PopupVoteForAppViewStyle } from "./PopupVoteForAppViewStyle";

interface FeedbackPageProps {
  /**
   * The pager gets the same width, so one page fills it exactly.
   */
  width: number;
  message: string;
  /**
   * Reaches the submit button only; the one that leads back is given false, so it shows no loading
   * while a post runs.
   */
  isLoading: boolean;
  handleMessageChanged: (message: string) => void;
  handleFeedback: () => void;
  handlePrevious: () => void;
}

export class VoteForAppFeedbackPage extends ContentView<
  FeedbackPageProps,
  object,
  PlainViewModel<FeedbackPageProps>,
  PopupVoteForAppViewStyle
> {
  constructor(props: FeedbackPageProps) {
    super(props);
    // The page makes its own instance of the popup's style class, so its owner need not pass any
    // styles down.
    this.bind(new PlainViewModel(this), new PopupVoteForAppViewStyle(this));
  }

  render() {
    const { style } = this;
    const { width, message, isLoading, handleMessageChanged, handleFeedback, handlePrevious } = this.props;
    // Also serves as the field's aria-label, because a placeholder disappears once something is
    // typed.
    const placeholder = this.binding.translate("popup.voteforapp.placeholder");
    return (
      <View style={[style.page, { width }]}>
        <View role="heading">
          <TranslationView upperCase style={style.title}>
            popup.voteforapp.feedback.title
          </TranslationView>
        </View>
        <TranslationView style={style.description}>popup.voteforapp.feedback.desc</TranslationView>
        <TextInput
          multiline
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={ColorConstants.VOTEFORAPP_INPUT_BORDER}
          value={message}
          onChangeText={handleMessageChanged}
          style={style.field}
        />
        <View style={style.row}>
          <ButtonView
            animation="Bounce"
            borders="None"
            backgroundColor="white"
            style={style.button}
            isLoading={false}
            handleClick={handlePrevious}
          >
            <TranslationView style={style.label}>popup.voteforapp.previous</TranslationView>
          </ButtonView>
          <ButtonView
            animation="Bounce"
            borders="None"
            backgroundColor={ColorConstants.VOTEFORAPP_SUBMIT_BG}
            style={style.button}
            isLoading={isLoading}
            handleClick={handleFeedback}
          >
            <TranslationView style={style.submit}>popup.voteforapp.submit</TranslationView>
          </ButtonView>
        </View>
      </View>
    );
  }
}
