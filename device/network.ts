/*
 * Asks the phone for its network state; an unknown one counts as offline.
 */
import { getNetworkStateAsync } from "expo-network";

export async function isOnline(): Promise<boolean> {
  return (await getNetworkStateAsync()).isConnected ?? false;
}
