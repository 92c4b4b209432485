import { Image } from "expo-image";

const AT_ONCE = 3;

const asked = new Set<string>();

/** Fetches pictures that later pages show, a few at a time: those now on screen come first. */
export async function preloadPictures(addresses: string[]) {
  const waiting = addresses.filter((address) => address && !asked.has(address));
  for (const address of waiting) asked.add(address);
  const fetchNext = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      await Image.prefetch(address, "disk").catch(() => {});
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, fetchNext));
}
