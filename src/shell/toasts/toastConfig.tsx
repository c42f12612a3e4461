import { useEffect } from 'react';
import type { TextProps, TextStyle } from 'react-native';
import {
  type BaseToastProps,
  ErrorToast,
  InfoToast,
  SuccessToast,
  type ToastConfigParams,
} from 'react-native-toast-message';
import { queryClient } from '@/core/queryCache/queryClient';
import { FontIndex } from '@/design/text/FontIndex';
import { lightTheme } from '@/design/theme/lightTheme';

type Extras = {
  text1NumberOfLines?: number;
  text2NumberOfLines?: number;
  /** Of the "base" toast only */
  backgroundColor?: string;
  color?: string;
};

const { brand, error } = lightTheme.colors;
const firstLine: TextStyle = { fontFamily: FontIndex.DMSans.Bold_700, fontWeight: '700', fontSize: 14 };
const secondLine: TextStyle = { fontFamily: FontIndex.DMSans.Regular_400, fontWeight: '400', fontSize: 14 };
// the kit's toasts are wider than a small phone
const tall = { height: 'auto', minHeight: 60, paddingVertical: 10, maxWidth: '95%' } as const;

/** The host's `onPress` for toasts that come without one. */
export const noPress = () => {};
/** A toast lies over a page's header for seconds: unless it has something to press, a press is meant for what is below. */
const getPlace = ({ onPress }: ToastConfigParams<Extras>) =>
  ({ ...tall, pointerEvents: onPress === noPress ? 'none' : 'auto' }) as const;

/** As many lines as the text needs, unless the caller sets a limit. */
const lines = (count: number | undefined): TextProps => ({ numberOfLines: count || undefined });

function toProps({ props, text1Style, text2Style, ...toast }: ToastConfigParams<Extras>): BaseToastProps {
  return {
    ...toast,
    text1Style: [firstLine, text1Style],
    text2Style: [secondLine, text2Style],
    text1Props: lines(props?.text1NumberOfLines),
    text2Props: lines(props?.text2NumberOfLines),
    // the host keeps an empty toast outside the screen, where nobody should come by keyboard or screen reader
    touchableContainerProps: toast.isVisible ? { role: 'alert' } : { focusable: false, 'aria-hidden': true },
  };
}

/** Tells of the last attempt: the next one, which is whatever runs as a mutation, takes it away. */
function Failure(toast: ToastConfigParams<Extras>) {
  const { isVisible, hide } = toast;
  useEffect(() => {
    if (!isVisible) return;
    return queryClient.getMutationCache().subscribe(({ type }) => {
      if (type === 'added') hide();
    });
  }, [isVisible, hide]);
  return <ErrorToast {...toProps(toast)} style={[getPlace(toast), { borderLeftColor: error[700] }]} />;
}

/** How each kind of toast looks; `Toast.show({ type, text1, text2 })` shows one from anywhere. */
export const toastConfig = {
  success: (toast: ToastConfigParams<Extras>) => (
    <SuccessToast {...toProps(toast)} style={[getPlace(toast), { borderLeftColor: brand.boldPurple }]} />
  ),
  error: (toast: ToastConfigParams<Extras>) => <Failure {...toast} />,
  info: (toast: ToastConfigParams<Extras>) => <InfoToast {...toProps(toast)} style={getPlace(toast)} />,
  base: (toast: ToastConfigParams<Extras>) => {
    const { backgroundColor = brand.boldPurple, color = brand.white } = toast.props ?? {};
    const props = toProps(toast);
    return (
      <InfoToast
        {...props}
        style={[getPlace(toast), { backgroundColor, borderLeftWidth: 0 }]}
        text1Style={[props.text1Style, { color }]}
        text2Style={[props.text2Style, { color }]}
      />
    );
  },
};
