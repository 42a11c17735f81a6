import type { Label } from '../../stage/looks';
import { superService } from '../libs/superService';

const levels = ['info', 'warn', 'error'] as const;
const shownLines = 30;

/** Repeats the log on the screen, for a phone without a console. Off by default. */
export class logService extends superService {
  className = '日志服务';
  private readonly lines: string[] = [];
  private screen: Label | null = null;
  private isListening = false;

  override async loadService(): Promise<void> {
    await super.loadService();
    if (this.isListening) return;
    this.isListening = true;
    for (const level of levels) {
      const write = console[level];
      console[level] = (...items: unknown[]) => {
        write(...items);
        this.keep(items.map(String).join(' '));
      };
    }
  }

  addScreenPrint(screen: Label): void {
    // The switch may have come with the configuration, after the start scene has looked at it.
    void this.loadService();
    this.screen = screen;
    this.show();
  }

  private keep(line: string): void {
    this.lines.push(line.slice(0, 80));
    if (this.lines.length > shownLines) this.lines.shift();
    this.show();
  }

  private show(): void {
    if (this.screen?.isValid) this.screen.text = this.lines.join('\n');
  }
}
