import { registerRootComponent } from "expo";
import { Text } from "react-native";

// What the toolkit costs by itself: `npm run speed` measures the app against it.
// Right after its script, as the app starts (`device/launch.web.ts`).
queueMicrotask(() => registerRootComponent(() => <Text>Empty</Text>));
