/*
 * Renders stores as a scrolling list of extended rows, used both under the search field and in the
 * list page.
 */
import type { Position } from "framework";
import type { Store } from "platform-client";
import { FlatList, type ScrollViewProps } from "react-native";
import { StoreListItemView } from "./StoreListItemView";

/**
 * Only these two looks can be set from outside; the rest of the list's behaviour is fixed here.
 */
interface StoreRowsProps extends Pick<ScrollViewProps, "style" | "contentContainerStyle"> {
  /**
   * The ids serve as keys, so each store may occur only once.
   */
  stores: Store[];
  userPosition?: Position;
  /**
   * Without a handler a press does nothing.
   */
  onPress?: (store: Store) => void;
}

/** The stores that a search has found. They take a press while the keyboard is open. */
export function StoreRows({ stores, userPosition, onPress, ...look }: StoreRowsProps) {
  return (
    <FlatList
      {...look}
      data={stores}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <StoreListItemView
          extended
          store={item}
          userPosition={userPosition}
          onPress={() => onPress?.(item)}
        />
      )}
      keyboardShouldPersistTaps="always"
    />
  );
}
