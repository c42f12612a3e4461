/*
 * Asks the student in a dialog that is built anew for each question and removed after it. Both
 * exports go through ask, which resolves with the value the dialog was closed with. Only "yes"
 * counts as agreement, so Escape, going back, a click beside the dialog and the cancel button all
 * give false.
 */
import { holdBack } from './browserBack.web';
import { addDialogStyles, isBesideDialog } from './browserDialog.web';
import type { Alert, Confirm } from './confirm.types';

type Choice = { text: string; value: string; kind?: 'main' | 'destructive' };

/** The browser's own dialog element keeps the focus inside, closes with Escape and lies above everything. */
function ask(title: string, message: string | undefined, choices: Choice[]): Promise<string> {
  addDialogStyles();
  const dialog = document.createElement('dialog');
  dialog.className = 'novari-dialog';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const heading = document.createElement('h2');
  // Set as text, so markup in a title or message is shown as it is written and not interpreted.
  heading.textContent = title;
  dialog.append(heading);
  if (message) {
    const text = document.createElement('p');
    text.textContent = message;
    dialog.append(text);
  }

  const buttons = document.createElement('footer');
  for (const { text, value, kind } of choices) {
    const button = document.createElement('button');
    button.type = 'button';
    button.textContent = text;
    // A destructive button carries both marks, a main one only the first, and one without a kind
    // neither.
    if (kind) button.dataset.main = '';
    if (kind === 'destructive') button.dataset.destructive = '';
    button.addEventListener('click', () => dialog.close(value));
    buttons.append(button);
  }
  dialog.append(buttons);

  return new Promise((resolve) => {
    const releaseBack = holdBack({ goBack: () => dialog.close(''), isInFront: () => true });
    // Every way of closing ends in this event, so the hold on the back button, the element and the
    // promise are dealt with here and nowhere else.
    dialog.addEventListener('close', () => {
      releaseBack();
      dialog.remove();
      resolve(dialog.returnValue);
    });
    dialog.addEventListener('click', (event) => {
      if (isBesideDialog(dialog, event)) dialog.close('');
    });
    // The order matters: showModal throws for a dialog that isn't in the document yet.
    document.body.append(dialog);
    dialog.showModal();
  });
}

export const confirm: Confirm = async ({ title, message, confirmText = 'OK', cancelText = 'Cancel', destructive }) =>
  (await ask(title, message, [
    { text: cancelText, value: 'no' },
    { text: confirmText, value: 'yes', kind: destructive ? 'destructive' : 'main' },
  ])) === 'yes';

export const alert: Alert = async ({ title, message, buttonText = 'OK' }) =>
  (await ask(title, message, [{ text: buttonText, value: 'yes', kind: 'main' }])) === 'yes';
