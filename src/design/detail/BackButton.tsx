import { useRouter } from 'expo-router';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { IconIndex } from '@/design/assets/IconIndex';

type Props = {
  style?: StyleProp<ViewStyle>;
  color?: string;
  /** In place of going back. */
  customAction?: () => void;
};

/** The back arrow of detail pages. On the first page of a stack it does nothing. */
export function BackButton({ style, color = '#919399', customAction }: Props) {
  const router = useRouter();
  const goBack = () => {
    if (router.canGoBack()) router.back();
  };

  return (
    <TouchableOpacity
      role="button"
      aria-label="Go back"
      hitSlop={12}
      onPress={() => (customAction ?? goBack)()}
      style={style}
    >
      <IconIndex.ArrowLeft color={color} />
    </TouchableOpacity>
  );
}
