/*
 * Lays out the profile form: a header with back and save, two configured sections of fields and a
 * button that starts the deletion of the account. A waiting view stands in until the view model
 * has loaded the member. The fields get the view model as their form, and it also says which of
 * them are locked. Save goes to `handleClick`, which may ask about a new address first.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ContentView } from "framework";
import { type ExtendedTextTypes, ProfileHelper } from "platform-client";
import { Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { FormField } from "../../Common/Forms/FormField";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { HeaderSaveItemView } from "../../Common/Widgets/HeaderSaveItemView";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { ProfileSectionTitleView } from "../../Common/Widgets/ProfileSectionTitleView";
import { WaitingView } from "../../Common/Widgets/WaitingView";
import { ProfileAlertView } from "./ProfileAlertView";
import { type ProfileState, ProfileViewModel } from "./ProfileViewModel";
import { ProfileViewStyle } from "./ProfileViewStyle";

/** The member's name and e-mail address, and the way to delete the account. */
export class ProfileView extends ContentView<object, ProfileState, ProfileViewModel, ProfileViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new ProfileViewModel(this), new ProfileViewStyle(this));
  }

  render() {
    const { binding } = this;
    return (
      <View style={this.style.page}>
        <PageHeaderView
          back
          translation="profile.title"
          onPress={() => binding.navigateToPrevious()}
          rightItem={
            <HeaderSaveItemView
              title={binding.translate("generic.save")}
              onPress={() => binding.handleClick()}
            />
          }
        />
        <HeaderBorder />
        {this.state.isLoading ? <WaitingView /> : this.form()}
      </View>
    );
  }

  /**
   * Called once loading is over, so the fields mount when the view model has already filled in the
   * member's values. The card needs both the loyalty consent and the setting; even then it stays
   * empty when `handleProfileTopContainer` finds nothing to invite to.
   */
  private form() {
    const { binding, style } = this;
    return (
      <KeyboardScrollView bottomOffset={40} contentContainerStyle={style.form}>
        {this.state.isLoyalty && SettingConstants.DISPLAY_ADVANCED_PROFILE_IN_PROFILE && (
          <ProfileAlertView type={binding.handleProfileTopContainer()} />
        )}
        {this.section("profile.first.section.title", SettingConstants.DISPLAY_PROFILE_ORDER_PARTONE)}
        {this.section("profile.second.section.title", SettingConstants.DISPLAY_PROFILE_ORDER_PARTTWO)}
        <Pressable role="button" hitSlop={10} onPress={() => binding.onClick()} style={style.deletion}>
          <Icon of={ImageConstants.DELETE_PROFILE} size={22} />
          <TranslationView style={style.deletionText}>profile.delete.account</TranslationView>
        </Pressable>
      </KeyboardScrollView>
    );
  }

  /**
   * Turns a list of kinds into a titled group. The kind is the React key, so a list must not hold
   * one twice. The lock is decided by field name, hence the detour through
   * `ProfileHelper.getName`, and the answer goes to `disable` without a negation because true
   * stands for locked.
   */
  private section(title: string, kinds: ExtendedTextTypes[]) {
    const { binding } = this;
    return (
      <View>
        <ProfileSectionTitleView title={binding.translate(title)} />
        {kinds.map((kind) => (
          <FormField
            key={kind}
            form={binding}
            kind={kind}
            disable={binding.canBeChanged(ProfileHelper.getName(kind))}
          />
        ))}
      </View>
    );
  }
}
