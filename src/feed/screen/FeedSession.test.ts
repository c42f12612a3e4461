import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { TUTORIAL_MOCK_PROMPTS } from '@/explore/tutorial/TUTORIAL_MOCK_PROMPTS';
import { marketing } from '@/platform/marketing';
import type { ReactionType } from '@/services/prompts/ReactionType';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useUserActivityStore } from '@/shell/activity/useUserActivityStore';
import { FeedSession, type FeedStage } from './FeedSession';

// the device's own module doesn't load outside an app
vi.mock('@/platform/appInfo', () => ({ appInfo: { nativeVersion: '2.10.0' } }));

/**
 * By default an image card that is neither seen nor answered. The id also becomes key and text,
 * while `prompt_id` is 7 throughout, so only the uuid tells cards apart.
 */
const card = (id: string, fields: Partial<UserPrompt> = {}) =>
  ({
    user_prompt_uuid: id,
    prompt_id: 7,
    prompt_key: id,
    prompt_type: 'image',
    prompt_text: id,
    prompt_state: {},
    sponsored: null,
    viewed: false,
    ...fields,
  }) as UserPrompt;

/** An open feed, and what it wrote and did: each as a short line with the time. */
function openFeed(prompts: readonly UserPrompt[]) {
  // Faked before the session exists, so that its timers and times run on this clock from the
  // start. Real timers return when the test finishes, even if it fails.
  vi.useFakeTimers({ now: 0 });
  onTestFinished(() => void vi.useRealTimers());
  const log: string[] = [];
  let hint = () => '';
  const note = (line: string) => log.push(`${Date.now()} ${line}`);
  vi.spyOn(marketing, 'logCustomEvent').mockImplementation((name) => void note(name));

  const stage: FeedStage = {
    // as when the page has turned
    scrollTo: (index) => {
      note(`to ${index}`);
      session.show(index);
    },
    flash: () => {},
    celebrateSuperLike: () => note('celebrates'),
    askForReview: () => {},
    move: () => {},
    // Only kept here, not called: the text is asked for in `rest`, so a test decides when the page
    // has stood still for long enough.
    hint: (getText) => {
      hint = getText;
    },
    prepare: () => {},
    getTutorial: () => undefined,
  };
  // `scrollTo` above refers to this constant, so it must not run before the assignment. The
  // session gets a function that returns the stage, not the stage itself.
  const session = new FeedSession(
    {
      promptService: {
        captureUserPromptView: () => {},
        captureUserPromptFirstTimeTelemetry: ({ user_prompt_uuid, telemetryData }) =>
          note(`${user_prompt_uuid} left after ${telemetryData.dwellTime}`),
        captureUserPromptIntent: ({ user_prompt_uuid, telemetryData, userDeleted }) =>
          note(`${user_prompt_uuid} answered after ${telemetryData.dwellTime}${userDeleted ? ', deleted' : ''}`),
        captureUserPromptAction: () => {},
      },
      schoolService: { queueTrigger: async () => {} },
    },
    () => stage,
  );
  session.setPrompts(prompts);
  const react = (id: string, reaction: ReactionType) =>
    void session.handleIntentCapture({
      user_prompt_uuid: id,
      promptId: 7,
      intentType: reaction,
      userResponse: { reaction },
    });
  /** The page has stood still for a while: Tiko speaks. */
  const rest = () => {
    // Asked for at this moment, so the answer depends on the card that is in front now. An empty
    // text leaves no line.
    const text = hint();
    if (text) note(`hint: ${text}`);
  };
  return { session, log, react, rest, inFront: () => session.store.getState().current?.user_prompt_uuid };
}

beforeEach(() => {
  // Marks image cards as explained already; the test about hints empties this list to start from
  // nothing.
  const promptsTutorialViewed = [{ action: 'first_view', promptType: 'image' }];
  useUserActivityStore.setState({ promptsTutorialViewed });
});

// Each row holds the whole log of the first 7 seconds. The answer is written at 3000, the moment
// of the reaction. The page turns 2000 ms later for the image and for the EXTRA_IMPORTANT career
// card, 800 ms later for the NOT_IMPORTANT one, and not at all for the video.
test.each([
  {
    reaction: 'IMPORTANT',
    type: 'image',
    log: ['3000 a answered after 3000', '5000 PreferenceCaptured', '5000 to 1'],
  },
  { reaction: 'NOT_IMPORTANT', type: 'career', log: ['3000 a answered after 3000, deleted', '3800 to 1'] },
  // the student goes on watching
  { reaction: 'IMPORTANT', type: 'video', log: ['3000 a answered after 3000', '5000 PreferenceCaptured'] },
  {
    reaction: 'EXTRA_IMPORTANT',
    type: 'career',
    log: ['3000 a answered after 3000', '3000 celebrates', '5000 to 1'],
  },
] as const)('$reaction on a $type: stored at once, and the next card comes when it was seen', async (answer) => {
  const { log, react } = openFeed([card('a', { prompt_type: answer.type }), card('b')]);
  await vi.advanceTimersByTimeAsync(3000);
  react('a', answer.reaction);
  await vi.advanceTimersByTimeAsync(4000);
  expect(log).toEqual(answer.log);
});

test('a student who has moved on by the end of the hold is left alone, and each card keeps its own times', async () => {
  const { session, log, react, inFront } = openFeed(['a', 'b', 'c', 'd'].map((id) => card(id)));
  await vi.advanceTimersByTimeAsync(1000);
  // "a" is answered at 1000 and left at 1500; "b" is in front from 1500 to 2500, and "c" after
  // that.
  react('a', 'IMPORTANT');
  await vi.advanceTimersByTimeAsync(500);
  session.show(1);
  await vi.advanceTimersByTimeAsync(1000);
  session.show(2);
  // a game may end after its card has gone
  void session.handleIntentCapture({
    user_prompt_uuid: 'b',
    promptId: 7,
    intentType: 'game-lose',
    userResponse: { matched: [], notMatched: [] },
  });
  await vi.advanceTimersByTimeAsync(4000);
  expect(inFront()).toBe('c');
  // The hold for "a" ends at 3000: its event is still logged, but no "to" line follows, as the
  // student is elsewhere. The late answer to "b" carries the 1000 ms that card was in front. "a"
  // has no "left after" line, having been answered before she left it.
  expect(log).toEqual([
    '1000 a answered after 1000',
    '2500 b left after 1000',
    '2500 b answered after 1000',
    '3000 PreferenceCaptured',
  ]);
});

test('cards that come late move nothing that she has passed, and those she would have missed come next', () => {
  const [a, b, c, d] = [card('a', { viewed: true }), card('b'), card('c'), card('d')];
  const [late, rec] = [card('late'), card('rec')];
  const { session, react, inFront } = openFeed([a, b, c, d]);
  // Kept to compare later: the same value shows that new cards didn't restart the list.
  const { opening } = session.store.getState();
  const readOrder = () => session.store.getState().prompts.map(({ user_prompt_uuid }) => user_prompt_uuid);
  react('b', 'IMPORTANT');
  session.move(1.4); // "c" is in sight already
  session.setPrompts([late, a, b, c, d, rec]);
  // "late" leads the new list, but "a" and "b" are behind her and "c" is partly in view at 1.4, so
  // it lands right after "c". "rec" was last and stays last.
  expect(readOrder()).toEqual(['a', 'b', 'c', 'late', 'd', 'rec']);
  // the list hasn't begun anew
  expect(session.store.getState()).toMatchObject({
    index: 1,
    opening,
    marks: { b: { user_response: { reaction: 'IMPORTANT' } } },
  });

  // and a student whose card was taken away goes on at the same place
  session.setPrompts([a, c, d]);
  // "b" was in front at index 1 and is missing from the new list; "c" moves up to that index.
  expect(inFront()).toBe('c');
});

test('an answer that was changed on another page counts, and a card that was only read again stays as it is', () => {
  const [a, b] = [card('a'), card('b')];
  const { session, react } = openFeed([a, b]);
  react('a', 'IMPORTANT');
  const stored = (reaction: ReactionType) => card('a', { viewed: true, user_response: { reaction } });
  // The mark is spread last, so an answer held there hides the one stored with the prompt.
  const readAnswer = () => {
    const { prompts, marks } = session.store.getState();
    return { ...prompts[0], ...marks.a }.user_response;
  };
  session.setPrompts([stored('IMPORTANT'), b]);
  // `toBe` compares identity: reading back the same answer must leave the very same object in the
  // list.
  expect(session.store.getState().prompts[0]).toBe(a);
  // This stored answer differs from the reaction given here, and has to win over the mark that
  // reaction left.
  session.setPrompts([stored('NOT_IMPORTANT'), b]);
  expect(readAnswer()).toEqual({ reaction: 'NOT_IMPORTANT' });
  react('a', 'EXTRA_IMPORTANT');
  // The session's own list comes back with one card more. The older answer in it must not displace
  // the reaction just given.
  session.setPrompts([...session.store.getState().prompts, card('rec')]);
  expect(readAnswer()).toEqual({ reaction: 'EXTRA_IMPORTANT' });

  // the back end keeps an answer's parts in an order of its own
  const { prompts } = session.store.getState();
  const choice = { selected: 'Sea', notSelected: 'Hills' };
  void session.handleIntentCapture({ user_prompt_uuid: 'a', promptId: 7, intentType: 'choice', userResponse: choice });
  // Same entries in another key order: comparing them as serialised text would see a change and
  // replace the card.
  const sameChoice = { notSelected: 'Hills', selected: 'Sea' };
  session.setPrompts([card('a', { viewed: true, user_response: sameChoice }), b]);
  expect(session.store.getState().prompts[0]).toBe(prompts[0]);
});

test('no page turns behind another one: it turns once the student is back', async () => {
  const { session, log, react } = openFeed([card('a', { prompt_type: 'career' }), card('b')]);
  react('a', 'IMPORTANT');
  session.setInSight(false);
  await vi.advanceTimersByTimeAsync(9000);
  session.setInSight(true);
  await vi.advanceTimersByTimeAsync(1000);
  // Nothing turns during the 9000 ms out of sight. The turn comes 500 ms after the return, not at
  // the very moment of it.
  expect(log).toEqual(['0 a answered after 0', '9500 to 1']);
});

test('practice cards leave no trace, and after them the feed begins at its top', async () => {
  const { session, log, react, inFront } = openFeed(TUTORIAL_MOCK_PROMPTS);
  react('tutorial-mock-image-001', 'IMPORTANT');
  await vi.advanceTimersByTimeAsync(2000);
  // The event and the turn come 2000 ms after the reaction, as for any image card here, but there
  // is no "answered after" line: nothing was written.
  expect(log).toEqual(['2000 PreferenceCaptured', '2000 to 1']);
  // "a" has been viewed and "b" hasn't, yet "a" is in front: the start is the top of the list, not
  // the first unseen card.
  session.setPrompts([card('a', { viewed: true }), card('b')]);
  expect(inFront()).toBe('a');
});

test('each kind of card is explained once, on the first one that she rests on, and when she comes back to one', () => {
  useUserActivityStore.setState({ promptsTutorialViewed: [] });
  const { session, log, rest } = openFeed([
    card('passed by'),
    card('a'),
    card('b', { tiko_hint: 'Its own' }),
    card('c', { tiko_hint: ' ' }),
  ]);
  const isExplaining = () => session.store.getState().isExplaining;
  session.show(1);
  // Showing a card isn't enough to have it explained; that waits for the rest.
  expect(isExplaining()).toBe(false);
  rest();
  expect(isExplaining()).toBe(true);
  session.show(2);
  expect(isExplaining()).toBe(false);
  rest();
  // The hint of "c" is a single space and counts as none, and its kind was explained on "a", so
  // this rest logs nothing.
  session.show(3);
  rest();
  // Drags back from "c" towards "b" before "b" is shown. The two rests that follow, on "b" and on
  // "a", give one line between them: that reactions can be changed.
  session.move(3);
  session.move(2.6);
  session.show(2);
  rest();
  session.show(1);
  rest();
  // The clock isn't advanced in this test, so each line begins with 0.
  expect(log.filter((line) => line.includes('hint'))).toEqual([
    "0 hint: This is a preference card. React to it and you'll get stronger recommendations!",
    '0 hint: Its own',
    '0 hint: You can change your reactions at any point!',
  ]);
});
