/*
 * Draws the heading of a group of fields from a title its owner has already translated. It is
 * marked as a heading of the second level, so a screen reader can tell it from plain text.
 */
import { ContentView, ContentViewStyle } from "framework";
import { Text, type TextStyle } from "react-native";
import { PlainViewModel } from "../Helpers/PlainViewModel";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

interface ProfileSectionTitleProps {
  /** Shown as it is: already translated. */
  title?: string;
}

/** Stands above a group of fields on the pages of an account. */
export class ProfileSectionTitleView extends ContentView<
  ProfileSectionTitleProps,
  object,
  PlainViewModel<ProfileSectionTitleProps>,
  ProfileSectionTitleStyle
> {
  constructor(props: ProfileSectionTitleProps) {
    super(props);
    this.bind(new PlainViewModel(this), new ProfileSectionTitleStyle(this));
  }

  render() {
    return (
      <Text role="heading" aria-level={2} allowFontScaling={false} style={this.style.title}>
        {this.props.title}
      </Text>
    );
  }
}

class ProfileSectionTitleStyle extends ContentViewStyle {
  /**
   * The space above is twice that below, which ties the heading to the fields that follow it and
   * not to the group before.
   */
  title: TextStyle = {
    marginTop: 40,
    marginBottom: 20,
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 18,
  };
}
