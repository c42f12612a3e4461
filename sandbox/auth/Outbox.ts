export type Message = { to: string; code: string; sentAt: string };

const kept = 500;

/** Where the codes go that a real back end would send to phones and mailboxes. */
export class Outbox {
  private readonly messages: Message[] = [];
  private readonly print: (line: string) => void;

  constructor(print: (line: string) => void) {
    this.print = print;
  }

  send(to: string, code: string): void {
    this.messages.unshift({ to, code, sentAt: new Date().toISOString() });
    this.messages.length = Math.min(this.messages.length, kept);
    this.print(`  Code for ${to}: ${code}`);
  }

  /** Latest first. */
  read(to?: string | null): Message[] {
    return to ? this.messages.filter((message) => message.to === to) : this.messages;
  }
}
