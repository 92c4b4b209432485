/*
 * Shows a card with a country choice, a postal code field where one is needed, and a button to
 * confirm. Each entry goes to the view model, which keeps it in state. The button runs the view
 * model's checks, and only an accepted address leads on to the callback from the props.
 */
import { ContentView } from "framework";
import { View } from "react-native";
import { CountrySelect } from "../../Common/Address/CountrySelect";
import { PostalCodeField } from "../../Common/Address/PostalCodeField";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { DimmedCard } from "../../Common/Components/DimmedCard";
import { TextButton } from "../../Common/Components/TextButton";
import { type CityPopUpState, CityPopUpViewModel } from "./CityPopUpViewModel";
import { CityPopUpViewStyle } from "./CityPopUpViewStyle";

export interface CityPopUpProps {
  /**
   * Called after the popup has been told to close and the address has been handed over for saving.
   * The basket passes the function that starts the payment.
   */
  navigateToPaymentFunction: () => void;
}

/** The last step before the payment: where the buyer lives. */
export class CityPopUp extends ContentView<
  CityPopUpProps,
  CityPopUpState,
  CityPopUpViewModel,
  CityPopUpViewStyle
> {
  constructor(props: CityPopUpProps) {
    super(props);
    this.bind(new CityPopUpViewModel(this), new CityPopUpViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // showPostalCode is false for a country without a postcode list, whose code and town are
    // fixed.
    const { countries, country, postalCode, showPostalCode } = this.state;
    const title = binding.translate("cityPopUp.lastStep");
    return (
      <DimmedCard name={title} onClose={() => binding.closePopUp()}>
        <BarredTitle>{title}</BarredTitle>
        <View style={style.fields}>
          <CountrySelect
            countries={countries}
            country={country}
            onSelect={(text) => binding.handleCountryChanged(text)}
          />
          {showPostalCode && (
            <PostalCodeField value={postalCode} onChange={(text) => binding.handlePostalCodeChanged(text)} />
          )}
        </View>
        <TextButton text="basket.toPayment" onPress={() => binding.navigateToPaymentFunction()} />
      </DimmedCard>
    );
  }
}
