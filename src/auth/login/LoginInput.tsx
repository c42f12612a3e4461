/*
 * Shows a phone field and an e-mail field in one place and lets two tabs choose between them. The
 * chosen method belongs to the parent: a tab press focuses the other field, then reports the
 * method, and the new prop moves the underline and crosses the fields over. Both fields stay
 * mounted, so each can take the focus while still hidden and keeps its own state.
 */
import { useRef } from 'react';
import { Pressable, type TextInputInstance, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { CodeTarget } from '../session/useOtpAuth';
import { PhoneLoginInput } from './PhoneLoginInput';

type Method = CodeTarget['method'];
type Props = {
  selectedMethod: Method;
  onMethodChange: (method: Method) => void;
  /** The keyboard's own key to go on. */
  onSubmit?: () => void;
};

/**
 * The order here is the order of the tabs on the screen. A further method also needs a ref, a
 * branch in choose and a Field of its own.
 */
const tabs: { method: Method; title: string }[] = [
  { method: 'phone', title: 'Phone Number' },
  { method: 'email', title: 'Email' },
];
const { brand, neutrals } = lightTheme.colors;

/** Phone number or e-mail address: two tabs over two fields that share one place. */
export function LoginInput({ selectedMethod, onMethodChange, onSubmit }: Props) {
  // Each field has its own ref, since choose must reach the one that is not shown yet.
  const phone = useRef<TextInputInstance>(null);
  const email = useRef<TextInputInstance>(null);
  // Drops the event, so the parent's callback gets no arguments. With submitBehavior "submit" the
  // field keeps its focus, and closing the keyboard is left to whoever handles the call.
  const onSubmitEditing = () => onSubmit?.();

  const choose = (method: Method) => {
    // before the tab has taken the focus for good: the keyboard stays open
    (method === 'phone' ? phone : email).current?.focus();
    onMethodChange(method);
  };

  return (
    <View style={styles.input}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ method, title }) => {
          // The selected tab is also disabled, so choose runs only for a real change of method.
          const isSelected = method === selectedMethod;
          return (
            <Pressable
              key={method}
              role="tab"
              aria-selected={isSelected}
              disabled={isSelected}
              onPress={() => choose(method)}
              style={styles.tab}
            >
              {({ pressed }) => (
                <Animated.View
                  style={cssTransition('transform', { transform: [{ scale: pressed ? 0.95 : 1 }] }, { duration: 150 })}
                >
                  <Animated.View
                    style={[
                      underline,
                      cssTransition(
                        'borderBottomColor',
                        { borderBottomColor: isSelected ? brand.darkPurple : brand.lightBlue },
                        { duration: 300 },
                      ),
                    ]}
                  >
                    <NovariAnimatedText
                      type="body"
                      size="md"
                      weight="medium"
                      style={cssTransition(
                        'color',
                        { color: isSelected ? brand.darkPurple : neutrals[500] },
                        { duration: 300 },
                      )}
                    >
                      {title}
                    </NovariAnimatedText>
                  </Animated.View>
                </Animated.View>
              )}
            </Pressable>
          );
        })}
      </View>
      <View style={styles.fields}>
        <Field isShown={selectedMethod === 'phone'}>
          <PhoneLoginInput
            ref={phone}
            name="phone"
            tabIndex={selectedMethod === 'phone' ? 0 : -1}
            submitBehavior="submit"
            onSubmitEditing={onSubmitEditing}
          />
        </Field>
        <Field isShown={selectedMethod === 'email'}>
          <NovariInputV2Controlled
            ref={email}
            name="email"
            aria-label="Email"
            placeholder="you@example.com"
            keyboardType="email-address"
            autoComplete="email"
            autoCorrect={false}
            autoCapitalize="none"
            tabIndex={selectedMethod === 'email' ? 0 : -1}
            submitBehavior="submit"
            onSubmitEditing={onSubmitEditing}
          />
        </Field>
      </View>
    </View>
  );
}

/**
 * Hiding by opacity alone would leave the field within reach, so touches and screen readers are
 * shut out too. The tab key is handled by the tabIndex that the parent gives each input.
 */
function Field({ isShown, children }: { isShown: boolean; children: React.ReactNode }) {
  // A hidden field waits 50 to the right and slides in from there as it fades in.
  const look = { opacity: isShown ? 1 : 0, transform: [{ translateX: isShown ? 0 : 50 }] };
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        field,
        { pointerEvents: isShown ? 'auto' : 'none' },
        cssTransition(['opacity', 'transform'], look, { duration: 300 }),
      ]}
    >
      {children}
    </Animated.View>
  );
}

const underline = { alignItems: 'center', paddingVertical: lightTheme.spacing.xs, borderBottomWidth: 1 } as const;
/**
 * Lays both fields over each other. Absolute children give their parent no height, which is why
 * the fields style sets one itself.
 */
const field = { position: 'absolute', left: 0, right: 0 } as const;
/**
 * The height follows the system's letter size: a fontScale of 1.5 gives 65 + 40 * 0.5 = 85, while
 * 0.8 stays at 65 because the difference is held at zero.
 */
const styles = StyleSheet.create(({ spacing }, { fontScale }) => ({
  input: { width: '100%', gap: spacing.sm },
  tabs: { flexDirection: 'row', gap: spacing.xs },
  tab: { flex: 1 },
  fields: {
    // large letters need more: otherwise the button covers what is wrong with a field
    height: 65 + 40 * Math.max(0, fontScale - 1),
    // otherwise a browser scrolls the sheet sideways when the field that waits at the right gets the focus
    _web: { overflowX: 'clip' },
  },
}));
