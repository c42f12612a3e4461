/** The last count of each step of the scale; above them all is the fifth. */
const bounds = [1000, 5000, 10_000, 30_000];

/** 1 for a small school, 5 for the largest. */
export const getStudentCountStep = (count: number): number => 1 + bounds.filter((bound) => count > bound).length;
