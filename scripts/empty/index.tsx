import { registerRootComponent } from "expo";
import { Text } from "react-native";

// What the toolkit costs by itself: `npm run speed` measures the app against it.
registerRootComponent(() => <Text>Empty</Text>);
