export { onNativeDriver } from "../../velmora-ui/components/onNativeDriver";
