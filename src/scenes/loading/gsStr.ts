/*
 * Adjusts the publisher's line to the host: hidden where the platform starts with 'bytedance',
 * replaced from the settings on vivo, and otherwise left as the scene wrote it.
 */
import { settings } from '../../engines/configs/settings';
import { device } from '../../engines/device';
import { services } from '../../engines/gameEngine';
import { Component } from '../../stage/component';
import type { Label } from '../../stage/looks';

/** The publisher's name, where a host wants or forbids it. */
export class gsStr extends Component {
  label: Label | null = null;

  override start(): void {
    console.info(services().ossSrv.getPlatform());
    if (!this.label) return;
    if (device.platform.startsWith('bytedance')) this.label.node.active = false;
    const { name, nameOnVivo } = settings.company;
    // Without a name of its own for vivo, the general one is shown.
    if (device.platform === 'vivo') this.label.text = nameOnVivo || name;
  }
}
