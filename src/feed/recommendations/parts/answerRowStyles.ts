/** Plain: animated views take no styles of the theme. */
export const answerRowStyles = {
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  half: { flex: 1 },
} as const;
