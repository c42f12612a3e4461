import { View } from 'react-native';
import { lightTheme } from '@/design/theme/lightTheme';
import { haptics } from '@/platform/haptics';
import { StepSlider } from './StepSlider';

type Props = {
  /** Undefined: the thumb waits at the left end. */
  value: number | undefined;
  onValueChange: (value: number) => void;
  /** The slider goes from 0 to this value. */
  max: number;
  step?: number;
  'aria-label': string;
  /** The value in words, such as "50 miles". */
  valueText?: string;
};

const THUMB_SIZE = 24;
const { boldPurple } = lightTheme.colors.brand;
const tick = () => haptics.impact('light');

/** A plain slider for a number. It ticks once for each step. */
export function NovariSlider({ value, onValueChange, max, step = 1, ...names }: Props) {
  return (
    <StepSlider
      {...names}
      stepCount={max / step + 1}
      // a value from elsewhere may lie between two steps, or beyond the last
      value={value === undefined ? undefined : Math.min(Math.max(value, 0), max) / step}
      onValueChange={(position) => onValueChange(position * step)}
      thumbSize={THUMB_SIZE}
      trackHeight={6}
      fillColor={boldPurple}
      tick={tick}
    >
      <View style={thumb} />
    </StepSlider>
  );
}

const thumb = { width: THUMB_SIZE, height: THUMB_SIZE, borderRadius: THUMB_SIZE / 2, backgroundColor: boldPurple };
