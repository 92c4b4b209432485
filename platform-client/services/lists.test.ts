import { LegalType } from "../enums";
import type { MemberAddress } from "../records/ordering";
import { testCalls } from "../testPlatform";
import { BannerOperation, FAQOperation, LegalTextOperation, TranslationNonContentOperation } from "./content";
import {
  BoosterOperation,
  CouponOperation,
  MessageCampaignOperation,
  NewsOperation,
  RewardOperation,
  SavingCardOperation,
  VoucherOperation,
} from "./loyalty";
import { AddressOperation, AddressService, StoreOperation, StoreOperationApp } from "./stores";

const home = { id: 5, label: "home" } as MemberAddress;
const language = "nl-BE";

testCalls({
  "NewsOperation.Gets": [(e, s) => new NewsOperation().Gets({}, e, s), "GET app/api/l/news"],
  "NewsOperation.GetsAnonymous": [
    (e, s) => new NewsOperation().GetsAnonymous(language, e, s),
    "GET app/api/l/news-anonymous/nl-BE",
  ],
  "BoosterOperation.Gets": [(e, s) => new BoosterOperation().Gets({}, e, s), "GET app/api/l/booster"],
  "BoosterOperation.GetsAnonymous": [
    (e, s) => new BoosterOperation().GetsAnonymous(language, e, s),
    "GET app/api/l/booster-anonymous/nl-BE",
  ],
  "CouponOperation.Get": [(e, s) => new CouponOperation().Get(5, e, s), "GET app/api/l/coupon/5"],
  "CouponOperation.Gets": [(e, s) => new CouponOperation().Gets({}, e, s), "GET app/api/l/coupons"],
  "CouponOperation.GetsAnonymous": [
    (e, s) => new CouponOperation().GetsAnonymous(language, e, s),
    "GET app/api/l/coupons-anonymous/nl-BE",
  ],
  "RewardOperation.Gets": [(e, s) => new RewardOperation().Gets({}, e, s), "GET app/api/l/reward"],
  "RewardOperation.GetsAnonymous": [
    (e, s) => new RewardOperation().GetsAnonymous(language, e, s),
    "GET app/api/l/reward-anonymous/nl-BE",
  ],
  "VoucherOperation.Get": [(e, s) => new VoucherOperation().Get(5, e, s), "GET app/api/l/voucher/5"],
  "VoucherOperation.Gets": [(e, s) => new VoucherOperation().Gets({}, e, s), "GET app/api/l/voucher"],
  "SavingCardOperation.Get": [(e, s) => new SavingCardOperation().Get(5, e, s), "GET app/api/l/savingcard/5"],
  "SavingCardOperation.Gets": [
    (e, s) => new SavingCardOperation().Gets({}, e, s),
    "GET app/api/l/savingcards",
  ],
  "SavingCardOperation.GetsAnonymous": [
    (e, s) => new SavingCardOperation().GetsAnonymous(language, e, s),
    "GET app/api/l/savingcards-anonymous/nl-BE",
  ],
  "MessageCampaignOperation.Gets": [
    (e, s) => new MessageCampaignOperation().Gets(e, s),
    "GET app/api/tx/message-campaigns",
  ],

  "StoreOperation.Get": [
    (e, s) => new StoreOperation().Get({ storeId: 3, language }, e, s),
    "GET ordering/api/store-by-id/3/nl-BE",
  ],
  "StoreOperation.Gets": [(e, s) => new StoreOperation().Gets({}, e, s), "GET ordering/api/stores"],
  "StoreOperation.GetsAnonymous": [
    (e, s) => new StoreOperation().GetsAnonymous({ language }, e, s),
    "GET ordering/api/store-by-id/nl-BE",
  ],
  "StoreOperation.IsClickAndCollectEnable": [
    (e, s) => new StoreOperation().IsClickAndCollectEnable(3, undefined, e, s),
    "GET app/api/tx/stores-isccenable?storeId=3&isKiosk=false",
  ],
  "StoreOperation.canOrderFromStore": [
    (e, s) => new StoreOperation().canOrderFromStore(3, 2, 1, e, s),
    "GET ordering/api/stores-canorderfromstore/3?orderType=2&source=1",
  ],
  "StoreOperationApp.Gets": [(e, s) => new StoreOperationApp().Gets({}, e, s), "GET app/api/tx/app-stores"],
  "StoreOperationApp.GetsAnonymous": [
    (e, s) => new StoreOperationApp().GetsAnonymous({ language }, e, s),
    "GET app/api/tx/app-anonymous-stores/nl-BE",
  ],
  "StoreOperationApp.canOrderFromStore": [
    (e, s) => new StoreOperationApp().canOrderFromStore(3, 2, 1, e, s),
    "GET app/api/tx/app-stores-canorderfromstore/3?orderType=2&source=1",
  ],

  "AddressOperation.Gets": [(e, s) => new AddressOperation().Gets({}, e, s), "GET app/api/tx/address"],
  "AddressOperation.Post": [
    (e, s) => new AddressOperation().Post({}, home, e, s),
    'POST app/api/tx/address {"id":5,"label":"home"}',
  ],
  "AddressOperation.Put": [
    (e, s) => new AddressOperation().Put(home, s, e),
    'PUT app/api/tx/address {"id":5,"label":"home"}',
    0,
  ],
  "AddressOperation.Delete": [
    (e, s) => new AddressOperation().Delete(home, e, s),
    "DELETE app/api/tx/address/5",
    5,
  ],
  "AddressOperation.GetNearestAvailableStores": [
    (e, s) => new AddressOperation().GetNearestAvailableStores(5, e, s),
    "GET ordering/api/stores/GetNearestAvailableStore?addressId=5&deliveryProviderId=8",
  ],
  "AddressOperation.GetDeliveryInformation": [
    (e, s) => new AddressOperation().GetDeliveryInformation(1, 2, e, s),
    "GET ordering/api/stores/GetDeliveryInformation/2/1",
  ],
  "AddressService.GetDeliveryInformation": [
    (e, s) => new AddressService().GetDeliveryInformation(1, 2, e, s),
    "GET ordering/api/stores/GetDeliveryInformation/1/2",
  ],

  "FAQOperation.Gets": [(e, s) => new FAQOperation().Gets(language, e, s), "GET app/api/tx/faqs/nl-BE"],
  "LegalTextOperation.Get": [
    (e, s) => new LegalTextOperation().Get({ type: LegalType.CC_SALES, language }, e, s),
    "GET app/api/tx/legal-text/cc_sales/nl-BE",
  ],
  "BannerOperation.Gets": [
    (e, s) => new BannerOperation().Gets({ _orderSourceId: 1 }, e, s),
    "GET app/api/tx/banners?orderSourceId=1",
  ],
  "BannerOperation.GetsAnonymous": [
    (e, s) => new BannerOperation().GetsAnonymous({ _orderSourceId: 1, _language: language }, e, s),
    "GET app/api/tx/banners-anonymous?orderSourceId=1&languagekey=nl-BE",
  ],
  "TranslationNonContentOperation.Gets": [
    (e, s) => new TranslationNonContentOperation().Gets({}, e, s),
    "GET app/api/tx/translations",
  ],
});
