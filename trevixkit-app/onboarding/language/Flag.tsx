import { LaterCode, useLaterCode } from "device/laterCode";
import AnyFlag from "lucide-react-native/icons/flag";
import { StyleSheet, View } from "react-native";
import { SvgXml } from "react-native-svg";

const flags = new LaterCode(() => import("country-flag-icons/string/3x2"));

const WIDTH = 32;

/** The flag of a country, by its two letters. It holds its room until the drawings are there. */
export function Flag({ country }: { country: string }) {
  const drawings = useLaterCode(flags) as Record<string, string> | undefined;
  const drawing = drawings?.[country];
  return (
    <View aria-hidden style={styles.box}>
      {drawing ? (
        <SvgXml xml={drawing} width="100%" height="100%" />
      ) : (
        drawings && <AnyFlag size={20} color="#777" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: WIDTH, height: WIDTH / 1.5, alignItems: "center" } });
