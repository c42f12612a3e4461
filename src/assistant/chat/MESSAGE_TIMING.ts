/** The pace of a chat, in milliseconds. */
export const MESSAGE_TIMING = {
  /** Between the messages of the list's header. */
  SET_QUESTION: 1200,
  /** How long Tiko types. */
  QUESTION_LATENCY: 800,
  /** How long he thinks before he types. */
  MIMIC_TYPING: 250,
};
