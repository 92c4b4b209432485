/*
 * Checks on which routes the tab bar shows, before and after init, by navigating to each path and
 * asking the helper.
 */
import { Application, Managers } from "framework";
import { TabbarHelper } from "./TabbarHelper";

test("the tab bar hides on the pages that run a flow of their own", () => {
  const navigation = new Application({}).resolve(Managers.NAVIGATION_MANAGER);
  const isSetOn = (path: string) => {
    navigation.navigate(path);
    return TabbarHelper.isSet();
  };
  const warn = jest.spyOn(console, "warn").mockImplementation();
  TabbarHelper.set("member/login");
  expect(warn).toHaveBeenCalledWith("Set need to be done after Startup");
  // The early `set` was dropped and there are no patterns yet, so the bar shows.
  expect(isSetOn("/settings/faq")).toBe(true);

  TabbarHelper.init();
  TabbarHelper.set("member/login");
  TabbarHelper.set("member", true);
  const pages = [
    "/home/main",
    "/settings/faq",
    "/onboarding/forgotpassword",
    "/payment/waitingorder",
    "/member/main",
    "/member/login",
  ];
  // "/member/login" matches both added patterns, and the hiding one wins.
  expect(pages.filter(isSetOn)).toEqual(["/home/main", "/payment/waitingorder", "/member/main"]);
});
