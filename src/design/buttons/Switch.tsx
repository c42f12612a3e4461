import type { ComponentProps } from 'react';
import { Switch as PlatformSwitch } from 'react-native';

/** The platform's switch, able to take styles computed from the theme. */
export function Switch(props: ComponentProps<typeof PlatformSwitch>) {
  return <PlatformSwitch {...props} />;
}
