/**
 * Gives each system a console log and warning prefixed with its own systemName, plus an
 * overridable SystemInit hook.
 */
export abstract class SystemBase {
  abstract systemName: string;

  SystemInit(): void {
    console.info('----系统初始化', this.systemName);
  }
  Log(...items: unknown[]): void {
    console.info(`\n${this.systemName}:---{\n`, ...items, '\n}');
  }
  Warn(...items: unknown[]): void {
    console.warn(`\n${this.systemName}:---{\n`, ...items, '\n}');
  }
}
