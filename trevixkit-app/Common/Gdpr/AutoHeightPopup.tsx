import { ResponsiveHelper } from "platform-client";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigationBar, PopupGenericView } from "../Popups/PopupGenericView";

interface AutoHeightPopupProps {
  isClosable?: boolean;
  children: ReactNode;
}

/** A popup as high as its content, up to the whole window. The frame comes once the content is measured. */
export function AutoHeightPopup({ isClosable, children }: AutoHeightPopupProps) {
  const [contentHeight, setContentHeight] = useState(0);
  // The frame takes its percentage of this height.
  const { heightScreen } = ResponsiveHelper;
  const content = (
    <View
      style={[{ maxHeight: heightScreen - navigationBar() }, contentHeight === 0 && styles.hidden]}
      onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
    >
      {children}
    </View>
  );
  if (contentHeight === 0) return content;
  return (
    <PopupGenericView height={Math.min((contentHeight / heightScreen) * 100, 100)} isClosable={isClosable}>
      {content}
    </PopupGenericView>
  );
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
