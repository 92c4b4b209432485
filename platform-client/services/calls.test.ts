/*
 * Checks that calls on operations and services turn into the right request and end with the right
 * value. The constants below are arguments and answers used by the rows; the table then pairs a
 * label with an arrow that makes the call, the request written as text and, for some rows, the
 * value the call gives. The whole table goes to testCalls, which supplies the error and success
 * callbacks as e and s. A few rows call a service directly, some because its method has another
 * name there, such as GetsProductsAnonymous for GetsAnonymous.
 */
import type { User } from "../records/account";
import { testCalls } from "../testPlatform";
import {
  FeedbackOperation,
  HistoryOperation,
  NotificationOperation,
  TicketOperation,
  TrackingCookieOperation,
  ValidatorOperation,
  ValidityOperation,
} from "./app";
import {
  PaymentMethodOperation,
  PaymentSourceOperation,
  ProductOperation,
  ProductService,
  StoreBrandOperation,
} from "./catalogue";
import {
  CouponConsumptionOperation,
  ManualEarnedPointsOperation,
  RewardConsumptionOperation,
  SavingCardConsumptionOperation,
  TemporaryLoyaltyCardOperation,
  VoucherConsumptionOperation,
} from "./consumptions";
import { MembershipConsumptionOperation, MembershipOperation } from "./memberships";
import { AdvancedProfileOperation } from "./profile";
import { OptinOperation, RegisterOperation, RegisterService } from "./registration";
import { UserOperation, UserService } from "./user";

/**
 * Sent whole by the UserOperation.Put row. The request is compared as text and JSON.stringify
 * writes keys in the order they were added, so moving a field here means moving it in that row's
 * text as well. The field unknown is part of the expected body too: the row would fail if Put
 * began to send a fixed selection of fields instead of the record it was given.
 */
const user: User = { firstName: "Jan", lastName: "Peeters", email: "jan@example.be", unknown: 1 };
/**
 * Used by two rows that must send the same request: itOpenIdExist on the operation, which takes
 * the error callback first, and isExisting on the service, which takes success first. The email is
 * the four-letter string "null", so the body shows it in quotes, unlike the real null in apple
 * below. With as const, loginProvider keeps the literal type "Apple" instead of widening to
 * string, which matters wherever a parameter accepts just certain names.
 */
const provider = { providerKey: "7", loginProvider: "Apple", email: "null" } as const;
/**
 * The body for MembershipConsumptionOperation.Post. That method takes an unused first argument, so
 * the row passes {} before the form, and the {} leaves no trace in the expected text. The answers
 * of the form stay nested under json and are not merged into membershipConsumption. The birthdate
 * is plain text with the month first, as 12/31/1990 shows, and must arrive exactly as written,
 * with no conversion to another date format on the way.
 */
const form = { membershipConsumption: { membershipId: 2 }, json: { birthdate: "12/31/1990" } };
/**
 * The one fixture whose row builds its expected text with JSON.stringify, so editing a value here
 * needs no edit there. What the row proves is that registerWithApple sends the record as it is:
 * the null email is written as null and the two empty names stay as empty strings. A field set to
 * undefined would behave differently, since JSON.stringify leaves it out of the text altogether.
 */
const apple = { email: null, language: "nl-BE", jwtRaw: "j", userId: "u", firstName: "", lastName: "" };
/**
 * A bare list, as callers pass it; the service wraps it, so both expected bodies begin with
 * trackingCookieValues. The refused choice matters: accepted is false and has to appear in the
 * text, which would catch code that drops falsy values. Post and Put share the list but end
 * differently: the Put row states undefined as its value, while the Post row names none because
 * its entry passes on what the platform answers.
 */
const choices = [{ trackingCookieTypeId: 3, accepted: false }];
/**
 * The complete answer body, with the data one level inside it. It is the third element in rows
 * whose call hands back the body itself: forgotEmail and the Gets rows of the payment methods and
 * payment sources. Those two payment calls are built with givesBody in the catalogue, so adding or
 * removing givesBody there has to be matched here. GetsV2 reads payment methods without givesBody,
 * and its row accordingly has no third element.
 */
const body = { data: "answer" };

// Labels must differ, because a repeated key in an object literal replaces the earlier row. The
// operation is created inside the arrow, so nothing is sent while the table is built. The text
// holds the verb, the path with its query and, after a space, the JSON body: in "PUT
// app/api/tx/notifications/false false" the last word is the body. Path values are expected
// encoded, so 9F/3?A becomes 9F%2F3%3FA and stays one segment. Pass e and s in the order the
// method takes them; swapping them would report a success as a failure.
testCalls({
  "UserOperation.Get": [(e, s) => new UserOperation().Get({}, e, s), "GET app/api/tx/user"],
  "UserOperation.Put": [
    (e, s) => new UserOperation().Put(user, e, s),
    'PUT app/api/tx/user {"firstName":"Jan","lastName":"Peeters","email":"jan@example.be","unknown":1}',
    0,
  ],
  "UserOperation.itOpenIdExist": [
    (e, s) => new UserOperation().itOpenIdExist(provider, e, s),
    'POST app/api/tx/user-openidexist {"providerKey":"7","loginProvider":"Apple","email":"null"}',
  ],
  "UserService.isExisting": [
    (e, s) => new UserService().isExisting(provider, s, e),
    'POST app/api/tx/user-openidexist {"providerKey":"7","loginProvider":"Apple","email":"null"}',
  ],
  "UserOperation.isEmailExists": [
    (e, s) => new UserOperation().isEmailExists("jan@example.be", e, s),
    'POST app/api/tx/user-emailexists {"email":"jan@example.be"}',
  ],
  "UserOperation.checkEmailVerified": [
    (e, s) => new UserOperation().checkEmailVerified(e, s),
    "GET app/api/tx/user-checkemailverified",
  ],
  "UserOperation.sendVerificationEmail": [
    (e, s) => new UserOperation().sendVerificationEmail("jan@example.be", e, s),
    'POST app/api/tx/send-verification-email {"email":"jan@example.be"}',
  ],
  "UserOperation.changePassword": [
    (e, s) => new UserOperation().changePassword({ oldPassword: "a", newPassword: "b" }, e, s),
    'POST app/api/tx/user-changepassword {"OldPassword":"a","Password":"b"}',
    0,
  ],
  "UserOperation.changeLanguage": [
    (e, s) => new UserOperation().changeLanguage("nl-BE", e, s),
    "PUT app/api/tx/user-changelanguage/nl-BE",
    0,
  ],
  "UserOperation.forgotPassword": [
    (e, s) => new UserOperation().forgotPassword("jan@example.be", e, s),
    'POST app/api/tx/user-forgetpassword {"Email":"jan@example.be"}',
    0,
  ],
  "UserOperation.forgotEmail": [
    (e, s) => new UserOperation().forgotEmail({ firstname: "Jan", lastname: "Peeters" }, e, s),
    'POST app/api/tx/user-forgetemail {"firstname":"Jan","lastname":"Peeters"}',
    body,
  ],
  "UserOperation.DeleteProfile": [
    (e, s) => new UserOperation().DeleteProfile(e, s),
    "DELETE app/api/tx/user",
    undefined,
  ],
  "UserOperation.EnableTwoFactor": [
    (e, s) => new UserOperation().EnableTwoFactor(true, "123456", e, s),
    'PUT app/api/tx/user-2fa {"enable":true,"code":"123456"}',
    undefined,
  ],
  "UserService.EnableTwoFactor": [
    (e, s) => new UserService().EnableTwoFactor(false, "1", e, s),
    'PUT app/api/tx/user-2fa {"enable":false,"code":"1"}',
    undefined,
  ],
  "UserOperation.SendTwoFactorCode": [
    (e, s) => new UserOperation().SendTwoFactorCode("jan@example.be", e, s),
    'POST app/api/tx/user-sendtwofactorcode {"email":"jan@example.be"}',
    undefined,
  ],
  "UserOperation.sendDeviceInfo": [
    (e, s) =>
      new UserOperation().sendDeviceInfo({ platform: "iOS", versionPlatform: "18", versionApp: "1.0" }, e, s),
    'PUT app/api/tx/user-senddeviceinfo {"platform":"iOS","versionPlatform":"18","versionApp":"1.0"}',
  ],

  "RegisterOperation.register": [
    (e, s) => new RegisterOperation().register({ email: "jan@example.be" } as never, s, e),
    'POST app/api/tx/register {"email":"jan@example.be"}',
  ],
  "RegisterOperation.registerWithFacebook": [
    (e, s) => new RegisterOperation().registerWithFacebook({ facebookId: "7" } as never, s, e),
    'POST app/api/tx/register-facebook {"facebookId":"7"}',
  ],
  "RegisterOperation.registerWithApple": [
    (e, s) => new RegisterOperation().registerWithApple(apple, s, e),
    `POST app/api/tx/register-apple ${JSON.stringify(apple)}`,
  ],
  "RegisterOperation.registerWithGoogle": [
    (e, s) => new RegisterOperation().registerWithGoogle({ id: "7" } as never, s, e),
    'POST app/api/tx/register-google {"id":"7"}',
  ],
  "RegisterOperation.registerWebIdentifier": [
    (e, s) => new RegisterOperation().registerWebIdentifier({ identifier: "7" }, s, e),
    'POST app/api/tx/register-webidentifier {"identifier":"7"}',
  ],
  "RegisterService.registerWithWebIdentifier": [
    (e, s) => new RegisterService().registerWithWebIdentifier({ identifier: "7" }, s, e),
    'POST app/api/tx/register-webidentifier {"identifier":"7"}',
  ],
  "OptinOperation.Get": [(e, s) => new OptinOperation().Get({}, e, s), "GET app/api/tx/optin"],
  "OptinOperation.GetAnonymous": [
    (e, s) => new OptinOperation().GetAnonymous({}, e, s),
    "GET app/api/tx/optin-anonymous",
  ],
  "OptinOperation.Put": [
    (e, s) => new OptinOperation().Put({ id: 12, isChecked: false }, e, s),
    "PUT app/api/tx/optin/12/false {}",
    0,
  ],

  "RewardConsumptionOperation.Get": [
    (e, s) => new RewardConsumptionOperation().Get(42, e, s),
    "GET app/api/l/rewardconsumption/ActivateById/42",
  ],
  "CouponConsumptionOperation.Get": [
    (e, s) => new CouponConsumptionOperation().Get(42, e, s),
    "GET app/api/l/couponconsumption/42",
  ],
  "VoucherConsumptionOperation.Get": [
    (e, s) => new VoucherConsumptionOperation().Get(7, e, s),
    "GET app/api/l/voucherconsumption/7",
  ],
  "VoucherConsumptionOperation.Gets": [
    (e, s) => new VoucherConsumptionOperation().Gets({}, e, s),
    "GET app/api/l/voucherconsumption",
  ],
  "VoucherConsumptionOperation.Use": [
    (e, s) => new VoucherConsumptionOperation().Use(7, e, s),
    "PUT app/api/l/voucherconsumption/7",
  ],
  "TemporaryLoyaltyCardOperation.Get": [
    (e, s) => new TemporaryLoyaltyCardOperation().Get({}, e, s),
    "GET app/api/l/temporaryloyaltycard",
  ],
  "SavingCardConsumptionOperation.Post": [
    (e, s) => new SavingCardConsumptionOperation().Post(5, { never: "sent" }, e, s),
    "GET app/api/l/savingcardconsumption/ActivateById/5",
  ],
  "SavingCardConsumptionOperation.Claim": [
    (e, s) => new SavingCardConsumptionOperation().Claim(5, e, s),
    'POST app/api/l/savingcardconsumption/Claim {"id":5}',
  ],
  "SavingCardConsumptionOperation.ConfirmSavingCardConsumptions": [
    (e, s) => new SavingCardConsumptionOperation().ConfirmSavingCardConsumptions(5, e, s),
    "GET app/api/l/savingcardconsumption/ConfirmSavingCardConsumptions/5",
    0,
  ],
  "ManualEarnedPointsOperation.Post": [
    (e, s) => new ManualEarnedPointsOperation().Post({}, { code: "9F", message: "", points: 30 }, e, s),
    'POST app/api/l/manual-earned-points {"code":"9F","message":"","points":30}',
  ],

  "MembershipOperation.Gets": [(e, s) => new MembershipOperation().Gets(s, e), "GET app/api/tx/membership"],
  "MembershipConsumptionOperation.Gets": [
    (e, s) => new MembershipConsumptionOperation().Gets(s, e),
    "GET app/api/tx/membership-consumption/GetMembershipByUser",
  ],
  "MembershipConsumptionOperation.checkValidity": [
    (e, s) => new MembershipConsumptionOperation().checkValidity(e, s),
    "GET app/api/tx/membership-validity",
  ],
  "MembershipConsumptionOperation.GetAllWithMetaData": [
    (e, s) => new MembershipConsumptionOperation().GetAllWithMetaData(s, e),
    "GET app/api/tx/membership-consumption",
  ],
  "MembershipConsumptionOperation.GetMembershipConsumptionFromScan": [
    (e, s) => new MembershipConsumptionOperation().GetMembershipConsumptionFromScan("9F/3?A", s, e),
    "GET app/api/tx/membership-consumption/GetMembershipConsumptionFromScan/9F%2F3%3FA",
  ],
  "MembershipConsumptionOperation.ConfirmMembership": [
    (e, s) =>
      new MembershipConsumptionOperation().ConfirmMembership(
        { membershipConsumption: { uuid: "ABC12" } },
        s,
        e,
      ),
    'POST app/api/tx/membership-consumption/ConfirmMembershipConsumptions {"membershipConsumption":{"uuid":"ABC12"}}',
  ],
  "MembershipConsumptionOperation.AddMembershipConsumptions": [
    (e, s) =>
      new MembershipConsumptionOperation().AddMembershipConsumptions(
        { membership: { id: 2, title: "" }, pages: [] },
        s,
        e,
      ),
    'POST app/api/tx/membership-consumption/AddMembershipConsumptions {"membership":{"id":2,"title":""},"pages":[]}',
  ],
  "MembershipConsumptionOperation.Post": [
    (e, s) => new MembershipConsumptionOperation().Post({}, form, e, s),
    'POST app/api/tx/membership-consumption {"membershipConsumption":{"membershipId":2},"json":{"birthdate":"12/31/1990"}}',
  ],

  "TicketOperation.Post": [
    (e, s) => new TicketOperation().Post({}, { hash: "ABCD-EFGH-IJKL-MNOP" }, e, s),
    'POST app/api/l/ticket {"hash":"ABCD-EFGH-IJKL-MNOP"}',
    0,
  ],
  "HistoryOperation.Gets": [(e, s) => new HistoryOperation().Gets({}, e, s), "GET app/api/l/history"],
  "FeedbackOperation.Post": [
    (e, s) => new FeedbackOperation().Post({}, { orderSourceId: 1, rating: 1 }, e, s),
    'POST app/api/tx/feedback {"orderSourceId":1,"rating":1}',
    0,
  ],
  "ValidityOperation.Post": [
    (e, s) => new ValidityOperation().Post({}, { os: "iOS", versionNumber: "1.0" }, e, s),
    'POST app/api/tx/validity {"os":"iOS","versionNumber":"1.0"}',
  ],
  "ValidatorOperation.IsCountryValid": [
    (e, s) => new ValidatorOperation().IsCountryValid("X", "Y", e, s),
    "GET app/api/tx/iscountryvalid/X/Y",
  ],
  "NotificationOperation.Get": [
    (e, s) => new NotificationOperation().Get({}, e, s),
    "GET app/api/tx/notifications",
  ],
  "NotificationOperation.Put": [
    (e, s) => new NotificationOperation().Put(false, e, s),
    "PUT app/api/tx/notifications/false false",
    0,
  ],
  "TrackingCookieOperation.Get": [
    (e, s) => new TrackingCookieOperation().Get(s, e),
    "GET app/api/tx/tracking-cookie-type",
  ],
  "TrackingCookieOperation.GetByGuid": [
    (e, s) => new TrackingCookieOperation().GetByGuid("a-1", s, e),
    "GET app/api/tx/tracking-cookie-value/a-1",
  ],
  "TrackingCookieOperation.Post": [
    (e, s) => new TrackingCookieOperation().Post(choices, s, e),
    'POST app/api/tx/tracking-cookie-value {"trackingCookieValues":[{"trackingCookieTypeId":3,"accepted":false}]}',
  ],
  "TrackingCookieOperation.Put": [
    (e, s) => new TrackingCookieOperation().Put(choices, s, e),
    'PUT app/api/tx/tracking-cookie-value {"trackingCookieValues":[{"trackingCookieTypeId":3,"accepted":false}]}',
    undefined,
  ],

  "AdvancedProfileOperation.Get": [
    (e, s) => new AdvancedProfileOperation().Get({}, e, s),
    "GET app/api/l/advanced-profile",
  ],
  "AdvancedProfileOperation.GetPages": [
    (e, s) => new AdvancedProfileOperation().GetPages({}, e, s),
    "GET app/api/l/advanced-profile-pages",
  ],
  "AdvancedProfileOperation.Put": [
    (e, s) => new AdvancedProfileOperation().Put({ Children: "2" }, e, s),
    'PUT app/api/l/advanced-profile {"Children":"2"}',
  ],
  "AdvancedProfileOperation.UpdateSingleProperty": [
    (e, s) => new AdvancedProfileOperation().UpdateSingleProperty({ FavoriteStores: ["3", "8"] }, e, s),
    'PUT app/api/l/advanced-profile-single-property {"FavoriteStores":["3","8"]}',
  ],

  "ProductOperation.Gets": [
    (e, s) => new ProductOperation().Gets({ storeId: 3, hasRewards: true }, e, s),
    "GET ordering/api/product/3?isKiosk=false&hasRewards=true&hasCoupons=false",
  ],
  "ProductOperation.GetsAnonymous": [
    (e, s) => new ProductOperation().GetsAnonymous({ storeId: 3, language: "nl-BE" }, e, s),
    "GET ordering/api/product-anonymous/3/nl-BE?isKiosk=false&hasRewards=false&hasCoupons=false",
  ],
  "ProductService.GetsProductsAnonymous": [
    (e, s) => new ProductService().GetsProductsAnonymous({ storeId: 3, language: "nl-BE" }, s, e),
    "GET ordering/api/product-anonymous/3/nl-BE?isKiosk=false&hasRewards=false&hasCoupons=false",
  ],
  "StoreBrandOperation.Gets": [
    (e, s) => new StoreBrandOperation().Gets(3, e, s),
    "GET ordering/api/store-brand/3",
  ],
  "PaymentMethodOperation.Gets": [
    (e, s) => new PaymentMethodOperation().Gets(3, e, s),
    "GET payment/api/paymentmethods?storeId=3",
    body,
  ],
  "PaymentMethodOperation.GetsV2": [
    (e, s) => new PaymentMethodOperation().GetsV2(3, e, s),
    "GET payment/api/paymentmethods/3",
  ],
  "PaymentSourceOperation.Gets": [
    (e, s) => new PaymentSourceOperation().Gets({}, e, s),
    "GET payment/api/paymentsource",
    body,
  ],
});
