import { loadFonts } from "device/fonts";
import { launch, registerRoot } from "device/launch";
import { keepSplash } from "device/splash";

keepSplash();
loadFonts();

// The park's files are evaluated in here and not above: the demo's other roots start without them.
function openPark() {
  const { askForNews }: typeof import("./src/Home/earlyNews") = require("./src/Home/earlyNews");
  askForNews();
  const { themesOfDay }: typeof import("./src/App/themesOfDay") = require("./src/App/themesOfDay");
  themesOfDay();
  const {
    ParkApplication,
  }: typeof import("./src/App/ParkApplication") = require("./src/App/ParkApplication");
  registerRoot("Wildmere", ParkApplication);
}

launch(() => {
  if (process.env.EXPO_PUBLIC_DEMO === "1") {
    const { openDemo }: typeof import("./demo/entry") = require("./demo/entry");
    openDemo(openPark);
  } else {
    openPark();
  }
});
