/*
 * Adds the kit's popups and a few small views to `SettingConstants` when the module is loaded.
 * `factory` and `element` turn each of them into a live entry, its default, a setter and a getter.
 * Setters and getters work on the shared `SettingConstants` and not on the local objects, so
 * whatever a host puts there is what the kit reads next. `popupSettings` then refines two getters,
 * its type is merged into `KitSettings`, and `Object.assign` copies the values. The module must
 * therefore have been loaded before a popup is asked for.
 */
import { KeyboardScrollView } from "device/keyboard";
import { Application, Managers, type Position } from "framework";
import type { NewsItem } from "platform-client";
import type { ReactElement } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { Polygon, Svg } from "react-native-svg";
import { NavigationAppsHelper } from "../Helpers/NavigationAppsHelper";
import { ImageHelper, type ImageValue } from "../Pictures/ImageHelper";
import { PopupGenericView } from "../Popups/PopupGenericView";
import { TwoButtonPopup } from "../Popups/TwoButtonPopup";
import { ModulesConstants } from "./ModulesConstants";
import { SettingConstants } from "./SettingConstants";
import { TrevixKitVersionType } from "./TrevixKitVersionType";
import { Views } from "./Views";

/** An entry under its own name, its default, and the pair by which a host replaces it and the kit reads it. */
type Entry<Name extends string, Default extends string, Accessor extends string, Value, Getter> = Record<
  Name | Default,
  Value
> &
  Record<`set${Accessor}`, (value: Value) => void> &
  Record<`get${Accessor}`, Getter>;

/** An entry that builds its view anew each time it is asked for. */
function factory<
  Name extends string,
  Accessor extends string,
  Arguments extends unknown[],
  Default extends string = `DEFAULT_${Name}`,
>(name: Name, accessor: Accessor, build: (...values: Arguments) => ReactElement, defaultName?: Default) {
  // The exact signature of the builder, so that a host's own factory is checked against the same
  // arguments, for instance a `NewsItem` for `POPUP_NEWS`.
  type Build = typeof build;
  // The shared record itself, not a copy. The cast is needed because `name` is generic here; it
  // also means that the compiler no longer checks the key.
  const live = SettingConstants as unknown as Record<string, Build>;
  // `factory("POPUP_NEWS", "PopupNews", …)` yields `DEFAULT_POPUP_NEWS`, `POPUP_NEWS`,
  // `setPopupNews` and `getPopupNews`. TypeScript does not follow such computed keys, hence the
  // cast to `Entry` at the end.
  return {
    [defaultName ?? `DEFAULT_${name}`]: build,
    [name]: build,
    // Replaces the live entry only. The default keeps the kit's builder, so passing it back to the
    // setter undoes the change.
    [`set${accessor}`]: (own: Build) => {
      live[name] = own;
    },
    // Looks the builder up at each call; calling `build` directly would ignore a host's
    // replacement.
    [`get${accessor}`]: (...values: Arguments) => live[name](...values),
  } as Entry<Name, Default, Accessor, Build, Build>;
}

/** An entry that is one view, made once. */
function element<Name extends string, Accessor extends string>(
  name: Name,
  accessor: Accessor,
  popup: ReactElement,
) {
  const live = SettingConstants as unknown as Record<string, ReactElement>;
  // Both names hold the same element, whose props are fixed at load. A popup that needs arguments
  // must use `factory`.
  return {
    [`DEFAULT_${name}`]: popup,
    [name]: popup,
    // Takes a finished element, where the setters made by `factory` take a function.
    [`set${accessor}`]: (own: ReactElement) => {
      live[name] = own;
    },
    // A function and not a plain value, so that it returns the element set last.
    [`get${accessor}`]: () => live[name],
  } as Entry<Name, `DEFAULT_${Name}`, Accessor, ReactElement, () => ReactElement>;
}

// Components of their own, since the views come into the list only after this file was loaded.
const AdvancedProfile = () => <Views.PopupAdvancedProfileView />;
const AdvancedProfileFinished = () => <Views.PopupAdvancedProfileFinishedView />;
const VoteForApp = () => <Views.PopupVoteForAppView />;
const Historic = () => <Views.HistoryView isPopup />;

/**
 * Takes the start of the text keys and returns the builder: "popup.2fa" leads to
 * "popup.2fa.title", "popup.2fa.desc" and "popup.2fa.accept". The cancel label is one fixed key
 * for both popups.
 */
const twoFactorPopup = (texts: string) => (onAccept: () => void, onCancel?: () => void) => (
  <PopupGenericView height={50} minHeight={340}>
    <TwoButtonPopup
      title={`${texts}.title`}
      description={`${texts}.desc`}
      titleButtonLeft={`${texts}.accept`}
      onPressLeftButton={onAccept}
      titleButtonRight="popup.2fa.cancel"
      onPressRightButton={onCancel}
      isTextInsteadOfButton
      showOnlyOneButton
    />
  </PopupGenericView>
);

const { VERSION_ONE } = TrevixKitVersionType;

/**
 * Factories may name `Views` directly, since their bodies run only when a popup is asked for; the
 * `element` entries are built at load and need the small components above. Some heights depend on
 * the arguments or the device: with three navigation apps `POPUP_NAVIGATION` gets 20 + 2 * 3 = 26.
 */
const popups = {
  ...factory("POPUP_REWARD_TAG", "PopupRewardTag", (tags: string[], onSelected: (tag?: string) => void) => (
    // Higher on a small phone, where its last button would lie below the edge.
    <PopupGenericView height={40} minHeight={280}>
      <Views.PopupRewardTagView tags={tags} onSelected={onSelected} />
    </PopupGenericView>
  )),
  ...element(
    "POPUP_ADVANCED_PROFILE",
    "PopupAdvancedProfile",
    <PopupGenericView height={60}>
      <AdvancedProfile />
    </PopupGenericView>,
  ),
  ...factory("POPUP_VOUCHER_RECEIVED", "PopupVoucherReceived", (onClick: () => void) => (
    <PopupGenericView height={60}>
      <Views.PopupVoucherReceivedView onClick={onClick} />
    </PopupGenericView>
  )),
  ...element(
    "POPUP_VOTE_FOR_APP",
    "PopupVoteForApp",
    <KeyboardScrollView contentContainerStyle={{ height: "100%" }}>
      <PopupGenericView height={100}>
        <VoteForApp />
      </PopupGenericView>
    </KeyboardScrollView>,
  ),
  ...factory("POPUP_NAVIGATION", "PopupNavigation", (coordinates: Position) => (
    <PopupGenericView height={20 + 2 * NavigationAppsHelper.getAvailableApp().length}>
      <Views.PopupDirectionsView coordinates={coordinates} />
    </PopupGenericView>
  )),
  ...factory("POPUP_COINS", "PopupCoins", (coins: number, message?: string) => (
    <PopupGenericView height={100}>
      <Views.PopupCoinsView coins={coins} message={message} />
    </PopupGenericView>
  )),
  ...element(
    "POPUP_HISTORIC",
    "PopupHistoric",
    <PopupGenericView height={100}>
      <Historic />
    </PopupGenericView>,
  ),
  ...factory("POPUP_NEWS", "PopupNews", (news: NewsItem) => (
    <PopupGenericView height={100}>
      <Views.PopupNewsView news={news} />
    </PopupGenericView>
  )),
  ...factory("POPUP_QRCODE", "PopupQrCode", (number: string, showManualEnter?: boolean): ReactElement => {
    // Read at each call, so a version set after loading still counts for the next popup.
    const { POPUP_QR_VERSION } = SettingConstants;
    // Any value other than `VERSION_ONE` gives the second view. The capital letter matters: JSX
    // would take a lower-case name for a built-in tag.
    const QRCode = POPUP_QR_VERSION === VERSION_ONE ? Views.PopupQRCodeView : Views.PopupQRCodeV2View;
    // Resolved inside the builder because the application and its module manager need to exist
    // only when the popup is opened, not when this module loads.
    const modules = Application.current.resolve(Managers.MODULE_MANAGER);
    return (
      <PopupGenericView height={90}>
        <QRCode
          number={number}
          showManualEnter={showManualEnter}
          module={modules.resolveModuleById(ModulesConstants.MODULE_HOME)}
        />
      </PopupGenericView>
    );
  }),
  ...factory("POPUP_LOGIN", "PopupLogin", (closable: boolean, closeFunction?: () => void) => (
    <PopupGenericView height={75} minHeight={closable ? 500 : 0} isClosable={closable}>
      <Views.PopupConnectView canClose={closable} closeFunc={closeFunction} />
    </PopupGenericView>
  )),
  ...factory(
    "POPUP_SCRATCH",
    "PopupScratch",
    (
      onFinishScratch: () => void,
      onPressButton: () => void,
      foregroundImage: ImageValue,
      hiddenImage: ImageValue,
      hasWon: boolean,
      closable: boolean | undefined,
      title: string,
      subtitle: string,
      titleWin: string,
      subTitleWin: string,
      btnText: string,
    ) => (
      <PopupGenericView height={100} isClosable={closable}>
        <Views.PopupScratchView
          foregroundImage={foregroundImage}
          hiddenImage={hiddenImage}
          onFinishScratch={onFinishScratch}
          onPressButton={onPressButton}
          title={title}
          subtitle={subtitle}
          titleWin={titleWin}
          subTitleWin={subTitleWin}
          btnText={btnText}
          hasWon={hasWon}
        />
      </PopupGenericView>
    ),
  ),
  ...element(
    "POPUP_ADVANCED_PROFILE_FINISHED",
    "PopupAdvancedProfileFinished",
    <PopupGenericView height={35}>
      <AdvancedProfileFinished />
    </PopupGenericView>,
  ),
  ...factory("POPUP_2FA", "Popup2FA", twoFactorPopup("popup.2fa")),
  ...factory("POPUP_2FA_DESACTIVATE", "Popup2FADesactivate", twoFactorPopup("popup.2fa.desactivate")),

  ...factory("ALLERGEN_ITEM", "AllergenItem", (image: ImageValue, backgroundColor: string) => (
    <View style={[styles.allergen, { backgroundColor }]}>{ImageHelper.switchImage(image)}</View>
  )),
  /** The third value is for factories of hosts. */
  ...factory(
    "QRCode",
    "QRCode",
    (isLoyalty: boolean, text?: string, _value?: unknown, image?: ImageValue): ReactElement => {
      // Passed to either button as `showQRCodePopup`, so that callback does nothing here. `text`
      // and `image` reach only the second button.
      const nothing = () => {};
      return SettingConstants.HOME_QR_VERSION === VERSION_ONE ? (
        <Views.QRCodeButton isLoyalty={isLoyalty} showQRCodePopup={nothing} />
      ) : (
        <Views.QRCodeButtonV2 text={text} isLoyalty={isLoyalty} image={image} showQRCodePopup={nothing} />
      );
    },
    "DEFAULT_QR_CODE",
  ),
  /** A white bolt: a head, a blade that grows thin, and its tip. */
  ...factory(
    "SLIDER",
    "Slider",
    (height: number, width: number, onLayout: (event: LayoutChangeEvent) => void) => (
      <View style={styles.slider} onLayout={onLayout}>
        <View style={[styles.sliderHead, { width: height, height }]} />
        <Svg width={width} height={height}>
          <Polygon
            points={`0,0 ${width},${height / 2 - 3} ${width},${height / 2 + 3} 0,${height}`}
            fill="#FFFFFF"
          />
        </Svg>
        <View style={styles.sliderTip} />
      </View>
    ),
  ),
};

/**
 * The spread has to come first: the two getters below replace those that `factory` made under the
 * same names.
 */
const popupSettings = {
  ...popups,
  // Adds a default to the generated getter: without arguments the popup is closable and gets a
  // minimum height of 500, while `getPopupLogin(false)` gives 0. It still goes through the live
  // entry, so a host's popup is used.
  getPopupLogin: (closable = true, closeFunction?: () => void): ReactElement =>
    SettingConstants.POPUP_LOGIN(closable, closeFunction),
  // Only the sixth argument, `closable`, gets a default; the five texts after it are passed on in
  // their order. The positions follow the `POPUP_SCRATCH` builder, so a parameter added there
  // before the texts must be added here too.
  getPopupScratch: (
    ...[onFinish, onPress, foreground, hidden, hasWon, closable = true, ...texts]: Parameters<
      typeof popups.POPUP_SCRATCH
    >
  ): ReactElement =>
    SettingConstants.POPUP_SCRATCH(onFinish, onPress, foreground, hidden, hasWon, closable, ...texts),
};

/**
 * An interface cannot extend a `typeof` expression directly, hence this alias. The builders and
 * getters that read `SettingConstants` state their return type because inferring it would make
 * this type depend on itself.
 */
type PopupSettings = typeof popupSettings;

/**
 * Types only: new entries in `popups` become known on `SettingConstants` without further work, but
 * their values arrive through the assignment below.
 */
declare module "./SettingConstants" {
  interface KitSettings extends PopupSettings {}
}

// Writes into the object that the setters and getters use. It overwrites entries of the same name,
// so a host must make its replacements after this module has loaded.
Object.assign(SettingConstants, popupSettings);

/**
 * Declared after the builders that use it, which works because they run later; an `element` entry
 * reading it at load would fail. The tip's height of 6 matches the blade's end, which runs from
 * `height / 2 - 3` to `height / 2 + 3`: 7 to 13 for a height of 20.
 */
const styles = StyleSheet.create({
  allergen: { width: 65, height: 65, alignSelf: "center", borderRadius: 20, overflow: "hidden" },
  slider: {
    position: "absolute",
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
  },
  sliderHead: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20, backgroundColor: "#FFFFFF" },
  sliderTip: {
    width: 6,
    height: 6,
    borderTopRightRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: "#FFFFFF",
  },
});
