/*
 * Lets a person try the kit's popups, buttons and small widgets on one page, with counters that
 * show whether the handlers were called. A press either opens a popup through show, which wraps
 * the content in a sheet, or calls choose directly. The look of the kit lives in shared constants
 * outside React, so changeLook writes these first and then raises a number in the state that
 * rebuilds the page. The widgets are built only while their switch is on, and a timer ends the
 * waiting veil.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { ReactElement, ReactNode } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { CloseButtonView } from "../../../trevixkit-app/Common/Buttons/CloseButtonView";
import { GenericButtonView } from "../../../trevixkit-app/Common/Buttons/GenericButtonView";
import { SocialButtonView } from "../../../trevixkit-app/Common/Buttons/SocialButtonView";
import { ImageHelper } from "../../../trevixkit-app/Common/Pictures/ImageHelper";
import { MessagePopup } from "../../../trevixkit-app/Common/Popups/MessagePopup";
import { PopupGenericView } from "../../../trevixkit-app/Common/Popups/PopupGenericView";
import { TwoButtonPopup } from "../../../trevixkit-app/Common/Popups/TwoButtonPopup";
import { ColorConstants } from "../../../trevixkit-app/Common/Registries/ColorConstants";
import { ImageConstants } from "../../../trevixkit-app/Common/Registries/ImageConstants";
import { RenderConstants } from "../../../trevixkit-app/Common/Registries/RenderConstants";
import { RoundedConstants } from "../../../trevixkit-app/Common/Registries/RoundedConstants";
import { AnimatedView } from "../../../trevixkit-app/Common/Widgets/AnimatedView";
import { LoadingOverlay } from "../../../trevixkit-app/Common/Widgets/LoadingOverlay";
import { NoResultsView } from "../../../trevixkit-app/Common/Widgets/NoResultsView";
import { PageHeaderView } from "../../../trevixkit-app/Common/Widgets/PageHeaderView";
import { ShadowView } from "../../../trevixkit-app/Common/Widgets/ShadowView";
import { Choice, Labelled, Page } from "../Page";

interface PopupsState {
  /**
   * Rises with presses on popup buttons, kit buttons and the headers' back button alike, so it
   * tells that a handler ran but not which one.
   */
  chosen: number;
  /**
   * Rises when a popup calls its closeFunction.
   */
  closed: number;
  /** Counts the looks tried, so that everything is built anew in each. */
  look: number;
  /**
   * The widgets are mounted anew each time this turns true, so their delays start over.
   */
  showWidgets: boolean;
  /**
   * True while the veil covers the page.
   */
  isWaiting: boolean;
}

/** Every kind of popup, every look of the kit's buttons, and the small pieces that its pages share. */
export class PopupsPage extends ContentView<object, PopupsState> {
  constructor(props: object) {
    super(props);
    ResponsiveHelper.init();
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    this.state = { chosen: 0, closed: 0, look: 0, showWidgets: false, isWaiting: false };
  }

  /**
   * Both counters are arrow functions because they are handed over as bare handlers and must keep
   * their this. They add to the latest state, so two calls before one render still count as two.
   */
  private choose = () => this.setState(({ chosen }) => ({ chosen: chosen + 1 }));
  private countClosing = () => this.setState(({ closed }) => ({ closed: closed + 1 }));

  render() {
    const { chosen, closed, look, showWidgets, isWaiting } = this.state;
    // The look is the key of the outer view, so a new number makes React drop the whole tree and
    // build it again. Pieces that read the constants only when they are created would otherwise
    // keep the old look. The state belongs to the page itself, outside that key, so both counters
    // survive the change.
    return (
      <View key={look} style={styles.page}>
        <Page title="gallery.popups">
          <Choice text="gallery.popups.look" onPress={() => this.changeLook()} />
          <Labelled text="gallery.popups.chosen" value={chosen} />
          <Labelled text="gallery.popups.closed" value={closed} />
          {this.popups()}
          <Choice text="gallery.popups.veil" onPress={() => this.wait()} />
          {this.buttons()}
          <Choice
            text="gallery.popups.widgets"
            onPress={() => this.setState({ showWidgets: !showWidgets })}
          />
          {showWidgets && this.widgets()}
        </Page>
        {isWaiting && <LoadingOverlay />}
      </View>
    );
  }

  /** Between the kit's own look and the one that the park gives it. */
  private changeLook() {
    // Odd numbers give the park's look and even ones the kit's: the first press leads from 0 to 1
    // and so to the park, the second to 2 and back to the kit.
    const look = this.state.look + 1;
    const isPark = look % 2 === 1;
    // These constants are shared by all code that imports them, so the change reaches beyond this
    // page.
    RenderConstants.USE_GRADIENT_BUTTON = isPark;
    RenderConstants.SHADOWS_ON_BUTTON = isPark;
    RoundedConstants.ROUNDED_INPUT = isPark;
    // The park's radius is a plain 40, while the way back reads the kit's own default instead of
    // repeating its value here.
    RoundedConstants.BORDER_RADIUS = isPark ? 40 : RoundedConstants.DEFAULT_BORDER_RADIUS;
    // In the kit's look both ends of the gradient get the plain button colour, so even a drawn
    // gradient would show a single colour.
    ColorConstants.COLOR_BUTTON_GRADIENT_START = isPark ? "#B88C09" : ColorConstants.COLOR_BUTTON;
    ColorConstants.COLOR_BUTTON_GRADIENT_END = isPark ? "#C9A845" : ColorConstants.COLOR_BUTTON;
    ColorConstants.COLOR_BUTTON_BORDER = isPark ? "#B88C09" : ColorConstants.DEFAULT_COLOR_BUTTON_BORDER;
    // This comes last because the render it causes has to find the new constants in place.
    this.setState({ look });
  }

  private wait() {
    // The veil is a sibling placed after the page content, so it comes and goes without the
    // content being rebuilt.
    this.setState({ isWaiting: true });
    // The veil stays for 1500 milliseconds, whatever else happens on the page.
    setTimeout(() => this.setState({ isWaiting: false }), 1500);
  }

  /**
   * The height goes on to the sheet as it is, and the callers use three forms: a number such as
   * 50, a percentage such as "50%" and bare digits such as "110". Without a third argument
   * isClosable stays undefined and the sheet decides for itself.
   */
  private show(height: number | string, content: ReactNode, isClosable?: boolean) {
    this.binding.showPopUp(
      <PopupGenericView height={height} isClosable={isClosable} closeFunction={this.countClosing}>
        {content}
      </PopupGenericView>,
    );
  }

  private popups() {
    // Shared by the popups with two buttons, which add their own flags after spreading it. Both
    // buttons count as a choice.
    const question = {
      title: "popup.2fa.title",
      description: "popup.2fa.desc",
      titleButtonLeft: "popup.2fa.accept",
      onPressLeftButton: this.choose,
      titleButtonRight: "popup.2fa.cancel",
      onPressRightButton: this.choose,
    };
    // Shared by the plain message and the tall one, which differ in height, in the cross and in
    // isClosable.
    const message = {
      title: "gallery.popups.mail",
      description: "gallery.popups.mail.text",
      buttonText: "gallery.popups.understood",
      onClick: this.choose,
    };
    // One element serves two popups: the question of its own and the second step of the row.
    const age = (
      <MessagePopup
        title="gallery.popups.age"
        description="gallery.popups.age.text"
        buttonText="gallery.popups.yes"
        secondTitle="gallery.popups.no"
        onClick={this.choose}
      />
    );
    // Each name is the end of a translation key, and each popup sits in a function so that it
    // opens on a press and not during render. In the row, the left handler stands after the spread
    // and so replaces choose: pressing left opens the question of age and adds nothing to the
    // count, while pressing right still counts.
    const kinds: [name: string, show: () => void][] = [
      ["buttons", () => this.show(50, <TwoButtonPopup {...question} />)],
      ["link", () => this.show("50%", <TwoButtonPopup {...question} isTextInsteadOfButton />)],
      [
        "single",
        () => this.show(50, <TwoButtonPopup {...question} isTextInsteadOfButton showOnlyOneButton />),
      ],
      ["message", () => this.show("30", <MessagePopup {...message} notDisplayCrossButton />, false)],
      ["question", () => this.show("40", age)],
      ["field", () => this.show(40, <Field />)],
      ["tall", () => this.show("110", <MessagePopup {...message} />)],
      [
        "row",
        () => this.show(50, <TwoButtonPopup {...question} onPressLeftButton={() => this.show(40, age)} />),
      ],
    ];
    // The name "tall" becomes the key "gallery.popups.tall", so a new kind needs a matching entry
    // in popupTexts.
    return kinds.map(([name, show]) => <Choice key={name} text={`gallery.popups.${name}`} onPress={show} />);
  }

  private buttons() {
    // Spread into the buttons below so that they report to the same counter, including the loading
    // and disabled ones, where the count shows whether a press still gets through.
    const press = { onPress: this.choose };
    // The name only serves as the key of the wrapping view, so it has to be unique in this list,
    // while the visible title is written out in English.
    const buttons: [name: string, button: ReactElement][] = [
      ["plain", <GenericButtonView key="plain" title="Plain" {...press} />],
      ["reverse", <GenericButtonView key="reverse" title="Reverse" reverse {...press} />],
      ["rounded", <GenericButtonView key="rounded" title="Rounded" rounded {...press} />],
      [
        "picture",
        <GenericButtonView
          key="picture"
          title="With a picture"
          image={ImageHelper.switchImage(ImageConstants.CLOSE_IMAGE)}
          {...press}
        />,
      ],
      ["loading", <GenericButtonView key="loading" title="Loading" isLoading {...press} />],
      [
        "loading reverse",
        <GenericButtonView key="busy" title="Loading reverse" isLoading reverse {...press} />,
      ],
      ["disabled", <GenericButtonView key="disabled" title="Disabled" isDisabled {...press} />],
      [
        "text",
        <GenericButtonView key="text" title="Only text" withoutBG styleText={styles.dark} {...press} />,
      ],
    ];
    // The fixed tuple keeps the literal types that the type property is given. The list is drawn
    // twice, first in the long form with google rounded, then as a row in which google is loading.
    const types = ["apple", "facebook", "google", "normal"] as const;
    return (
      <>
        {buttons.map(([name, button]) => (
          <View key={name}>{button}</View>
        ))}
        <View style={styles.row}>
          <CloseButtonView {...press} />
          <CloseButtonView reverse {...press} />
          <CloseButtonView heigth={20} {...press} />
          <CloseButtonView heigth={60} width={60} {...press} />
        </View>
        {types.map((type) => (
          <SocialButtonView key={type} type={type} long="long" rounded={type === "google"} {...press} />
        ))}
        <View style={styles.row}>
          {types.map((type) => (
            <SocialButtonView key={type} type={type} isLoading={type === "google"} cosmos {...press} />
          ))}
        </View>
      </>
    );
  }

  private widgets() {
    // The third header shows its title as given, because isTitleTranslation is false, and is long
    // enough to try how it fits between two buttons. The four animated buttons start one after the
    // other: place times 200 gives delays of 0, 200, 400 and 600.
    return (
      <>
        <PageHeaderView translation="gallery.popups" />
        <PageHeaderView translation="gallery.popups" back onPress={this.choose} />
        <PageHeaderView
          translation="Un titre qui vient du serveur, et qui est bien long"
          isTitleTranslation={false}
          back
          rightItem={<CloseButtonView onPress={this.choose} />}
        />
        <View style={styles.empty}>
          <NoResultsView translation="gallery.popups.none" />
        </View>
        <ShadowView up={-4} borderup={10} opacityUp={0.2} down={4} borderdown={10} opacityDown={0.2}>
          <View style={styles.card} />
        </ShadowView>
        {["left", "right", "bottom", "top"].map((side, place) => (
          <AnimatedView key={side} side={side} delay={place * 200}>
            <GenericButtonView title={side} />
          </AnimatedView>
        ))}
      </>
    );
  }
}

/** A content that is typed into, so that the keyboard comes up over the sheet. */
function Field() {
  // The input takes the focus as soon as it is mounted and sits at the bottom of its container,
  // just where a keyboard would cover it if the sheet did not make room.
  return (
    <View style={styles.field}>
      <TextInput aria-label="Code" autoFocus style={styles.input} />
    </View>
  );
}

/**
 * The page fills its parent, which gives the veil the full area to lie over. The card has no
 * content, so without its fixed height there would be nothing to cast a shadow.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  dark: { color: "#333333" },
  empty: { height: 80 },
  card: { height: 80, backgroundColor: "white" },
  field: { flex: 1, justifyContent: "flex-end", padding: 40 },
  input: { padding: 12, borderWidth: 1, borderRadius: 12 },
});
