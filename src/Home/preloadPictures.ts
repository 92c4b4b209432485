import { keepPicture } from "device/picture";

const AT_ONCE = 3;

const asked = new Set<string>();

/** Fetches pictures that later pages show, a few at a time: those now on screen come first. */
export async function preloadPictures(addresses: string[]) {
  const waiting = addresses.filter((address) => address && !asked.has(address));
  for (const address of waiting) asked.add(address);
  const fetchNext = async () => {
    for (let address = waiting.shift(); address; address = waiting.shift()) {
      const isKept = await keepPicture(address);
      // Without a network: the next visit to the home tries again.
      if (!isKept) asked.delete(address);
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, fetchNext));
}
