import { ImageHelper } from "../Pictures/ImageHelper";
import { ImageConstants } from "../Registries/ImageConstants";
import { SettingConstants } from "../Registries/SettingConstants";

const HEIGHT = 20;

/** The edge that some hosts draw along the foot of every page's header. */
export function HeaderBorder() {
  return SettingConstants.HOME_CUSTOM_BORDER
    ? ImageHelper.switchImage(ImageConstants.HEADER_BORDER_IMAGE, "cover", HEIGHT)
    : null;
}
