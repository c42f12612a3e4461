import { View } from 'react-native';

type Props = { my?: number; mx?: number; mt?: number; mb?: number; ml?: number; mr?: number };

/** Empty room between two neighbours. One side's margin wins over its axis'. */
export function Space({ my, mx, mt = my, mb = my, ml = mx, mr = mx }: Props) {
  return <View style={{ marginTop: mt, marginBottom: mb, marginLeft: ml, marginRight: mr }} />;
}
