/*
 * Provides the two optional inputs of the financial question. Both are controlled: the caller
 * holds the value and gets each change through onChange. The index stays text here, and its checks
 * are left to financialForm.
 */
import type { Ref } from 'react';
import type { TextInputInstance } from 'react-native';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariBottomSheetPicker } from '@/inputs/picker/NovariBottomSheetPicker';
import { NumberBox } from '../parts/NumberBox';
import { type FinancialForm, PARENTAL_INCOME_OPTIONS } from './financialForm';

/**
 * Handle is what the caller can do through the ref: focus a text input or present a sheet.
 */
type Props<Handle, Value> = { ref?: Ref<Handle>; value: Value; onChange: (value: Value) => void; error?: string };

export const SAI_LABEL = 'Student Aid Index (FAFSA)';

/** The Student Aid Index, as typed. */
export function SaiInput({ onChange, ...props }: Props<TextInputInstance, string> & { onBlur: () => void }) {
  return (
    <NumberBox
      {...props}
      aria-label={SAI_LABEL}
      placeholder="0"
      onChangeText={onChange}
      hint="If your SAI is negative, enter 0"
      isBold
    />
  );
}

/**
 * Arrays are equal only by identity, so ranges are compared as text: ['30', '48'] gives '30-48'
 * and ['250'] gives '250'. An empty range gives '', which matches no option.
 */
const keyOf = (range: FinancialForm['parentalIncome']) => range.join('-');

/** A range of incomes, chosen in a sheet. */
export function ParentalIncomePickerField({
  value,
  onChange,
  ...props
}: Props<SheetHandle, FinancialForm['parentalIncome']> & { onClose: () => void }) {
  return (
    <NovariBottomSheetPicker
      {...props}
      title="Select Parental Income"
      placeholder="Select income range"
      options={PARENTAL_INCOME_OPTIONS}
      selected={PARENTAL_INCOME_OPTIONS.find((option) => keyOf(option.value) === keyOf(value))}
      onSelect={(option) => onChange(option.value)}
      keyExtractor={(option) => keyOf(option.value)}
      getLabel={({ label }) => label}
    />
  );
}
