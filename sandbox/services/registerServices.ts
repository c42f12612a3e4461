/*
 * Puts the routes of all the services on one router. The larger groups have register functions of
 * their own, while weather, places, games and legal pages are short enough to be answered here.
 */
import { buildCatalogue } from '../demo/catalogue.ts';
import { Answer, HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { legalPage } from './pages.ts';
import { findPlaces, placeDetails } from './places.ts';
import { registerCms } from './registerCms.ts';
import { registerMainApi } from './registerMainApi.ts';
import { registerMedia } from './registerMedia.ts';
import { registerWebappApi } from './registerWebappApi.ts';
import { weatherAt } from './weather.ts';
import { gamePage, sourceTypes } from './webGames/gamePage.ts';
import type { GameRow } from './webGames/toRounds.ts';
import { withMedia } from './withMedia.ts';

/** Every service that the app asks besides its database, sign-in and sync. */
export function registerServices(router: Router, sandbox: Sandbox): void {
  // Built once, so the content service and the pictures speak of the same schools. The odd schools
  // are added for the pictures, which otherwise couldn't find them by number.
  const catalogue = buildCatalogue(new Date());
  registerMainApi(router, sandbox);
  registerWebappApi(router, sandbox);
  registerCms(router, catalogue);
  registerMedia(router, [...catalogue.schools, ...catalogue.oddSchools]);

  router.get('/weather/current', ({ query }) =>
    weatherAt(Number(query.get('lat')), Number(query.get('lon')), new Date()),
  );

  router.get('/places/autocomplete/json', ({ query }) => {
    const predictions = findPlaces(query.get('input') ?? '');
    // Finding nothing is a normal answer whose status field says so, not an HTTP error.
    return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
  });
  router.get('/places/details/json', ({ query }) => {
    // Either spelling of the parameter is accepted.
    const result = placeDetails(query.get('place_id') ?? query.get('placeid') ?? '');
    return result ? { status: 'OK', result } : { status: 'NOT_FOUND' };
  });

  router.get('/games/:entity/:kind/:number', async (call) => {
    // The number is compared as text, so one that isn't numeric finds no game. Games that aren't
    // published get the same 404 as missing ones.
    const { rows } = await sandbox.database.query<GameRow>(
      `SELECT * FROM games WHERE entity_id = $1 AND source_type = $2 AND game_sequence_key::text = $3 AND status = 'PUBLISHED'`,
      [call.params.entity, sourceTypes[call.params.kind ?? ''], call.params.number],
    );
    if (!rows[0]) throw new HttpError(404, { error: 'There is no such game' });
    // withMedia has to treat the row first, because afterwards it is part of a finished HTML page.
    return new Answer(200, gamePage(withMedia(rows[0], call)), { 'content-type': 'text/html; charset=utf-8' });
  });

  router.get('/legal/:page', ({ params }) => legalPage(params.page ?? ''));
}
