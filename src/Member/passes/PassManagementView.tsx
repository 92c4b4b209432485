/*
 * Draws the passes that the view model has gathered, under a header with a way back. A spinner
 * stands in until loading ends; then the rows are split by `IsLinked` into two groups drawn by
 * different methods, which share the picture with its badges. A press goes back to the view model,
 * which opens the wizard for a pass without a beneficiary and the wallet for one that has one.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { Pressable, ScrollView, StyleSheet, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { AlertDrawing, TickedDrawing } from "../../assets/drawings";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { ParkGradient } from "../../Common/Components/ParkGradient";
import { PictureHeader } from "../../Common/Components/PictureHeader";
import { Spinner } from "../../Common/Components/Spinner";
import { TextButton } from "../../Common/Components/TextButton";
import { parkPictures } from "../../Common/parkPictures";
import { birthLine } from "../passTexts";
import { type PassManagementState, PassManagementViewModel } from "./PassManagementViewModel";
import { PassManagementViewStyle } from "./PassManagementViewStyle";
import type { PassRow } from "./passRows";

/** The member's passes: first those that still want a beneficiary, then those that have one. */
export class PassManagementView extends ContentView<
  object,
  PassManagementState,
  PassManagementViewModel,
  PassManagementViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new PassManagementViewModel(this), new PassManagementViewStyle(this));
  }

  /**
   * `list` runs only once `isLoading` is false, so it need not tell an empty list from one still
   * on its way.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <PictureHeader
          picture={parkPictures.membersHeader}
          title={binding.translate("passPage.title")}
          onBack={() => binding.back()}
        />
        {this.state.isLoading ? <Spinner /> : this.list()}
      </View>
    );
  }

  private list() {
    const { binding, style } = this;
    // After a failure the introduction turns into the error text, while the rest is drawn as usual
    // from whatever rows there are.
    const { pass, hasFailed } = this.state;
    // Of three passes with one linked, two come first with a button, then the section title, then
    // the linked one. With none linked the title is left out.
    const linked = pass.filter(({ IsLinked }) => IsLinked);
    return (
      <ScrollView contentContainerStyle={style.list}>
        <TranslationView style={style.introduction}>
          {hasFailed ? "generic.error" : "passPage.text"}
        </TranslationView>
        {pass.filter(({ IsLinked }) => !IsLinked).map((row) => this.passToLink(row))}
        {linked.length > 0 && (
          <BarredTitle style={style.section}>{binding.translate("passPage.linkedPass")}</BarredTitle>
        )}
        {linked.map((row) => this.linkedPass(row))}
      </ScrollView>
    );
  }

  private passToLink(row: PassRow) {
    // The view model stores the row, and the false beside it, before it opens the wizard, which is
    // why the whole row is handed over and not just its id.
    const { binding, style } = this;
    return (
      <View key={row.Id} role="group" aria-label={row.PassName} style={style.box}>
        {this.picture(row)}
        <View style={style.toLink}>
          <Text style={style.passName}>{row.PassName}</Text>
          <TextButton
            text="homePage.CTA.LinkMyPass"
            onPress={() => binding.navigateToLinkMyPass(false, row)}
          />
        </View>
      </View>
    );
  }

  private linkedPass(row: PassRow) {
    // The photo and the birth line are left out when their texts are empty. Without that check a
    // holder with no birth date would still get the brackets and the word for years from
    // `birthLine`.
    const { binding, style } = this;
    return (
      <Pressable key={row.Id} role="button" onPress={() => binding.navigateToBarcode(row)} style={style.box}>
        {this.picture(row)}
        <View style={style.holder}>
          {row.PictureUrl ? <Picture source={row.PictureUrl} style={style.photo} /> : null}
          <View style={style.holderLines}>
            <Text style={style.small}>
              {`${binding.translate("member.box.memberPass")} (exp : ${row.ExpirationDate})`}
            </Text>
            <Text style={style.holderName}>{row.Name}</Text>
            {row.BirthDate !== "" && <Text style={style.small}>{birthLine(row.BirthDate, row.Age)}</Text>}
          </View>
        </View>
      </Pressable>
    );
  }

  private picture({ IsLinked, PassName, PassPictureUrl }: PassRow) {
    // A linked pass carries its own name on the upper badge, as its card shows the holder beside
    // the picture. One still to link has its name beside the picture already, so its badge bears
    // the general words for a member pass.
    const { binding, style } = this;
    const Sign = IsLinked ? TickedDrawing : AlertDrawing;
    return (
      <View style={style.picture}>
        <Picture source={PassPictureUrl} style={StyleSheet.absoluteFill} />
        <ParkGradient style={[style.badge, style.kind]}>
          <Text style={style.badgeText} allowFontScaling={false}>
            {IsLinked ? PassName : binding.translate("member.box.memberPass")}
          </Text>
        </ParkGradient>
        <View style={[style.badge, IsLinked ? style.linked : style.notLinked]}>
          <Sign width={16} height={16} fill="white" />
          <TranslationView style={style.badgeText}>
            {IsLinked ? "passPage.linkedPassSingulier" : "passPage.notLinkedPassSingulier"}
          </TranslationView>
        </View>
      </View>
    );
  }
}
