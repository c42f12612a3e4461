/*
 * Draws the number boxes under the optional fields. SAT and ACT pass the text on as it is and
 * leave judging it to findGpaErrors, while IB and dual credit strip it to digits first. The last
 * two edit an object, so each change copies it and replaces only the number, which keeps the
 * inProgram or hasTaken that toggleField set.
 */
import { NumberBox } from '../parts/NumberBox';
import type { GpaForm } from './gpaForm';

type Props<Value> = { value: Value; onChange: (value: Value) => void; error?: string };

export function SatScoreInput({ value, onChange, error }: Props<string>) {
  return (
    <NumberBox
      aria-label="SAT score"
      placeholder="400 – 1600"
      maxLength={4}
      value={value}
      onChangeText={onChange}
      error={error}
    />
  );
}

export function ActScoreInput({ value, onChange, error }: Props<string>) {
  return (
    <NumberBox
      aria-label="ACT score"
      placeholder="1 – 36"
      maxLength={2}
      value={value}
      onChangeText={onChange}
      error={error}
    />
  );
}

type NumericInputFieldProps = {
  value: string;
  onChangeText: (text: string) => void;
  error?: string;
  placeholder: string;
  maxLength: number;
  'aria-label': string;
};

/** Takes digits only, also from a text that is pasted. */
function NumericInputField({ onChangeText, maxLength, ...props }: NumericInputFieldProps) {
  // maxLength is kept from NumberBox and applied after the cleaning: with 3, a pasted '1,200'
  // becomes '1200' and then '120', where cutting first would leave '12'.
  return <NumberBox {...props} onChangeText={(text) => onChangeText(text.replace(/\D/g, '').slice(0, maxLength))} />;
}

export function IbProgramInput({ value, onChange, error }: Props<GpaForm['ib']>) {
  return (
    <NumericInputField
      aria-label="Predicted IB score"
      placeholder="Predicted Score 1-45"
      maxLength={2}
      value={value.predictedScore}
      onChangeText={(predictedScore) => onChange({ ...value, predictedScore })}
      error={error}
    />
  );
}

/**
 * The three digits are the only bound on this number, so 999 passes. An empty text becomes null in
 * getGpaAnswers.
 */
export function DualCreditInput({ value, onChange, error }: Props<GpaForm['dualCredit']>) {
  return (
    <NumericInputField
      aria-label="Estimated dual credits at graduation"
      placeholder="Est. credits at grad, e.g. 12"
      maxLength={3}
      value={value.estimatedCredits}
      onChangeText={(estimatedCredits) => onChange({ ...value, estimatedCredits })}
      error={error}
    />
  );
}
