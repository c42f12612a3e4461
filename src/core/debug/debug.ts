type Level = 'error' | 'warn' | 'info';

/** Traces the app's inner life while someone develops it; silent until it is switched on. */
export class DebugLogger {
  private isEnabled = false;

  readonly stream = this.category('🌊 [STREAM]');
  readonly navigation = this.category('🧭 [NAV]');
  readonly animation = this.category('✨ [ANIM]');
  readonly service = this.category('🔍 [SERVICE]');
  readonly api = this.category('🚀 [API]');
  readonly auth = this.category('🔐 [AUTH]');
  readonly database = this.category('💾 [DB]');
  readonly storage = this.category('📦 [STORAGE]');
  readonly ui = this.category('🎨 [UI]');
  readonly performance = this.category('⚡ [PERF]');
  readonly notifications = this.category('🔔 [NOTIF]');
  readonly state = this.category('📊 [STATE]');
  readonly lifecycle = this.category('♻️ [LIFECYCLE]');
  readonly transform = this.category('🔄 [TRANSFORM]');
  readonly external = this.category('📍 [EXTERNAL]');

  custom(name: string, message: string, data?: unknown, level?: Level): void {
    this.log(`🔧 [${name.toUpperCase()}]`, message, data, level);
  }

  get enabled(): boolean {
    return this.isEnabled;
  }

  setEnabled(enabled: boolean): void {
    this.isEnabled = enabled;
  }

  /** Prints errors and warnings only: "info" marks a call that isn't worth a line of its own. */
  log(tag: string, message: string, data?: unknown, level: Level = 'info'): void {
    if (!this.isEnabled || level === 'info') return;
    const time = new Date().toISOString().slice(11, 23);
    console[level](`[${time}] ${tag} ${message}`, data ?? '');
  }

  private category(tag: string) {
    return (message: string, data?: unknown, level?: Level): void => this.log(tag, message, data, level);
  }
}

export const debug = new DebugLogger();
