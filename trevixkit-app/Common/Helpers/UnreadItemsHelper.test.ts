/*
 * Follows one list through storage: reading before init, reading twice, and loading again with a
 * new item.
 */
import { Application } from "framework";
import { UnreadItemsHelper } from "./UnreadItemsHelper";

test("an item stays read when the list is loaded again", async () => {
  new Application({});
  const warn = jest.spyOn(console, "warn").mockImplementation();
  // No list exists for this key yet, so this warns and stores nothing.
  await UnreadItemsHelper.readItems(2, "letters");
  expect(UnreadItemsHelper.countUnreadedItems("letters")).toBe(0);
  expect(warn).toHaveBeenCalledWith("Helper not intialized for key letters");

  await UnreadItemsHelper.init([1, 2], "letters");
  await UnreadItemsHelper.readItems(2, "letters");
  await UnreadItemsHelper.readItems(2, "letters");
  await UnreadItemsHelper.init([1, 2, 3], "letters");
  // Of 1, 2 and 3, only 2 is stored as read.
  expect(UnreadItemsHelper.countUnreadedItems("letters")).toBe(2);
  expect(UnreadItemsHelper.isUnreaded(2, "letters")).toBe(false);
});
