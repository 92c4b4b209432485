import { showAlert } from "device/alert";
import { cloneElement, isValidElement, type ReactNode, useSyncExternalStore } from "react";
import { Boundary, failureText } from "./Boundary";
import { root } from "./current";
import { Managers } from "./Managers";

/** The popup now shown. It is redrawn whenever the page is, since a change of language is a navigation. */
export function PopUpContent({ popUp }: { popUp: ReactNode }) {
  const { history } = root.current.resolve(Managers.NAVIGATION_MANAGER);
  useSyncExternalStore(history.subscribe, () => history.entry);
  return <Boundary onFailure={giveUp}>{copyOf(popUp)}</Boundary>;
}

function giveUp() {
  root.current.resolve(Managers.POPUP_MANAGER).closePopUp();
  showAlert(undefined, failureText());
}

/** The same elements again would leave the frame, and the content inside it, as they were. */
function copyOf(node: ReactNode): ReactNode {
  if (!isValidElement<{ children?: ReactNode }>(node)) return node;
  const { children = [] } = node.props;
  return cloneElement(node, undefined, ...(Array.isArray(children) ? children : [children]).map(copyOf));
}
