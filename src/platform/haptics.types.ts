/** Short vibrations under the student's finger. */
export type Haptics = {
  selection(): void;
  impact(strength: 'light' | 'medium' | 'heavy'): void;
  success(): void;
  warning(): void;
  error(): void;
};
