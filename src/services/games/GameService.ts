/*
 * Reads published games from the local database and lets out only those that pass the AnyGame
 * schema. Both methods take the same path: SQL picks the rows, `typedRows` converts their columns,
 * and the schema decides. They part over a row that fails: the list leaves it out with a warning,
 * the single reading throws.
 */
import type { CommonPowerSyncDatabase } from '@powersync/common';
import { z } from 'zod';
import { gamesColumns, gamesSchema } from '@/core/sync/columnDescriptors';
import { SchemaAttributesHandler } from '@/core/sync/SchemaAttributesHandler';
import { AnyGame, type GameSourceType, gameSourceTypes } from './AnyGame';

/**
 * Ends within its WHERE clause, so that `getGames` can append a further AND. A null `entity_id`
 * drops out as well, since `<>` is never true for null.
 */
const publishedGames = `SELECT * FROM games
  WHERE status = 'PUBLISHED' AND source_type IN (${gameSourceTypes.map((type) => `'${type}'`).join(', ')}) AND entity_id <> ''`;

/** The web games of schools and programme providers. */
export class GameService {
  private readonly db: CommonPowerSyncDatabase;
  private readonly typedRows = new SchemaAttributesHandler(gamesSchema);

  constructor(db: CommonPowerSyncDatabase) {
    this.db = db;
  }

  /** All games, or one entity's. A game that an editor left unfinished doesn't hide the others. */
  async getGames({ entity_id }: { entity_id?: string } = {}): Promise<AnyGame[]> {
    // An empty `entity_id` counts as no filter.
    const rows = entity_id
      ? await this.db.getAll<object>(`${publishedGames} AND entity_id = ?`, [entity_id])
      : await this.db.getAll<object>(publishedGames);
    return this.typedRows.toTypedData(rows, gamesColumns).flatMap((row) => {
      const { data, error } = AnyGame.safeParse(row);
      if (data) return data;
      console.warn('GetGames - Skipping game with invalid data', { error: z.prettifyError(error) });
      return [];
    });
  }

  /** Null when there is no such game; fails when it can't be played. */
  async getGame<Kind extends GameSourceType>({
    entityId,
    game_sequence_key,
    source_type,
  }: {
    entityId: string | number;
    game_sequence_key: number;
    source_type: Kind;
  }): Promise<Extract<AnyGame, { source_type: Kind }> | null> {
    // The schema has `entity_id` as text, hence `String`: 42 is looked up as '42'.
    const row = await this.db.getOptional<object>(
      `SELECT * FROM games
       WHERE status = 'PUBLISHED' AND source_type = ? AND entity_id = ? AND game_sequence_key = ? LIMIT 1`,
      [source_type, String(entityId), game_sequence_key],
    );
    if (!row) return null;
    const [typed] = this.typedRows.toTypedData([row], gamesColumns);
    const { data, error } = AnyGame.safeParse(typed);
    // The cast holds because the query asked for this `source_type` alone.
    if (data) return data as Extract<AnyGame, { source_type: Kind }>;
    console.error('GetGame - Error during the parsing', { entityId, game_sequence_key, error: z.prettifyError(error) });
    throw error;
  }
}
