/*
 * Puts the UI kit's widgets on pages that show what the widgets report back. The first page holds
 * buttons and choice lists and leads on to the others: a slider with a list of tips, and the two
 * tables. Handlers write into the state of the view, and a labelled value beside the widget prints
 * it, so a widget that stays silent is easy to spot. The views share no state with one another.
 */
import {
  ContentShellView,
  ContentShellViewModel,
  ContentShellViewStyle,
  ContentView,
  ContentViewModel,
  ContentViewStyle,
} from "framework";
import {
  ButtonView,
  CheckBoxListView,
  RadioButtonListView,
  Slider,
  TranslationView,
  ULListView,
} from "velmora-ui";
import { Modules } from "./modules";
import { Choice, Labelled, Page } from "./Page";
import { EditorPage, TablePage } from "./TablePages";

/** The widgets of the UI kit in their variants. */
export class WidgetsShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new WidgetsShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class WidgetsShellViewModel extends ContentShellViewModel {
  constructor(view: WidgetsShell) {
    super(view);
    // "main" is where the module opens; the other names are the ones ButtonsView passes to
    // navigate.
    this.registerEntryPoint("main");
    this.register(<ButtonsView />, "main");
    this.register(<MoreView />, "more");
    this.register(<TablePage />, "table");
    this.register(<EditorPage />, "editor");
    this.initialisation();
  }

  getModuleId() {
    return Modules.WIDGETS;
  }
}

interface ButtonsState {
  /**
   * Counts the presses of all buttons that share the `press` handler, whatever their animation.
   */
  presses: number;
  /**
   * The ids as the checkbox list last reported them. Each report replaces the whole array, and no
   * choice prints as [].
   */
  checked: number[];
}

class ButtonsView extends ContentView<object, ButtonsState> {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    // Set after bind, in the constructor, so that the first render already finds both fields.
    this.state = { presses: 0, checked: [] };
  }

  /**
   * Four animations share three borders through index % 3: Bounce gets None, Opacity Little,
   * Button Rectangle, and the fourth, at 3 % 3 = 0, gets None again. The radio list is there to be
   * looked at: its choice is not kept.
   */
  render() {
    const { presses, checked } = this.state;
    // The busy button gets this handler too, so the count shows whether a press comes through
    // while isLoading is set.
    const press = () => this.setState({ presses: this.state.presses + 1 });
    // The lists take finished text, not keys, so the names are translated here. This happens at
    // each render, and the array is a new one each time.
    const animals = ["gallery.lion", "gallery.otter", "gallery.fox"].map((key) =>
      this.binding.translate(key),
    );
    return (
      <Page title="gallery.widgets">
        <Labelled text="gallery.count" value={presses} />
        {(["Bounce", "Opacity", "Button", "None"] as const).map((animation, index) => (
          <ButtonView
            key={animation}
            animation={animation}
            borders={(["None", "Little", "Rectangle"] as const)[index % 3]}
            isLoading={false}
            handleClick={press}
          >
            {animation}
          </ButtonView>
        ))}
        <ButtonView isLoading handleClick={press}>
          <TranslationView>gallery.busy</TranslationView>
        </ButtonView>
        <CheckBoxListView
          data={animals}
          isText
          OnClickedValue={(ids) => this.setState({ checked: ids })}
          color="#2f6b3c"
        />
        <Labelled text="gallery.chosen" value={JSON.stringify(checked)} />
        <RadioButtonListView data={animals} isText OnClickedValue={() => {}} />
        <Choice text="gallery.more" onPress={() => this.binding.navigate("more")} />
        <Choice text="gallery.table" onPress={() => this.binding.navigate("table")} />
        <Choice text="gallery.editor" onPress={() => this.binding.navigate("editor")} />
      </Page>
    );
  }
}

/**
 * `reset` works as a signal to the slider. The button raises it and the next release lowers it,
 * together with storing the value. If it stayed raised, a second press would set true over true
 * and the slider would see no change.
 */
class MoreView extends ContentView<object, { released: number; reset: boolean }> {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
    // The same 40 as the slider's defaultValue, so the printed value agrees with the slider before
    // it is first moved. Change both together.
    this.state = { released: 40, reset: false };
  }

  render() {
    const { released, reset } = this.state;
    // Three tips for the three titles "1", "2" and "3": the two arrays go to the list side by
    // side, so a fourth tip needs a fourth title.
    const tips = ["gallery.list.one", "gallery.list.two", "gallery.list.three"];
    return (
      <Page title="gallery.more">
        <Slider
          defaultValue={40}
          minimumValue={0}
          maximumValue={100}
          paddingLeft={20}
          paddingRight={20}
          suffixTitle=" €"
          thumbColorSlider="#2f6b3c"
          leftTrackbarColor="#2f6b3c"
          resetValue={reset}
          onRelease={(value) => this.setState({ released: value, reset: false })}
        />
        <Labelled text="gallery.chosen" value={released} />
        <Choice text="gallery.slider.reset" onPress={() => this.setState({ reset: true })} />
        <ULListView
          descriptionBeforeList={this.binding.translate("gallery.list.intro")}
          title={["1", "2", "3"]}
          description={tips.map((key) => this.binding.translate(key))}
        />
        <Choice text="gallery.back" onPress={() => this.binding.navigateToPrevious()} />
      </Page>
    );
  }
}
