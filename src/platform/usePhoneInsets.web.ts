import { useSyncExternalStore } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import { UnistylesRuntime } from 'react-native-unistyles';
import { wideWindow } from './phoneFrame.web';

const none = { top: 0, right: 0, bottom: 0, left: 0 };
/** The phone in a wide window has a status bar: buttons would touch its round upper edge. */
const phone = { ...none, top: 24 };
const getInsets = (): EdgeInsets => (wideWindow?.matches ? phone : none);

// a browser's form of the styling kit knows no insets
Object.defineProperty(UnistylesRuntime, 'insets', { get: () => ({ ...getInsets(), ime: 0 }) });

function subscribe(onChange: () => void): () => void {
  wideWindow?.addEventListener('change', onChange);
  return () => wideWindow?.removeEventListener('change', onChange);
}

export const usePhoneInsets = (): EdgeInsets => useSyncExternalStore(subscribe, getInsets);
