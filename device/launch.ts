import { registerRootComponent } from "expo";
import type { ComponentType } from "react";
import { AppRegistry } from "react-native";

/** Runs the entry's work. A phone looks for the root as soon as the script has ended. */
export function launch(start: () => void): void {
  start();
}

/** Under the app's own name, and as "main", which Expo's native projects start. */
export function registerRoot(name: string, Root: ComponentType): void {
  AppRegistry.registerComponent(name, () => Root);
  registerRootComponent(Root);
}
