/*
 * Describes with zod the messages that are accepted from a game's page, and derives the handlers'
 * types from the same schema, so that the two can't drift apart. Keys that aren't listed are
 * dropped in parsing.
 */
import { z } from 'zod';

/**
 * The number 1 only: the text '1' fails as well.
 */
const version = z.literal(1);
const event = { type: z.literal('novari:event'), version };
const game = { id: z.string(), title: z.string(), gameType: z.string() };

/** What the page of a web game may tell the app. */
export const WebGameMessageSchema = z.union([
  z.object({ ...event, name: z.literal('game_started'), payload: z.object(game) }),
  z.object({
    ...event,
    name: z.literal('game_finished'),
    payload: z.object({ ...game, result: z.string(), resultDescription: z.string() }),
  }),
  z.object({
    type: z.literal('novari:boot_error'),
    version,
    code: z.enum(['missing', 'parse_failed', 'unsupported_version']),
    message: z.string(),
  }),
]);

type WebGameMessage = z.infer<typeof WebGameMessageSchema>;
/**
 * Picks the payload by the message's name; a boot error has no name and is typed separately.
 */
type Event<Name> = Extract<WebGameMessage, { name: Name }>['payload'];

export type WebGameHandlers = {
  onGameStarted?: (game: Event<'game_started'>) => void;
  onGameFinished?: (game: Event<'game_finished'>) => void;
  onBootError?: (error: { code: string; message: string }) => void;
  onUnknown?: (message: unknown) => void;
};
