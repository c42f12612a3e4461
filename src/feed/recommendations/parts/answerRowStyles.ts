/*
 * A row with gaps of 16, whose `half` children share the width equally.
 */
import { plainStyle } from '@/design/theme/plainStyle';

export const answerRowStyles = {
  row: plainStyle({ flexDirection: 'row', alignItems: 'center', gap: 16 }),
  half: plainStyle({ flex: 1 }),
};
