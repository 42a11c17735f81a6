/**
 * Gives services a name that marks their start and messages in the console.
 */
export abstract class ServicesBase {
  abstract serviceName: string;

  async ServiceInit(): Promise<void> {
    console.info('----服务初始化', this.serviceName);
  }
  Log(...items: unknown[]): void {
    console.info(`\n${this.serviceName}:---{\n`, ...items, '\n}');
  }
}
