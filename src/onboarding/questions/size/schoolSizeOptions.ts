/** Sizes of schools by number of students. The labels are stored, and the number that each begins with is exported. */
const options = ['<1,000', '1,000 - 4,999', '5,000 - 9,999', '10,000 - 14,999', '15,000+'];

export const schoolSizeOptions = {
  options,
  minifiedOptions: {
    '<1,000': '<1k',
    '1,000 - 4,999': '1k+',
    '5,000 - 9,999': '5k+',
    '10,000 - 14,999': '10k+',
    '15,000+': '15k+',
  } as Record<string, string>,
};

type SizeRange = { lowIndex: number; highIndex: number };

/** Where the two sliders stand for a stored answer. Without a whole one they leave every size open. */
export function readSizeRange(stored: unknown): SizeRange {
  const [low, high] = Array.isArray(stored) ? stored : [];
  const last = options.length - 1;
  if (!low || !high) return { lowIndex: 0, highIndex: last };
  const highIndex = options.indexOf(high);
  return { lowIndex: Math.max(options.indexOf(low), 0), highIndex: highIndex < 0 ? last : highIndex };
}

/** Each slider takes the other along rather than pass it. */
export const moveLow = ({ highIndex }: SizeRange, lowIndex: number): SizeRange => ({
  lowIndex,
  highIndex: Math.max(lowIndex, highIndex),
});
export const moveHigh = ({ lowIndex }: SizeRange, highIndex: number): SizeRange => ({
  lowIndex: Math.min(lowIndex, highIndex),
  highIndex,
});
