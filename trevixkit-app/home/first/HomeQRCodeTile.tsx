/*
 * Draws a card number as a small QR code on a white tile. A tap goes to the `onPress` of the
 * parent, while a long press stays within the tile and asks the notification manager for its
 * initial notification.
 */
import { Application, ContentView } from "framework";
import { Pressable, StyleSheet } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { Startup } from "../../Common/Startup";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";
import { QRCodeView } from "../../Common/Widgets/QRCodeView";

interface HomeQRCodeTileProps {
  number: string;
  onPress: () => void;
}

/** The loyalty card in small. */
export class HomeQRCodeTile extends ContentView<
  HomeQRCodeTileProps,
  object,
  HomeQRCodeTileViewModel,
  FlexPageStyle
> {
  constructor(props: HomeQRCodeTileProps) {
    super(props);
    this.bind(new HomeQRCodeTileViewModel(this), new FlexPageStyle(this));
  }

  render() {
    const { binding } = this;
    return (
      <Pressable
        role="button"
        aria-label={binding.translate("home.qr.yourid")}
        style={styles.tile}
        onPress={this.props.onPress}
        onLongPress={binding.temp}
      >
        <QRCodeView value={this.props.number} size={106} />
      </Pressable>
    );
  }
}

/**
 * Stands below the view that uses it, which works because the view's constructor runs only after
 * the whole module has been evaluated.
 */
class HomeQRCodeTileViewModel extends PlainViewModel<HomeQRCodeTileProps> {
  temp = () => {
    // Comes before the manager is resolved: with notifications off, a long press does nothing.
    if (!Startup.isNotifActivated) return;
    Application.current.resolve(KitManagers.NOTIFICATION_MANAGER).initialNotification();
  };
}

/**
 * The padding leaves a white margin around the code, which scanners need to find its edges.
 */
const styles = StyleSheet.create({ tile: { padding: 10, borderRadius: 4, backgroundColor: "white" } });
