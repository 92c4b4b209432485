/*
 * Shows a button that opens a file picker in the web branch, and a plain notice elsewhere. A press
 * goes through the web view's model, which waits for the picker and hands the picked file to the
 * action prop. None of these classes keeps the file or looks inside it; that is left to whoever
 * passes the action.
 */
import { pickFile } from "device/files";
import { ContentView, ContentViewModel, ContentViewStyle, isWebBranch } from "framework";
import { Text } from "react-native";
import { ButtonView } from "../../ButtonView";

interface FileUploadProps {
  buttonColor: string;
  textColor: string;
  /** Endings of file names, with commas between them. */
  accepted: string;
  action: (file: File) => void;
}

/** Lets the user pick a file, where there is a browser to pick it with. */
export class FileUploadButton extends ContentView<FileUploadProps> {
  constructor(props: FileUploadProps) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    // Only the web view needs the props; the notice takes none, so colours and action have no
    // effect outside the web branch.
    return isWebBranch ? <FileUploadWebView {...this.props} /> : <FileUploadMobileView />;
  }
}

class FileUploadMobileView extends ContentView {
  constructor(props: object) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    return <Text>This component doesn't work on mobile.</Text>;
  }
}

class FileUploadWebView extends ContentView<FileUploadProps, object, FileUploadWebViewModel> {
  constructor(props: FileUploadProps) {
    super(props);
    this.bind(new FileUploadWebViewModel(this), new FileUploadWebViewStyle(this));
  }

  render() {
    const { buttonColor, textColor } = this.props;
    return (
      <ButtonView
        animation="None"
        borders="Rectangle"
        backgroundColor={buttonColor}
        textColor={textColor}
        isLoading={false}
        handleClick={() => this.binding.handleClick()}
      >
        {" import "}
      </ButtonView>
    );
  }
}

class FileUploadWebViewModel extends ContentViewModel<FileUploadProps> {
  /**
   * Without a picked file the press ends here and the action is not called. The action is looked
   * up after the wait, in handleFileChanged, not when the button is pressed.
   */
  async handleClick() {
    const file = await pickFile(this.props().accepted);
    if (file) this.handleFileChanged(file);
  }

  handleFileChanged(file: File) {
    this.props().action(file);
  }
}

class FileUploadWebViewStyle extends ContentViewStyle {}
