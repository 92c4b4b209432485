import { askForCamera, pickSmallPhoto, takeSmallPhoto } from "device/imagePicker";
import { ContentView, ContentViewStyle } from "framework";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { ImageHelper } from "../../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { kitText } from "../../../Common/Registries/kitText";

interface PictureFieldProps {
  /** A web address, or a JPEG picture as base64 text. */
  url?: string;
  /** The field's title. It stands above the row, which only names it to a screen reader. */
  text?: string;
  onHandleUpload: (base64: string) => void;
}

/** A row that takes a photo, and shows it. */
export class ProfilePictureField extends ContentView<
  PictureFieldProps,
  object,
  ProfilePictureFieldViewModel,
  ProfilePictureFieldStyle
> {
  constructor(props: PictureFieldProps) {
    super(props);
    this.bind(new ProfilePictureFieldViewModel(this), new ProfilePictureFieldStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { url, text } = this.props;
    return (
      <Pressable
        role="button"
        accessibilityHint={text}
        onPress={() => binding.launchCamera()}
        style={style.row}
      >
        <View style={style.picture}>
          {ImageHelper.switchImage(url ? addressOf(url) : ImageConstants.CAMERA, "contain")}
        </View>
        <TranslationView style={style.prompt}>{url ? "picture.update" : "picture.request"}</TranslationView>
      </Pressable>
    );
  }
}

/** By the colon, which base64 lacks: the letters alone turn up in some pictures. */
const addressOf = (url: string) => (url.includes("https:") ? url : `data:image/jpeg;base64,${url}`);

const LARGEST = { width: 540, height: 360 };

class ProfilePictureFieldViewModel extends PlainViewModel<PictureFieldProps> {
  private isPicking = false;

  /** A phone opens one picker at a time, and never answers the call that a second one has replaced. */
  async launchCamera() {
    if (this.isPicking) return;
    this.isPicking = true;
    const imageData = await this.pick().catch(console.warn);
    this.isPicking = false;
    if (imageData && this.isMounted) this.props().onHandleUpload(imageData);
  }

  private async pick() {
    const isGiven = await askForCamera({
      title: "App Camera Permission",
      message: "App needs access to your camera ",
      buttonNegative: "Cancel",
      buttonPositive: "OK",
    });
    console.log(isGiven ? "Camera permission given" : "Camera permission denied");
    const taken = await takeSmallPhoto(LARGEST);
    return (taken.errorCode === "camera_unavailable" ? await pickSmallPhoto(LARGEST) : taken).base64;
  }
}

class ProfilePictureFieldStyle extends ContentViewStyle {
  row: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: 20,
    borderRadius: 20,
    backgroundColor: ColorConstants.PICTURE_REQUEST_BG,
  };
  picture: ViewStyle = { width: 50, height: 30, marginHorizontal: 20 };
  prompt: TextStyle = { ...kitText("SEMIBOLD", 17, ColorConstants.PICTURE_REQUEST_TEXT), flex: 1 };
}
