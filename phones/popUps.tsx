/*
 * Builds popups as React elements with sample props, so that a test can put them on a phone
 * without walking to the page that would open them. The exports are functions, so the elements are
 * made, and the entries of Views looked up, at the call and not on import. What a function of the
 * kit returns goes in as it is, as do MemberPopUp and NamePopUp, while the other views are wrapped
 * by framed or asHighAs. Phone.show takes one element, so a list has to be shown item by item.
 */
import { ClosingTypes, GDPRType, type Optin, OrderTypes } from "platform-client";
import type { ReactElement } from "react";
import { PopupGenericView } from "trevixkit-app";
import { optins } from "../demo/data/consents";
import { WebViewPopUp } from "../src/Common/Components/WebViewPopUp";
import { LinkMyPassPopUp } from "../src/Home/LinkMyPassPopUp";
import { MemberPopUp } from "../src/Member/popups/MemberPopUp";
import { NamePopUp } from "../src/Member/popups/NamePopUp";
import { SendPointsPopup } from "../trevixkit-app/benefits/sendPoints/SendPointsPopup";
import { SendPointsSuccess } from "../trevixkit-app/benefits/sendPoints/SendPointsSuccess";
import { AutoHeightPopup } from "../trevixkit-app/Common/Gdpr/AutoHeightPopup";
import { Views } from "../trevixkit-app/Common/Registries/Views";
import { QRScannerView } from "../trevixkit-app/Common/Scanner/QRScannerView";
import { FacebookNoEmailPopup } from "../trevixkit-app/login/facebook/FacebookNoEmailPopup";
import { OldUserRegisterView } from "../trevixkit-app/onboarding/forgotten/OldUserRegisterView";
import { PrivacyConsentPopup } from "../trevixkit-app/onboarding/welcome/PrivacyConsentPopup";
import { productInfo } from "../trevixkit-app/ordering/menu/info/ProductInfoPopup";
import { PopupOrderingOnboardingView } from "../trevixkit-app/ordering/onboarding/PopupOrderingOnboardingView";
import { orderTypeChangePopup } from "../trevixkit-app/ordering/orderType/OrderTypeChangePopup";
import {
  changeOrderTypePopup,
  changeRestaurantPopup,
} from "../trevixkit-app/ordering/popups/PopupChangeView";
import { PopupInfoView } from "../trevixkit-app/ordering/popups/PopupInfoView";
import { storeClosedPopup } from "../trevixkit-app/ordering/popups/PopupStoreClosedView";
import { ageQuestion } from "../trevixkit-app/ordering/product/ageQuestion";
import { addCardPopup } from "../trevixkit-app/settings/membership/cards/AddMembershipCardPopup";
import { MembershipFinishedPopup } from "../trevixkit-app/settings/membership/MembershipFinishedPopup";
import { PopupGDPROptOutView } from "../trevixkit-app/settings/optin/PopupGDPROptOutView";
import { PopupTrackingCookieView } from "../trevixkit-app/settings/trackingCookie/PopupTrackingCookieView";

/**
 * Fills the callback props. It ignores its arguments and returns undefined, so a press that
 * reaches it changes nothing outside the popup.
 */
const nothing = () => {};

/**
 * Gives a view that brings no popup of its own a frame with the fixed height 100, whatever the
 * content. The element has no key: rendered together as an array, such elements would make React
 * complain through console.error, which phone.ts counts as a fault.
 */
const framed = (content: ReactElement) => <PopupGenericView height={100}>{content}</PopupGenericView>;
/**
 * Passes no height, unlike framed, so the size is left to AutoHeightPopup.
 */
const asHighAs = (content: ReactElement) => <AutoHeightPopup>{content}</AutoHeightPopup>;

/** The kit's popups that are in no registry, and last steps of long ways, with what their pages give them. */
export const kitPopUps = () => [
  changeRestaurantPopup(nothing),
  changeOrderTypePopup(nothing),
  orderTypeChangePopup({ currentOrderType: OrderTypes.TAKEAWAY, handleChangeOrderType: nothing }),
  storeClosedPopup(ClosingTypes.TEMPORARYCLOSED),
  ageQuestion(40, nothing),
  productInfo({ id: "water", title: "Eau plate", description: "De source." }),
  addCardPopup(nothing),
  framed(<PopupInfoView title="Fermé" message="À demain." />),
  framed(<PopupOrderingOnboardingView orderType={OrderTypes.TAKEAWAY} />),
  framed(<SendPointsPopup />),
  framed(<SendPointsSuccess closePopup={nothing} />),
  framed(<FacebookNoEmailPopup onPress={nothing} />),
  framed(<PrivacyConsentPopup type="apple" />),
  framed(<OldUserRegisterView firstname="Fien" lastname="Maes" oldEmail="fien.maes@wildmere.example" />),
  framed(<MembershipFinishedPopup title="" />),
  framed(<PopupGDPROptOutView gdprType={GDPRType.LOYALTY} handleConfirm={nothing} />),
  framed(<PopupTrackingCookieView />),
];

/**
 * One element and not a list, so it can go straight to Phone.show. Closing it calls a handler that
 * does nothing; Phone.open takes it away, since that closes the open popup before it navigates.
 */
export const scanner = () =>
  framed(
    <QRScannerView title="Scannez" showAddManually handleQRScanned={nothing} handleCloseScan={nothing} />,
  );

/** Only the second scheme of consents has these. */
export const consentPopUps = () => [
  asHighAs(<Views.PopupGDPROptinChangedView />),
  asHighAs(<Views.PopupGDPROldUsersView />),
  asHighAs(<Views.PopupGDPRFeatureView optins={optins as unknown as Optin[]} />),
];

/** The park's popups that no walk through its pages meets. */
export const parkPopUps = () => [
  framed(<WebViewPopUp url="https://wildmere.example" />),
  framed(<LinkMyPassPopUp />),
  <MemberPopUp key="member" />,
  <NamePopUp key="name" cardId="123456789012" />,
];
