import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from "react";
import { type BaseLocationHook, Route, type RouteProps, Router as Routes } from "wouter";
import { root } from "./current";
import type { History } from "./History";
import { Managers } from "./Managers";

const hooks = new WeakMap<History, BaseLocationHook>();

/**
 * Hands the router our history. What it watches is the entry, not the path: a navigation to the path
 * already shown must redraw the page too.
 */
function hookOf(history: History): BaseLocationHook {
  const known = hooks.get(history);
  if (known) return known;
  const navigate = (path: string, options?: { replace?: boolean; state?: unknown }) =>
    options?.replace ? history.replace(path, options.state) : history.push(path, options?.state);
  const hook: BaseLocationHook = () => [
    useSyncExternalStore(history.subscribe, () => history.entry).path,
    navigate,
  ];
  hooks.set(history, hook);
  return hook;
}

export function Router({ history, children }: { history: History; children: ReactNode }) {
  return <Routes hook={hookOf(history)}>{children}</Routes>;
}

/**
 * A route of the app. Its content is a function, so that every move and every popup redraws the page,
 * and drawing it keeps the navigation manager's `route` equal to what is on screen.
 */
export function ContentViewRoute({ children, ...route }: { path: string; children: () => ReactNode }) {
  const navigation = root.current?.resolve(Managers.NAVIGATION_MANAGER);
  if (navigation && navigation.route !== navigation.history.entry.path) {
    navigation.route = navigation.history.entry.path;
  }
  return <Route {...(route as RouteProps)}>{() => children()}</Route>;
}

/** Replaces the page now shown by another, under the language current at that moment. */
export function Redirect({ to }: { to: (language: string) => string }) {
  const [, drawAgain] = useState(false);
  useLayoutEffect(() => {
    const navigation = root.current.resolve(Managers.NAVIGATION_MANAGER);
    const { history } = navigation;
    const { language } = root.current.resolve(Managers.LANGUAGE_MANAGER);
    const path = to(language);
    // A module without its entry page leads back here: it stays empty, where it would redirect for ever.
    if (path === history.entry.path) return;
    history.replace(path, history.entry.state);
    // Routes listen to the history from their first paint on. Drawing again lets them begin at once: no empty
    // page is painted.
    queueMicrotask(() => navigation.route !== path && drawAgain(true));
  });
  return null;
}
