import { z } from 'zod';
import { CrackTheCodeGameSchema } from './CrackTheCodeGameSchema';
import { DayInTheLifeGameSchema } from './DayInTheLifeGameSchema';
import { FactOrFictionGameSchema } from './FactOrFictionGameSchema';
import { MatchingManiaGameSchema } from './MatchingManiaGameSchema';
import { ZadEzudGameSchema } from './ZadEzudGameSchema';

/** A web game of a school or programme provider, as screens get it: checked, so that none opens half empty. */
export const AnyGame = z.discriminatedUnion('source_type', [
  FactOrFictionGameSchema,
  ZadEzudGameSchema,
  CrackTheCodeGameSchema,
  DayInTheLifeGameSchema,
  MatchingManiaGameSchema,
]);
export type AnyGame = z.infer<typeof AnyGame>;

export type GameSourceType = AnyGame['source_type'];
export const gameSourceTypes = AnyGame.options.map((game) => game.shape.source_type.value);
