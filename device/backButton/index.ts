import { BackHandler } from "react-native";
import { askBackListeners } from "./backListeners";

export { type BackPressHandler, offBackPress, onBackPress } from "./backListeners";

// One subscription for all: the phone hands its listeners an event, which ours would take for an argument.
BackHandler.addEventListener("hardwareBackPress", askBackListeners);
