import type { ComponentProps } from 'react';
import { Switch as PlatformSwitch } from 'react-native';

/** The platform's switch, able to take styles computed from the theme. */
export function Switch(props: ComponentProps<typeof PlatformSwitch>) {
  // a browser asks separately for the knob's colour while the switch is on; a phone doesn't know the property
  const browserColors = { activeThumbColor: props.thumbColor };
  return <PlatformSwitch {...browserColors} {...props} />;
}
