import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const words = ['Schools', 'Majors', 'Careers'];
const PACE = 1300;
const LEAVING = 200;

/** What there is to look for, a word at a time. */
export function AnimatedSearchText() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCount((shown) => shown + 1), PACE);
    return () => clearInterval(timer);
  }, []);

  return (
    <View>
      <Animated.View
        key={count}
        entering={count > 0 ? FadeInDown.duration(LEAVING).delay(LEAVING) : undefined}
        exiting={FadeOutDown.duration(LEAVING)}
      >
        <NovariText type="body" size="md" weight="medium" color={lightTheme.colors.brand.darkPurple}>
          {words[count % words.length]}
        </NovariText>
      </Animated.View>
    </View>
  );
}
