import { StyleSheet, View } from "react-native";
import type * as phone from "./picture";

/** The browser's own picture, which needs no library to fit and keep it. */
export const Picture: typeof phone.Picture = ({ source, contentFit = "cover", style }) => {
  const address = typeof source === "object" ? source?.uri : source;
  return (
    <View style={[styles.box, style]}>
      {typeof address === "string" && address !== "" && (
        // A new one for each address, or the old picture would stand until the next has arrived.
        <img
          key={address}
          loading="lazy"
          src={address}
          alt=""
          // Or the browser would draw its own sign for a broken picture.
          onError={({ currentTarget }) => {
            currentTarget.hidden = true;
          }}
          style={{ position: "absolute", width: "100%", height: "100%", objectFit: contentFit }}
        />
      )}
    </View>
  );
};

export const keepPicture: typeof phone.keepPicture = (address) =>
  new Promise((resolve) => {
    const picture = new Image();
    picture.onload = () => resolve(true);
    picture.onerror = () => resolve(false);
    picture.src = address;
  });

const styles = StyleSheet.create({ box: { overflow: "hidden" } });
