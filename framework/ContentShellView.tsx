import { cloneElement, type ReactElement, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { Switch } from "wouter";
import { ContentView, type ScreenProps } from "./ContentView";
import { ContentViewModel } from "./ContentViewModel";
import { ContentViewStyle } from "./ContentViewStyle";
import { root } from "./current";
import { Managers } from "./Managers";
import { ContentViewRoute, Redirect } from "./Router";

/**
 * A module of the app. Its view model registers the module's pages, which become the routes
 * "/language/module/page"; the bare module path leads to the entry page.
 */
export class ContentShellView<
  Props = object,
  State = object,
  ViewModel extends ContentShellViewModel<Props, State> = ContentShellViewModel<Props, State>,
  Style extends ContentViewStyle = ContentViewStyle,
> extends ContentView<Props, State, ViewModel, Style> {
  getSwitch(): ReactNode {
    if (!this._binding) {
      return (
        <View style={styles.empty}>
          <Text>No switch</Text>
        </View>
      );
    }
    const routes = this._binding.getSwitch();
    // The page of a user whose session the platform has ended is built anew, for a guest.
    const key = root.current.resolve(Managers.AUTH_MANAGER).endedSession;
    // A copy at each drawing: the same element again would leave the page as it was.
    return routes && cloneElement(routes, { key });
  }

  render(): ReactNode {
    return <View style={styles.full}>{this.getSwitch()}</View>;
  }
}

export class ContentShellViewStyle<View = unknown> extends ContentViewStyle<View> {}

export class ContentShellViewModel<
  Props = object,
  State = object,
  Style extends ContentViewStyle = ContentViewStyle,
> extends ContentViewModel<Props, State, Style> {
  basePath = "/:language/";
  dictionnaryJSX = new Map<string, ReactElement<ScreenProps>>();
  moduleName?: string;
  moduleId?: number;
  entryPoint?: string;
  routes?: ReactElement;

  /** The id under which the module is registered; every shell answers its own. */
  getModuleId(): number | undefined {
    return undefined;
  }

  getSwitch() {
    return this.routes;
  }

  initialisation() {
    this.routes = this.constructSwitch();
  }

  registerEntryPoint(page: string) {
    this.entryPoint = page;
  }

  register(element: ReactElement, page: string) {
    // The routes are made once: such a page would be built and never found.
    if (__DEV__ && this.routes) throw new Error(`Register "${page}" before initialisation() is called.`);
    const id = this.getModuleId();
    if (id === undefined) {
      console.warn("You need to implement getModuleId");
      return;
    }
    const name = root.current.resolve(Managers.MODULE_MANAGER).resolveModuleById(id);
    if (!name) {
      console.warn("The module is not registred : ", id);
      return;
    }
    this.moduleName = name;
    this.moduleId = id;
    this.dictionnaryJSX.set(page, element as ReactElement<ScreenProps>);
  }

  constructSwitch() {
    return (
      <Switch>
        {[...this.dictionnaryJSX].map(([page, element]) => this.constructRoute(page, element))}
        <ContentViewRoute path={`${this.basePath}${this.moduleName}/*?`}>
          {() => <Redirect to={(language) => `/${language}/${this.moduleName}/${this.entryPoint}`} />}
        </ContentViewRoute>
      </Switch>
    );
  }

  constructRoute(page: string, element: ReactElement<ScreenProps>) {
    // The key makes two pages that share a class two pages, while the same page opened again is kept.
    return (
      <ContentViewRoute key={page} path={`${this.basePath}${this.moduleName}/${page}/*?`}>
        {() => cloneElement(element, { module: this.moduleName })}
      </ContentViewRoute>
    );
  }
}

const styles = StyleSheet.create({
  full: { width: "100%", height: "100%" },
  empty: { flex: 1, alignItems: "center", justifyContent: "center" },
});
