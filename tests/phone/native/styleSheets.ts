/*
 * Plays the native half of the style library. `configure` stores the themes and breakpoints, and
 * `create` then makes a sheet from the current theme, settling variants and widths into plain
 * values. Both work on three shared variables, so `configure` has to run before sheets that use a
 * theme or breakpoints are created. A finished sheet isn't made anew when these variables change.
 */
import { insets } from './insets';
import type { System } from './System';

type Style = Record<string, unknown> & { variants?: Record<string, Record<string, Style>> };
type MakeStyles = (theme: unknown, runtime: unknown) => Record<string, Style | ((...values: unknown[]) => Style)>;
type Widths = Record<string, number>;
type Config = {
  themes?: Record<string, object>;
  breakpoints?: Widths;
  settings?: { initialTheme?: string | (() => string) };
};

/** The style library: makes styles from the theme and chooses what fits the window and the variants. */
export function styleSheets({ device }: System): Record<string, object> {
  const { window } = device;
  const nothing = () => undefined;
  let themes: Record<string, object> = {};
  let themeName = '';
  let widths: Widths = {};
  /** The widest of these that the window reaches. */
  const findBreakpoint = (names: string[]) =>
    names
      .filter((name) => Number(widths[name]) <= window.width)
      .sort((a, b) => Number(widths[b]) - Number(widths[a]))[0];
  // A bar spans the window's width; hiding or styling it has no effect on the insets.
  const bar = (height: number) => ({ width: window.width, height, setHidden: nothing, setStyle: nothing });
  const phone = {
    colorScheme: 'light',
    contentSizeCategory: 'Medium',
    fontScale: 1,
    hasAdaptiveThemes: false,
    insets: { ...insets, ime: 0 },
    isLandscape: false,
    isPortrait: true,
    pixelRatio: 3,
    rtl: false,
    screen: window,
    statusBar: bar(insets.top),
    navigationBar: bar(insets.bottom),
  };
  // Made afresh per call, since the theme's name and the breakpoints are unknown until `configure`
  // has run.
  const runtime = () => ({ ...phone, themeName, breakpoint: findBreakpoint(Object.keys(widths)) });

  const settle = ({ variants = {}, ...style }: Style, chosen: Record<string, unknown>) => {
    // With `size: { small: { padding: 2 }, default: { padding: 6 } }`, choosing small gives 2 and
    // choosing nothing gives 6. Without a match or a default the variant adds nothing.
    const extra = Object.entries(variants).map(([name, options]) => options[String(chosen[name])] ?? options.default);
    // Later sources win: variants override the base style, and a later variant overrides an
    // earlier one. The new object keeps the given style unchanged.
    const all: Style = Object.assign({}, style, ...extra);
    for (const [key, value] of Object.entries(all)) {
      if (typeof value !== 'object' || value === null) continue;
      const names = Object.keys(value);
      // An object counts as a choice by width just when its keys are breakpoints without
      // exception. Others, such as a shadow's offset, stay whole. With breakpoints xs at 0 and md
      // at 600, `{ xs: 1, md: 2 }` becomes 1 in a window 400 wide.
      if (names.length === 0 || names.some((name) => !(name in widths))) continue;
      all[key] = (value as Record<string, unknown>)[findBreakpoint(names) ?? ''];
    }
    return all;
  };

  // The styles function runs once per `create`; choosing variants later settles its result again
  // without calling it.
  const create = (styles: MakeStyles | ReturnType<MakeStyles>) => {
    const made = typeof styles === 'function' ? styles(themes[themeName], runtime()) : styles;
    const choose = (chosen: Record<string, unknown>): object => {
      const sheet = Object.entries(made).map(([name, style]) => [
        name,
        typeof style === 'function'
          ? (...values: unknown[]) => settle(style(...values), chosen)
          : settle(style, chosen),
      ]);
      // `useVariants` returns a new sheet and leaves this one as it is. Defined this way it isn't
      // enumerable, so going through the sheet's keys meets just the styles.
      return Object.defineProperty(Object.fromEntries(sheet), 'useVariants', { value: choose });
    };
    return choose({});
  };

  return {
    UnistylesRuntime: {
      ...phone,
      orientation: 'portrait',
      // Getters, because `configure` replaces the variables: a plain property would keep the empty
      // values from the start.
      get breakpoints() {
        return widths;
      },
      get breakpoint() {
        return runtime().breakpoint;
      },
      get themeName() {
        return themeName;
      },
      get miniRuntime() {
        return runtime();
      },
      getTheme: (name = themeName) => themes[name],
      nativeSetRootViewBackgroundColor: nothing,
      setImmersiveModeNative: nothing,
      createHybridStatusBar: () => phone.statusBar,
      createHybridNavigationBar: () => phone.navigationBar,
    },
    UnistylesStyleSheet: {
      init: nothing,
      addChangeListener: () => nothing,
      create,
      configure: (config: Config) => {
        themes = config.themes ?? {};
        widths = config.breakpoints ?? {};
        const initial = config.settings?.initialTheme;
        // The initial theme may be a name or a function that gives one; without it the first
        // configured theme is taken.
        themeName = (typeof initial === 'function' ? initial() : initial) ?? Object.keys(themes)[0] ?? '';
      },
    },
    UnistylesShadowRegistry: {
      link: nothing,
      unlink: nothing,
      suspend: nothing,
      flush: nothing,
      setScopedTheme: nothing,
      getScopedTheme: nothing,
    },
  };
}
