/** An answer on its way to be stored, by the stored question key. */
export type GivenAnswer = {
  questionKey: string;
  answer: unknown;
  /**
   * The student went on with what the page showed. That counts, but it replaces no answer: on a slow network the one that
   * she has given before may not be on this device yet.
   */
  isLeft?: boolean;
};
