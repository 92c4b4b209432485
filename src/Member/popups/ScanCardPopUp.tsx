/*
 * Lays a blurred veil with a scanner over the page and puts a round member button beside it. What
 * the scanner reads goes to the view model, which opens the name form or warns; the view keeps no
 * state of its own. The veil, the back pill and the round button all end in the same back call.
 */
import { Scanner } from "device/scanner";
import { StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { MemberDrawing } from "../../assets/drawings";
import { BackPill } from "../../Common/Components/BackPill";
import { BarredTitle } from "../../Common/Components/BarredTitle";
import { Veil } from "../../Common/Components/Veil";
import { ScanCardPopUpStyle } from "./ScanCardPopUpStyle";
import { ScanCardPopUpViewModel } from "./ScanCardPopUpViewModel";

/** Reads the code of a plastic card. It ends above the tabs, which stay in use. */
export class ScanCardPopUp extends ContentView<object, object, ScanCardPopUpViewModel, ScanCardPopUpStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new ScanCardPopUpViewModel(this), new ScanCardPopUpStyle(this));
  }

  render() {
    const { binding, style } = this;
    const title = binding.translate("member.popUp.ScanCard");
    // The round button is a sibling of the veil because it reaches below the veil's lower edge.
    return (
      <>
        <Veil name={title} blur={70} isModal={false} onClose={() => binding.back()} style={style.layer}>
          <StatusBarOver isDark />
          <BarredTitle isOnDark>{title}</BarredTitle>
          {this.camera()}
          <BackPill onPress={() => binding.back()} />
        </Veil>
        <Pressable
          role="button"
          aria-label={binding.translate("webView.closePopUp")}
          onPress={() => binding.back()}
          style={style.memberButton}
        >
          <MemberDrawing width={22} height={22} fill="white" />
        </Pressable>
      </>
    );
  }

  /**
   * The view model holds the scanner's ref, as it rearms the scanner after a code it can't use.
   */
  private camera() {
    const { binding, style } = this;
    const refusal = (
      <View style={style.refusal}>
        <TranslationView style={style.refusalText}>member.popUp.ScanCard.noCamera</TranslationView>
      </View>
    );
    // The overlay lets touches through to the scanner. Each quarter is the whole marker with a
    // bracket at its top left; turned by 90 degrees the bracket stands top right, by 180 bottom
    // right and by 270 bottom left.
    return (
      <View style={style.camera}>
        <Scanner
          ref={binding.scanner}
          readsCards
          refusal={refusal}
          onRead={(data) => binding.QRCodeReaded({ data })}
        />
        <View style={style.overCamera} pointerEvents="none">
          <View style={style.marker}>
            {[0, 90, 180, 270].map((turn) => (
              <View key={turn} style={[style.quarter, { transform: [{ rotate: `${turn}deg` }] }]}>
                <View style={style.bracket} />
              </View>
            ))}
          </View>
        </View>
      </View>
    );
  }
}
