/** Short vibrations under the student's finger. */
export type Haptics = {
  selection(): void;
  impact(strength: 'soft' | 'light' | 'medium' | 'heavy'): void;
  success(): void;
  warning(): void;
  error(): void;
};
