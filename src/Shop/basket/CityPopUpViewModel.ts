/*
 * Keeps the country and postal code of the popup and turns them into an address on confirm. The
 * checks that need no waiting come first: the form must be filled in and the code's length must
 * fit. Then the locality is looked up, and only a found address is saved and followed by the
 * payment callback.
 */
import { showAlert } from "device/alert";
import { ContentViewModel } from "framework";
import { ignore } from "platform-client";
import { type Country, countryLabels, countryOf } from "../../Common/Address/countries";
import { findLocality } from "../../Common/Address/postcodes";
import { MemberCardService, type ProfileAddress } from "../../Services/MemberCardService";
import type { CityPopUp, CityPopUpProps } from "./CityPopUp";

export interface CityPopUpState {
  countries: string[];
  /** As shown. */
  country: string;
  postalCode: string;
  showPostalCode: boolean;
}

/** Nothing for a postcode that the country's list lacks. */
async function addressOf(country: Country, typed: string): Promise<ProfileAddress | undefined> {
  // The typed code is not used here. One typed before the country was changed may still be in the
  // state.
  if (!country.postcodes) return { Country: country.code, ZipCode: country.zipCode, Town: country.town };
  const Town = await findLocality(country.postcodes, typed);
  return Town ? { Country: country.code, ZipCode: typed, Town } : undefined;
}

export class CityPopUpViewModel extends ContentViewModel<CityPopUpProps, CityPopUpState> {
  /** The popup closes after a confirm that gets as far as the look-up. */
  private isConfirmed = false;

  constructor(view: CityPopUp) {
    super(view);
    const countries = countryLabels();
    this.initialState({ countries, country: countries[0], postalCode: "", showPostalCode: true });
  }

  /** The country is known by its label, which changes with the language. */
  componentDidUpdate() {
    const { countries: before, country } = this.state();
    const countries = countryLabels();
    // As strings the lists compare by content, so an update that changes no label sets no state
    // and the updates come to rest. The label's position carries the choice over, index 1 to index
    // 1, which needs the same order in each language.
    if (String(countries) !== String(before))
      this.setField({ countries, country: countries[before.indexOf(country)] });
  }

  handleCountryChanged(country: string) {
    this.setField({ country, showPostalCode: Boolean(countryOf(country)?.postcodes) });
  }

  handlePostalCodeChanged(postalCode: string) {
    this.setField({ postalCode });
  }

  async navigateToPaymentFunction() {
    if (this.isConfirmed) return;
    const { postalCode, showPostalCode } = this.state();
    const country = countryOf(this.state().country);
    if (!country || (showPostalCode && !postalCode)) return showAlert(this.translate("pleaseCmpleteForm"));
    // With a length of 4, "123" and "12345" are both refused before any look-up.
    if (country.postcodes && postalCode.length !== country.length) return this.refuseCode();

    // Set before the wait, so a second press during the look-up cannot start a second payment. The
    // refusals above leave it false, and the buyer can correct the entry.
    this.isConfirmed = true;
    const address = await addressOf(country, postalCode);
    if (!this.isMounted) return;
    this.closePopUp();
    if (!address) return this.refuseCode();
    // Not waited for, so the payment does not depend on the outcome of the save.
    new MemberCardService().saveAdress(address, ignore, ignore);
    this.props().navigateToPaymentFunction();
  }

  private refuseCode() {
    showAlert(this.translate("attention"), this.translate("invalidPostalCode"));
  }
}
