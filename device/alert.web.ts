/*
 * Shows the app's alerts in the browser as modal dialogs, one at a time. A call joins a queue and
 * is drawn at once if nothing is on screen; otherwise it waits until the alerts before it have
 * closed. While one is shown it covers the app, so that back presses come to it. Closing removes
 * the dialog and the cover, draws the next alert and only then runs the caller's callback.
 */
import type * as phone from "./alert";
import type { AlertButton, AlertOptions } from "./alert";
// The covering of the app exists in the browser only.
import { coverApp } from "./backButton/index.web";

interface WaitingAlert {
  title?: string;
  message?: string;
  buttons: AlertButton[];
  options?: AlertOptions;
}

const LOOK = `
.alert {
  box-sizing: border-box; width: min(360px, calc(100vw - 32px)); max-height: calc(100dvh - 48px);
  margin: auto auto max(24px, env(safe-area-inset-bottom)); padding: 24px 20px 20px; overflow: auto;
  border: 0; border-radius: 20px; outline: 0; color-scheme: light; color: #2b2620; background: #fff;
  box-shadow: 0 12px 40px rgb(0 0 0 / 30%); font: 16px/1.45 system-ui, sans-serif; text-align: center;
}
.alert::backdrop { background: rgb(0 0 0 / 45%); }
.alert h2 { margin: 0 0 8px; font-size: 19px; line-height: 1.3; overflow-wrap: anywhere; }
.alert p { margin: 0; white-space: pre-line; overflow-wrap: anywhere; }
.alert div { display: flex; flex-wrap: wrap; gap: 10px; margin-top: 22px; }
.alert button {
  flex: 1 1 130px; min-height: 48px; padding: 10px 14px; border: 0; border-radius: 12px; cursor: pointer;
  font: 600 16px/1.3 system-ui, sans-serif; color: #fff; background: #2b2620;
}
.alert button.cancel, .alert button.default:not(:last-child) { color: #2b2620; background: #efebe3; }
.alert button.destructive { color: #fff; background: #b3261e; }
.alert button:focus-visible { outline: 3px solid #b88c09; outline-offset: 2px; }
@media (min-width: 600px) { .alert { margin: auto; } }
`;

const style = document.createElement("style");
style.textContent = LOOK;
document.head.append(style);

const waiting: WaitingAlert[] = [];
let isOneShown = false;

export const showAlert: typeof phone.showAlert = (title, message, buttons, options) => {
  // A missing or empty list becomes one button without text, which is labelled "OK" and just
  // closes.
  waiting.push({ title, message, buttons: buttons?.length ? buttons : [{}], options });
  if (!isOneShown) showNext();
};

function showNext(): void {
  const alert = waiting.shift();
  // Falls back to false once the queue is empty, so the next call draws at once.
  isOneShown = alert !== undefined;
  if (alert) draw(alert);
}

function draw({ title, message, buttons, options }: WaitingAlert): void {
  const dialog = document.createElement("dialog");

  function close(button?: AlertButton): void {
    dialog.close?.();
    dialog.remove();
    // The cover goes before the next alert is drawn, since drawing sets a new one that this call
    // would take away.
    coverApp(undefined);
    showNext();
    // Runs last, so an alert raised in the callback queues behind those already waiting. A button
    // runs its own handler only; onDismiss is for closing without one.
    (button ? button.onPress : options?.onDismiss)?.();
  }

  function add(tag: string, text: string | undefined, role: string): void {
    if (!text) return;
    const element = document.createElement(tag);
    // Fixed ids are enough, because the old dialog leaves the page before the next is drawn.
    element.id = `alert-${tag}`;
    element.textContent = text;
    dialog.append(element);
    dialog.setAttribute(role, element.id);
  }

  dialog.className = "alert";
  dialog.setAttribute("role", "alertdialog");
  // Lets the dialog itself take the focus from code without becoming a Tab stop.
  dialog.tabIndex = -1;
  add("h2", title, "aria-labelledby");
  // Without a title the message names the dialog.
  add("p", message, title ? "aria-describedby" : "aria-labelledby");

  const row = document.createElement("div");
  for (const button of buttons) {
    const element = document.createElement("button");
    element.type = "button";
    element.className = button.style ?? "default";
    element.textContent = button.text || "OK";
    element.addEventListener("click", () => close(button));
    row.append(element);
  }
  dialog.append(row);
  // It must be in the document first, or showModal throws.
  document.body.append(dialog);

  // The Escape key comes through the back button, which knows whether the alert may be closed by it.
  dialog.addEventListener("cancel", (event) => event.preventDefault());
  // An alert that is not cancelable still covers the app, and its back press does nothing.
  coverApp(() => {
    if (options?.cancelable) close();
  });
  if (typeof dialog.showModal === "function") dialog.showModal();
  else dialog.open = true; // browsers before 2022
  // Not its first button, which the key press that raised the alert would press.
  dialog.focus();
}
