/*
 * Exercises navigation inside a module, to other modules, and to a named page of another module.
 * The two pages print the parameters they were opened with, so what a step carried can be read on
 * the screen. The walk page also starts a chain of two popups and a toast. Its views use the
 * framework's plain view model, whose methods they call through `binding`.
 */
import {
  ContentShellView,
  ContentShellViewModel,
  ContentShellViewStyle,
  ContentView,
  ContentViewModel,
  ContentViewStyle,
} from "framework";
import { StyleSheet, View } from "react-native";
import { ToastView, TranslationView } from "velmora-ui";
import { Modules } from "./modules";
import { Choice, Labelled, Page } from "./Page";

/** Two pages to walk between, with what a walk can carry: parameters, popups, messages. */
export class WalkShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new WalkShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class WalkShellViewModel extends ContentShellViewModel {
  constructor(view: WalkShell) {
    super(view);
    // The names given here are what navigate takes: the walk page opens "details" by that word.
    this.registerEntryPoint("main");
    this.register(<WalkView />, "main");
    this.register(<DetailsView />, "details");
    this.initialisation();
  }

  getModuleId() {
    return Modules.WALK;
  }
}

/**
 * The press count is ordinary React state of the view, so the plain ContentViewModel is enough and
 * needs no state type.
 */
class WalkView extends ContentView<object, { count: number }> {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    this.state = { count: 0 };
  }

  /**
   * The four kit names in the list have to match the pages registered in KitShell. Each also ends
   * a text key: "forms" is labelled by gallery.kit.forms and opens the page "forms".
   */
  render() {
    const { binding } = this;
    // Reads the count when pressed, not when drawn, so it adds to the current value.
    const count = () => this.setState({ count: this.state.count + 1 });
    return (
      <Page title="gallery.title">
        <Labelled text="gallery.parameters" value={JSON.stringify(binding.parameters())} />
        <Labelled text="gallery.count" value={this.state.count} />
        <Choice text="gallery.press" onPress={count} />
        <Choice
          text="gallery.details"
          onPress={() => binding.navigate("details", true, { animal: "otter" })}
        />
        <Choice text="gallery.widgets" onPress={() => binding.navigateToModule(Modules.WIDGETS)} />
        <Choice text="gallery.platform" onPress={() => binding.navigateToModule(Modules.PLATFORM)} />
        {["popups", "forms", "widgets", "device"].map((page) => (
          <Choice
            key={page}
            text={`gallery.kit.${page}`}
            onPress={() => binding.navigateToModulePage(Modules.KIT, page)}
          />
        ))}
        <Choice text="gallery.popup" onPress={() => binding.showPopUp(<PopUp next />)} />
        <Choice text="gallery.toast" onPress={() => this.toast()} />
      </Page>
    );
  }

  /**
   * Builds the whole toast as an element and hands that over, so its look is decided here. The
   * child of TranslationView is a text key, not the text itself.
   */
  private toast() {
    const message = (
      <ToastView type="success">
        <TranslationView style={styles.toast}>gallery.toast.text</TranslationView>
      </ToastView>
    );
    this.binding.showToast(message, undefined, 3000);
  }
}

class DetailsView extends ContentView {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  /**
   * Goes back in two ways: plainly, and with a step count of 1 and new parameters. The walk page
   * prints its parameters, so the second way can be told from the first by the fox.
   */
  render() {
    const { binding } = this;
    return (
      <Page title="gallery.otter">
        <Labelled text="gallery.parameters" value={JSON.stringify(binding.parameters())} />
        <Choice text="gallery.back" onPress={() => binding.navigateToPrevious()} />
        <Choice text="gallery.back.fox" onPress={() => binding.navigateToPrevious(1, { animal: "fox" })} />
      </Page>
    );
  }
}

/** A popup whose choice opens the next one. */
class PopUp extends ContentView<{ next?: boolean }> {
  constructor(props: { next?: boolean }) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  /**
   * With `next` the popup shows its first text and a button that leads on. Without it, the same
   * class shows the second text and just the closing button, so the chain ends after two.
   */
  render() {
    const { binding } = this;
    return (
      <View role="dialog" style={styles.popup}>
        <TranslationView style={styles.text}>
          {this.props.next ? "gallery.popup.text" : "gallery.popup.next"}
        </TranslationView>
        {this.props.next && (
          <Choice
            text="gallery.popup.next"
            onPress={() => {
              // Closing comes first. closePopUp does not say which popup it means, so called after
              // showPopUp it could hit the one just opened.
              binding.closePopUp();
              binding.showPopUp(<PopUp />);
            }}
          />
        )}
        <Choice text="gallery.close" onPress={() => binding.closePopUp()} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  popup: { marginTop: "auto", padding: 24, gap: 12, backgroundColor: "white", borderTopWidth: 1 },
  text: { fontSize: 18 },
  toast: { color: "white" },
});
