import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useReactiveProfile } from '../useReactiveProfile';

/**
 * Answers arrive from other devices while a question is open, on a new device all of them. A question that nobody has
 * touched by then begins anew with them.
 */
export function UpToDate({ children }: { children: ReactNode }) {
  const stored = JSON.stringify(useReactiveProfile());
  const [touched, setTouched] = useState<string>();
  const version = touched ?? stored;
  const hold = () => setTouched(version);
  return (
    <View
      key={version}
      onFocus={hold}
      onStartShouldSetResponderCapture={() => {
        hold();
        return false; // the touch is for the question
      }}
      style={fill}
    >
      {children}
    </View>
  );
}

const fill = { flex: 1 };
