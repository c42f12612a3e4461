import { hashKey } from '@tanstack/react-query';
import { type ReactNode, useContext, useState } from 'react';
import { View } from 'react-native';
import { QuestionTitleContext } from '../questions/parts/QuestionTitleContext';
import { useReactiveProfile } from '../useReactiveProfile';

/**
 * Answers arrive from other devices while a question is open, on a new device all of them. A question that nobody has
 * touched by then begins anew with them.
 */
export function UpToDate({ children }: { children: ReactNode }) {
  const stored = hashKey([useReactiveProfile()]); // whatever order the answers are in
  const [touched, setTouched] = useState<string>();
  const version = touched ?? stored;
  const title = useContext(QuestionTitleContext);
  const hold = () => setTouched(version);
  return (
    <View
      key={version}
      // the title gets the focus by itself
      onFocus={({ target }) => target !== title?.current && hold()}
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
