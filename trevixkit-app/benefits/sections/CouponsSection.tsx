/*
 * Splits the coupons by isMarketingAutomation and lays both groups out in one TileList, with the
 * category's description between them. The view model filters the data anew at each render, so
 * nothing has to be kept in step when the props change.
 */
import { ContentView, ContentViewModel } from "framework";
import { CategoryTypes, type Coupon } from "platform-client";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";
import { getDescription } from "./BenefitDescriptionView";
import { categoryRows, emptyRow } from "./CategoryGrid";
import { plainRow, type SectionProps, TileList, titleRow } from "./TileList";

const { COUPONS } = CategoryTypes;

interface CouponsProps extends SectionProps {
  data: Coupon[];
}

/** The member's personal coupons, then all others. */
export class CouponsSection extends ContentView<CouponsProps, object, CouponsSectionViewModel> {
  constructor(props: CouponsProps) {
    super(props);
    this.bind(new CouponsSectionViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { binding } = this;
    const others = binding.getAllCoupons();
    const personal = binding.isThereAnyPersonalCoupon() ? this.personal() : [];
    // Here personal counts rows, its two headings included. With personal coupons alone the page
    // is not empty, yet the notice still stands below the second heading.
    const isEmpty = !others.length && !personal.length;
    const rows = [
      ...personal,
      ...plainRow("description", getDescription(COUPONS)),
      ...(others.length ? categoryRows("others", COUPONS, others, this.props) : emptyRow(COUPONS)),
    ];
    return <TileList rows={rows} isEmpty={isEmpty} />;
  }

  /**
   * The second heading is for the others, which go without one when no personal coupons are shown.
   */
  private personal() {
    return [
      ...titleRow("benefits.section.coupons.personal.title"),
      ...categoryRows("personal", COUPONS, this.binding.getPersonalCoupons(), this.props),
      ...titleRow("benefits.section.coupons.title"),
    ];
  }
}

class CouponsSectionViewModel extends ContentViewModel<CouponsProps> {
  getPersonalCoupons() {
    return this.props().data.filter(({ isMarketingAutomation }) => isMarketingAutomation);
  }

  getAllCoupons() {
    return this.props().data.filter(({ isMarketingAutomation }) => !isMarketingAutomation);
  }

  /**
   * With the setting off, marked coupons are in neither list, since getAllCoupons leaves them out
   * regardless.
   */
  isThereAnyPersonalCoupon() {
    return SettingConstants.DISPLAY_PERSONAL_COUPONS && this.getPersonalCoupons().length > 0;
  }
}
