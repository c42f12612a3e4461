import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { TUTORIAL_MOCK_PROMPTS } from '@/explore/tutorial/TUTORIAL_MOCK_PROMPTS';
import { marketing } from '@/platform/marketing';
import type { ReactionType } from '@/services/prompts/ReactionType';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useUserActivityStore } from '@/shell/activity/useUserActivityStore';
import { FeedSession, type FeedStage } from './FeedSession';

// the device's own module doesn't load outside an app
vi.mock('@/platform/appInfo', () => ({ appInfo: { nativeVersion: '2.10.0' } }));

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
  vi.useFakeTimers({ now: 0 });
  onTestFinished(() => void vi.useRealTimers());
  const log: string[] = [];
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
    hint: (text) => text && note(`hint: ${text}`),
    prepare: () => {},
    getTutorial: () => undefined,
  };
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
  return { session, log, react, inFront: () => session.store.getState().current?.user_prompt_uuid };
}

beforeEach(() => {
  const promptsTutorialViewed = [{ action: 'first_view', promptType: 'image' }];
  useUserActivityStore.setState({ promptsTutorialViewed });
});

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
  expect(log).toEqual([
    '1000 a answered after 1000',
    '2500 b left after 1000',
    '2500 b answered after 1000',
    '3000 PreferenceCaptured',
  ]);
});

test('a renewed list leaves the student on the same card, with its answer', () => {
  const [a, b, c] = [card('a', { viewed: true }), card('b'), card('c')];
  const { session, react, inFront } = openFeed([a, b, c]);
  expect(inFront()).toBe('b');
  react('b', 'IMPORTANT');
  session.setPrompts([card('new'), a, b, card('rec'), c]);
  expect(inFront()).toBe('b');
  expect(session.store.getState()).toMatchObject({
    index: 2,
    marks: { b: { user_response: { reaction: 'IMPORTANT' } } },
  });

  // and one whose card was taken away goes on at the same place
  session.setPrompts([card('a'), card('c')]);
  expect(inFront()).toBe('c');
});

test('an answer that was changed on another page counts, and a card that was only read again stays as it is', () => {
  const [a, b] = [card('a'), card('b')];
  const { session, react } = openFeed([a, b]);
  react('a', 'IMPORTANT');
  const stored = (reaction: ReactionType) => card('a', { viewed: true, user_response: { reaction } });
  const readAnswer = () => {
    const { prompts, marks } = session.store.getState();
    return { ...prompts[0], ...marks.a }.user_response;
  };
  session.setPrompts([stored('IMPORTANT'), b]);
  expect(session.store.getState().prompts[0]).toBe(a);
  session.setPrompts([stored('NOT_IMPORTANT'), b]);
  expect(readAnswer()).toEqual({ reaction: 'NOT_IMPORTANT' });
  react('a', 'EXTRA_IMPORTANT');
  session.setPrompts([...session.store.getState().prompts, card('rec')]);
  expect(readAnswer()).toEqual({ reaction: 'EXTRA_IMPORTANT' });

  // the back end keeps an answer's parts in an order of its own
  const { prompts } = session.store.getState();
  const choice = { selected: 'Sea', notSelected: 'Hills' };
  void session.handleIntentCapture({ user_prompt_uuid: 'a', promptId: 7, intentType: 'choice', userResponse: choice });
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
  expect(log).toEqual(['0 a answered after 0', '9500 to 1']);
});

test('practice cards leave no trace, and after them the feed begins at its top', async () => {
  const { session, log, react, inFront } = openFeed(TUTORIAL_MOCK_PROMPTS);
  react('tutorial-mock-image-001', 'IMPORTANT');
  await vi.advanceTimersByTimeAsync(2000);
  expect(log).toEqual(['2000 PreferenceCaptured', '2000 to 1']);
  session.setPrompts([card('a', { viewed: true }), card('b')]);
  expect(inFront()).toBe('a');
});

test('each kind of card is explained once, also to a student who comes back to one', () => {
  useUserActivityStore.setState({ promptsTutorialViewed: [] });
  const { session, log } = openFeed([card('a'), card('b', { tiko_hint: 'Its own' }), card('c', { tiko_hint: ' ' })]);
  session.show(1);
  session.show(2);
  session.move(2);
  session.move(1.6);
  session.show(1);
  session.show(0);
  expect(log.filter((line) => line.includes('hint'))).toEqual([
    "0 hint: This is a preference card. React to it and you'll get stronger recommendations!",
    '0 hint: Its own',
    '0 hint: You can change your reactions at any point!',
  ]);
});
