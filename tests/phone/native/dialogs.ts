/*
 * Keeps the app's question as an object on the shared system until a button or the Back key
 * answers it, then tells the app through its callback.
 */
import type { System } from './System';

const constants = {
  buttonClicked: 'buttonClicked',
  dismissed: 'dismissed',
  buttonPositive: -1,
  buttonNegative: -2,
  buttonNeutral: -3,
};
type Texts = Record<'title' | 'message' | 'buttonPositive' | 'buttonNegative' | 'buttonNeutral', string | undefined>;
type Options = Texts & { cancelable: boolean };

/** Android's own question over the app. It waits for the walk's answer. */
export const dialogModule = (system: System): object => ({
  getConstants: () => constants,
  showAlert(options: Options, _onError: unknown, onAction: (action: string, button?: number) => void) {
    // A button without a label is left out, both from the text and from what can be pressed.
    const buttons = (['buttonPositive', 'buttonNegative', 'buttonNeutral'] as const).filter((kind) => options[kind]);
    system.dialog = {
      text: [options.title, options.message, ...buttons.map((kind) => options[kind])].join('\n'),
      press(name) {
        const chosen = buttons.find((kind) => options[kind] === name);
        if (!chosen) return false;
        // Cleared before the app hears of it, since its callback may ask the next question at
        // once.
        system.dialog = undefined;
        onAction(constants.buttonClicked, constants[chosen]);
        return true;
      },
      goBack() {
        // A question that can't be cancelled stays open, and the app hears nothing.
        if (!options.cancelable) return;
        system.dialog = undefined;
        onAction(constants.dismissed);
      },
    };
  },
});
