// A dog that eats nothing but dog food. Its own barks (汪 and 汪) are the food.
import { Collider } from '../../../stage/contacts';
import { StoryLevel } from '../../baseScript/StoryLevel';

/**
 * Indexed by the number of earlier barks; from the fifth on clickDog falls back to 'clickDog2'.
 */
const barks = ['clickDog1', 'clickDog2', 'clickDog3', 'clickDog3'];
/** Where the barks land. */
const landings = [
  { x: -245, y: 250 },
  { x: -215, y: 50 },
];
/** Its mouth. */
const mouth = { x: 55, y: -50 };

/**
 * The third and the fourth bark become Wang1 and Wang2, changeWang joins them into GouLiang, and
 * feeding that to the dog wins. Any of the other three foods loses.
 */
export class level52 extends StoryLevel {
  /**
   * Holds back further barks only. Food can still be dropped while the dog barks, so clickDog
   * checks the running clip before it returns to Gou_Stand.
   */
  canClickGou = true;
  clickDogTime = 0;
  curShowWangNum = 0;

  protected override opens(): void {
    this.sound(this.child('GouLiang').active ? 'smells' : 'hungry');
  }

  /** It barks as often as one likes; the third and the fourth are loud enough to stay. */
  async clickDog(): Promise<void> {
    if (!this.canMove || !this.canClickGou) return;
    this.canClickGou = false;
    // Keeps the count from before this tap, so the third and fourth barks are 2 and 3 below.
    const time = this.clickDogTime++;
    this.sound(barks[time] ?? 'clickDog2');
    await this.play('Dog', 'Gou_Jiao');
    // Whatever it has got to eat meanwhile is not cut off.
    if (this.actor('Dog').animation === 'Gou_Jiao') this.loop('Dog', 'Gou_Stand');
    // Not awaited, so canClickGou is given back while the bark is still on its way.
    if (time === 2 || time === 3) void this.ShowWang();
    // The first bark keeps the dog deaf to taps for another 2.7 seconds.
    if (time === 0) await this.wait(2.7);
    this.canClickGou = true;
  }

  private async ShowWang(): Promise<void> {
    await this.locked(async () => {
      // The order matters: the first call takes landings[0], raises the count to 1 and then finds
      // Wang1. There are two landings and two nodes, which is why just two barks call this.
      const place = landings[this.curShowWangNum++];
      const bark = this.child(`Wang${this.curShowWangNum}`);
      Object.assign(bark, { ...mouth, scale: 0.1 });
      this.show(bark);
      this.sound('appears');
      await this.move(bark, 1, { ...place, scale: 1 }, 'backOut');
      // The scene creates the collider switched off. It is switched on after the landing, so a
      // bark cannot join the other one in flight.
      const area = bark.get(Collider);
      if (area) area.enabled = true;
    });
  }

  touchObject(name: string): void {
    const clips: Record<string, [sound: string, clip: string, idle: string, rearm: number]> = {
      Rou: ['clickRou', 'Rou_Dou', 'Rou_Stand', 2],
      Yu: ['clickYu', 'Yu_Dou', 'Yu_Stand', 2],
      Shi: ['clickShi', 'Shi_Dou', 'Shi_Stand', 1.5],
    };
    // A new food needs a row here and in the steps of objectInDog.
    const [sound, clip, idle, rearm] = clips[name];
    const { x, y } = this.child(name);
    // This is the node called mouth, not the constant: it carries the voice of the foods, so it
    // moves to 75 above the one touched.
    this.child('mouth').position = { x, y: y + 75 };
    void this.react(name, { sound, clip, idle, rearm });
  }

  /** Two barks are a biscuit. */
  async changeWang(): Promise<void> {
    await this.locked(async () => {
      const { x, y } = this.child('Wang2');
      // Wang1 goes to Wang2 whichever was dragged, so the biscuit appears where Wang2 lay.
      await this.move('Wang1', 0.3, { x, y });
      const gone = { opacity: 0, scale: 0 };
      await this.together(this.move('Wang1', 0.5, gone), this.move('Wang2', 0.5, gone));
      this.hide('Wang1', 'Wang2');
      const biscuit = this.child('GouLiang');
      Object.assign(biscuit, { x, y, scale: 0 });
      this.show(biscuit);
      await this.move(biscuit, 0.5, { scale: 1 }, 'backOut');
      this.sound('compose');
      this.sound('smells');
      await this.play(biscuit, 'Wang_Wang');
    });
  }

  objectInDog(name: string): void {
    if (!this.canMove || this.hadEnd) return;
    // Not given back here, because each of the four steps ends in Win or Lose.
    this.canMove = false;
    const steps: Record<string, () => Promise<void>> = {
      Rou: () => this.rouInDog(),
      Yu: () => this.yuInDog(),
      Shi: () => this.shiInDog(),
      GouLiang: () => this.wangInDog(),
    };
    void steps[name]();
  }

  /** The second clip comes while the dog still deals with the food. */
  private sounds(first: string, second: string, seconds: number): void {
    // The second sound runs on a timer, so the caller can start the dog's clip at once.
    this.sound(first);
    this.scheduleOnce(() => this.sound(second), seconds);
  }

  private async rouInDog(): Promise<void> {
    await this.move('Rou', 0.5, { ...mouth, scale: 0 });
    this.sounds('dogMeat', 'dogMeat2', 1);
    await this.play('Dog', 'Gou_ChiRou');
    // The meat shrank to nothing in the mouth; now it comes out again at full size, lying on its
    // side.
    await this.move('Rou', 0.5, { x: -160, y: -230, scale: 1, angle: 90 });
    this.Lose();
  }

  private async yuInDog(): Promise<void> {
    await this.move('Yu', 0.5, { x: mouth.x, y: mouth.y - 75 });
    this.sounds('dogBit', 'dogBit2', 0.6);
    await this.play('Dog', 'Gou_ErGuang');
    // Not awaited, so the dog is already dizzy while the fish flies to x = -700, well outside a
    // scene that is 750 wide.
    void this.play('Dog', 'Gou_Yun');
    await this.move('Yu', 1, { x: -700, y: 180, angle: 360 });
    this.Lose();
  }

  private async shiInDog(): Promise<void> {
    await this.move('Shi', 0.5, { x: mouth.x, y: mouth.y - 140 });
    this.sounds('dogXiu', 'dogXiu2', 1);
    await this.play('Dog', 'Gou_Wen');
    void this.play('Dog', 'Gou_Yun');
    void this.move('Shi', 0.7, { x: 110, y: -425 }, 'quadIn');
    this.Lose();
  }

  private async wangInDog(): Promise<void> {
    await this.move('GouLiang', 0.5, { ...mouth, scale: 0 });
    this.sounds('dogEat', 'win', 2);
    // Awaited, so the win comes only after the dog has finished eating.
    await this.play('Dog', 'Gou_BingGan');
    this.loop('Dog', 'Gou_Le');
    this.show('hearts');
    this.Win();
  }
}
