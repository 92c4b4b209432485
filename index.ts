import { keepSplash } from "device/splash";
import { registerRootComponent } from "expo";
import { AppRegistry } from "react-native";

keepSplash();

function openPark() {
  // Evaluated here and not above: the demo's other roots start without it.
  const {
    ParkApplication,
  }: typeof import("./src/App/ParkApplication") = require("./src/App/ParkApplication");
  AppRegistry.registerComponent("Wildmere", () => ParkApplication);
  // Expo's native projects start the component "main", which this names and a browser draws at once.
  registerRootComponent(ParkApplication);
}

if (process.env.EXPO_PUBLIC_DEMO === "1") {
  const { openDemo }: typeof import("./demo/entry") = require("./demo/entry");
  openDemo(openPark);
} else {
  openPark();
}
