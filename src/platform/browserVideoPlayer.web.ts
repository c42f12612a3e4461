import type { VideoPlayer } from './VideoPlayer.types';

export type BrowserVideoPlayer = VideoPlayer & {
  open(address: string | null | undefined): void;
  close(): void;
  /** Puts the picture into this element until the returned function is called. */
  show(view: HTMLElement): () => void;
};

function createElement(): HTMLVideoElement {
  const element = document.createElement('video');
  element.playsInline = true;
  // the view around it says how the picture fills it
  element.style.cssText = 'display:block;width:100%;height:100%;object-fit:inherit';
  return element;
}

/**
 * One video element plays and makes the sound; it lies in the first view. Every other view has a silent copy that
 * follows it. Works from the start, before anything shows it.
 */
export function createBrowserVideoPlayer(): BrowserVideoPlayer {
  const main = createElement();
  const views: HTMLElement[] = [];
  const copies = new Map<HTMLElement, HTMLVideoElement>();
  let isWanted = false;

  const start = () => {
    main.play().catch((error: Error) => {
      // before the first press on the page a browser plays only without sound
      if (error.name !== 'NotAllowedError' || main.muted) return;
      main.muted = true;
      void main.play().catch(() => undefined);
      document.addEventListener('pointerup', () => (main.muted = player.muted), { once: true });
    });
  };

  const follow = () => {
    for (const copy of copies.values()) {
      if (copy.src !== main.src) copy.src = main.src;
      if (Math.abs(copy.currentTime - main.currentTime) > 0.3) copy.currentTime = main.currentTime;
      if (main.paused) copy.pause();
      else if (copy.paused) void copy.play().catch(() => undefined);
    }
  };
  for (const event of ['play', 'pause', 'seeked', 'timeupdate', 'loadedmetadata']) main.addEventListener(event, follow);

  const arrange = () => {
    const [first, ...others] = views;
    if (first && main.parentElement !== first) {
      copies.get(first)?.remove();
      copies.delete(first);
      first.append(main);
      // a browser stops a video that is moved
      if (isWanted && main.src) start();
    }
    for (const view of others) {
      if (copies.has(view)) continue;
      const copy = createElement();
      copy.muted = true;
      copies.set(view, copy);
      view.append(copy);
    }
    follow();
  };

  const listen = (event: string, callback: () => void) => {
    main.addEventListener(event, callback);
    return () => main.removeEventListener(event, callback);
  };

  let muted = false;
  const player: BrowserVideoPlayer = {
    get playing() {
      return main.src ? !main.paused : isWanted;
    },
    get duration() {
      return Number.isFinite(main.duration) ? main.duration : 0;
    },
    get currentTime() {
      return main.currentTime;
    },
    set currentTime(seconds) {
      main.currentTime = seconds;
    },
    get muted() {
      return muted;
    },
    set muted(value) {
      muted = value;
      main.muted = value;
    },
    get loop() {
      return main.loop;
    },
    set loop(loop) {
      main.loop = loop;
    },
    play: () => {
      isWanted = true;
      // what failed without a network isn't loaded again by itself
      for (const element of [main, ...copies.values()]) if (element.error) element.load();
      if (main.src) start();
    },
    pause: () => {
      isWanted = false;
      main.pause();
    },
    seekBy: (seconds) => {
      main.currentTime += seconds;
    },
    onPlayingChange: (callback) => {
      const removers = [listen('play', () => callback(true)), listen('pause', () => callback(false))];
      return () => {
        for (const remove of removers) remove();
      };
    },
    onEnd: (callback) => listen('ended', callback),

    open: (address) => {
      if (!address) return;
      main.src = address;
      if (isWanted) start();
    },
    close: () => {
      main.pause();
      main.removeAttribute('src');
      main.load();
    },
    show: (view) => {
      views.push(view);
      arrange();
      return () => {
        views.splice(views.indexOf(view), 1);
        copies.get(view)?.remove();
        copies.delete(view);
        if (main.parentElement === view) main.remove();
        arrange();
      };
    },
  };
  return player;
}
