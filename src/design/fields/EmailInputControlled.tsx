/*
 * Presets the form's text field for typing an email address; the fixed props follow the spread, so
 * they win over whatever a caller passes.
 */
import type { ComponentProps } from 'react';
import { NovariInputV2Controlled } from './NovariInputV2Controlled';

type Props = Pick<ComponentProps<typeof NovariInputV2Controlled>, 'placeholder' | 'disabled' | 'inputContainerStyle'>;

/** The field "email" of the surrounding form. */
export const EmailInputControlled = (props: Props) => (
  <NovariInputV2Controlled
    {...props}
    name="email"
    label="Email"
    inputMode="email"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
  />
);
