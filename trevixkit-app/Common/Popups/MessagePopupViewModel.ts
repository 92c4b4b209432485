import { PlainViewModel } from "../Helpers/PlainViewModel";

interface ClosingProps {
  closePopup?: () => void;
  onClick?: () => void;
}

/** For popups whose main button closes them before its owner acts. */
export class MessagePopupViewModel<Props extends ClosingProps = ClosingProps> extends PlainViewModel<Props> {
  onClick = () => {
    this.props().closePopup?.();
    this.props().onClick?.();
  };
}
