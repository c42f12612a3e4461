/*
 * Derives three further games from one existing quiz. buildMoreGames takes the first game of
 * source type 'zadezud' and the first provider, and change copies the quiz once for each
 * variation; without a quiz or a provider the list is empty.
 */
import type { buildGames } from './games.ts';
import type { ProviderPayload } from './providers.ts';

type Game = ReturnType<typeof buildGames>[number];
/**
 * What a copy may differ in. A sponsor left out keeps the quiz's own, while null takes it away.
 */
type Change = {
  entity_id?: string;
  game_sequence_key?: number;
  title: string;
  sponsor?: Record<string, unknown> | null;
};

/** Quizzes that aren't a school's first one: a second one, a programme provider's, and one that nobody pays for. */
export function buildMoreGames(games: Game[], providers: ProviderPayload[]): Game[] {
  const quiz = games.find(({ source_type }) => source_type === 'zadezud');
  const [provider] = providers;
  if (!quiz || !provider) return [];
  return [
    change(quiz, { game_sequence_key: 1, title: 'Which club should you join first?' }),
    change(quiz, { game_sequence_key: 2, title: 'How do you study best?', sponsor: null }),
    change(quiz, {
      entity_id: provider.provider_id,
      title: 'Is a year away something for you?',
      sponsor: {
        id: 1,
        school: null,
        institution_provider: { name: provider.name, provider_id: provider.provider_id },
      },
    }),
  ];
}

function change(game: Game, { title, sponsor, entity_id = game.entity_id, game_sequence_key = 0 }: Change): Game {
  // Entity and sequence key together must be unique: the school's copies use 1 and 2, the
  // provider's falls back to 0.
  const documentId = `zadezud-${entity_id}-${game_sequence_key}`;
  const content = { ...game.game_content.zadezud, title, documentId, zadezud_id: documentId };
  return {
    ...game,
    id: documentId,
    source_document_id: documentId,
    strapi_document_id: `${documentId}-entry`,
    title,
    entity_id,
    game_sequence_key,
    game_content: { zadezud: sponsor === undefined ? content : { ...content, sponsor } } as Game['game_content'],
  };
}
