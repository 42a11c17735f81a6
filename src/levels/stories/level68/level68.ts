// A porridge (粥) of water: its 米 is gone. It sits in 咪, as the whiskers of a kitten.
import { loosen } from '../../../kit/pieces';
import { Button } from '../../../stage/button';
import { StoryLevel } from '../../baseScript/StoryLevel';

/** Over the pot, and in it. */
const over = { x: 100, y: 210 };
const inside = { x: 100, y: 70, scale: 0 };

export class level68 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  /** Something is on its way into the porridge, or the rice is out. */
  isMove = false;
  /** The rice is out, and goes in when it is let go. */
  isSureClickShi = false;

  protected override opens(): void {
    if (!this.isMove) this.sound('thin');
  }

  moveJiaoToTarget(): void {
    if (this.isMove) return;
    this.isMove = true;
    this.sound('hot');
    void this.steps('jiao', [
      [0.6, () => void this.move('jiao', 1, over, 'quadOut')],
      [2.1, () => void this.move('jiao', 0.7, inside, 'quadIn')],
      [2.6, () => this.sound('lajiao_fangjin_zhou')],
      [3.1, () => this.loop('zhou', 'Zhou_Hong')],
      [4.6, () => this.taste()],
      [5.9, () => this.spoilt('he_la_keshou', 'Ren_La')],
    ]);
  }

  moveYanToTarget(): void {
    if (this.isMove) return;
    this.isMove = true;
    this.sound('salt');
    void this.move('yan', 1, over, 'quadOut');
    void this.steps('yan', [
      [1.3, () => void this.move('yan', 0.4, { angle: 130 })],
      [1.8, () => this.sound('yan_shayan')],
      [3.45, () => this.loop('zhou', 'Zhou_Lv')],
      [3.45, () => void this.move('yan', 0.4, { angle: 0 })],
      [4.45, () => this.taste()],
      [6.45, () => this.spoilt('he_xianzhou', 'Ren_Xian')],
    ]);
  }

  /** The kitten goes in as a whole, or only its rice when that is out. */
  moveShiToTarget(): void {
    if (this.isSureClickShi) this.addRice();
    else if (!this.isMove) this.addKitten();
  }

  private addKitten(): void {
    this.isMove = true;
    this.sound('miao');
    void this.move('shi', 1, { ...over, scale: 0.7 }, 'quadOut');
    void this.steps('shi', [
      [2, () => void this.move('shi', 0.2, { ...inside, scale: 0.4 }, 'quadIn')],
      [2.1, () => this.sound('shi_za_zhou')],
      [2.2, () => this.bathes()],
      [2.8, () => this.taste()],
      [4.25, () => this.spoilt('he_shizhou', 'Ren_Mao')],
    ]);
  }
  private bathes(): void {
    this.child('shi').opacity = 0;
    this.loop('zhou', 'Zhou_He');
  }

  /** The whiskers come off, and are rice. */
  pullOut(): void {
    this.isMove = true;
    this.isSureClickShi = true;
    // What is left of the kitten stays where it is.
    Object.assign(this.child('shi/tou').get(Button) ?? {}, { interactable: false });
    const rice = this.child('shi/wei');
    const place = rice.worldPosition;
    this.node.addChild(rice);
    rice.worldPosition = place;
    loosen(rice);
    this.sound('m_nachu');
    this.sound('whiskers');
  }

  private addRice(): void {
    this.isSureClickShi = false;
    void this.move('wei', 1, { ...over, scale: 0.7 }, 'quadOut');
    void this.steps('zhou', [
      [2, () => void this.move('wei', 0.2, inside, 'quadIn')],
      [2.1, () => this.sound('lajiao_fangjin_zhou')],
      [3.7, () => this.boils()],
      [6.2, () => this.taste()],
      [8.7, () => this.enjoys()],
    ]);
  }
  private boils(): void {
    this.loop('zhou', 'Zhou_FeiTeng');
    void this.move('zhou/full', 0.6, { opacity: 255 });
    this.sound('m_fang_zhou');
  }

  private taste(): void {
    this.sound('hezhou');
    this.loop('ren', 'Ren_He');
  }
  private spoilt(says: string, clip: string): void {
    this.sound(says);
    this.loop('ren', clip);
    this.Lose(3);
  }
  private enjoys(): void {
    this.sound('he_rezhou');
    this.loop('ren', 'Ren_Le');
    this.Win(3);
  }

  pokeTaster(): void {
    this.opens();
  }
}
