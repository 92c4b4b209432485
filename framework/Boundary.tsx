import { Component, type ReactNode } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { root } from "./current";
import { Managers } from "./Managers";
import { forgetServerCopies } from "./serverCopies";
import { translate } from "./translate";

interface BoundaryProps {
  /** Stands in the content's place, from its failure until the next navigation. */
  fallback?: ReactNode;
  onFailure?: () => void;
  children: ReactNode;
}

interface BoundaryState {
  hasFailed: boolean;
}

/** A net under what is drawn: without one, a view that throws ends the app. React logs the error. */
export class Boundary extends Component<BoundaryProps, BoundaryState> {
  state: BoundaryState = { hasFailed: false };
  private failedAt?: object;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidUpdate(_props: BoundaryProps, before: BoundaryState) {
    const hasMovedOn = before.hasFailed && this.failedAt !== navigation().history.entry;
    if (this.state.hasFailed && hasMovedOn) this.setState({ hasFailed: false });
  }

  componentDidCatch() {
    this.failedAt = navigation().history.entry;
    forgetServerCopies();
    this.props.onFailure?.();
  }

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}

/** Round the module that a root shell shows, so that the tabs beside it stay. */
export const PageBoundary = ({ children }: { children: ReactNode }) => (
  <Boundary fallback={<FailedPage />}>{children}</Boundary>
);

/** Has a way back of its own: the tabs may be hidden, and an iPhone has no button for it. */
function FailedPage() {
  return (
    <View style={styles.page}>
      <Text role="alert" style={styles.message}>
        {failureText()}
      </Text>
      <Pressable role="button" style={styles.button} onPress={() => navigation().navigateToPrevious()}>
        <Text style={styles.buttonText}>{translate("back")}</Text>
      </Pressable>
    </View>
  );
}

export const failureText = () => translate("generic.error");

const navigation = () => root.current.resolve(Managers.NAVIGATION_MANAGER);

const INK = "#2b2620";

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 24,
    padding: 32,
    backgroundColor: "white",
  },
  message: { color: INK, fontSize: 17, lineHeight: 24, textAlign: "center" },
  button: {
    minHeight: 48,
    justifyContent: "center",
    paddingHorizontal: 40,
    borderRadius: 24,
    backgroundColor: INK,
  },
  buttonText: { color: "white", fontSize: 16, fontWeight: "600" },
});
