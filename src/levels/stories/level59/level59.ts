// Mother and wife are in the lake, and there is one bottle. Its cap says what to do: one more bottle.
import type { Node } from '../../../stage/node';
import type { TouchEvent } from '../../../stage/touch';
import { StoryLevel } from '../../baseScript/StoryLevel';
import type { dragSave } from './dragSave';

/** Seconds until whoever has no bottle goes down. */
const breath = 22;
/** From the feet up to the water's surface. */
const chest = 180;

/**
 * Node names in the scene and keys of `lines`; their number is also how many bottles it takes to
 * win.
 */
const people = ['Ren1', 'Ren2'];
/** Each speaks for herself. */
const lines: Record<string, Record<'glug' | 'safe' | 'holds' | 'has', string>> = {
  Ren1: { glug: 'mumGlug', safe: 'mumSafe', holds: 'mumHolds', has: 'mumHas' },
  Ren2: { glug: 'wifeGlug', safe: 'wifeSafe', holds: 'wifeHolds', has: 'wifeHas' },
};

/**
 * The way to the second bottle is changeGai, guaGai three times, then changePing2, which brings
 * Ping3; giveObjectToRen decides what a dropped thing does. Each ending turns canMove off before
 * it calls Win or Lose, so that no other ending can begin.
 */
export class level59 extends StoryLevel {
  /**
   * These three flags go off for a second after a tap, so that quick taps don't pile up sounds.
   */
  canClickRen = true;
  canClickPing = true;
  canClickQuan = true;
  /** Scratches done on the cap. */
  guaIndex = 0;
  /**
   * Read by dragSave, which lets GuaArea take a touch while a scratch is still playing.
   */
  isScratching = false;
  /** Strokes of the finger that have not yet taken their part of the foil. */
  private rubs = 0;
  /** Who holds a bottle, in order of rescue. */
  hasPingList: Node[] = [];

  override start(): void {
    super.start();
    this.scheduleOnce(() => this.tooLate(), breath);
  }

  protected override opens(): void {
    if (this.hasPingList.length > 0) return;
    this.sound('mumFirst');
    this.sound('wifeFirst');
  }

  /**
   * Goes by the name, not by the node itself.
   */
  private isServed(person: Node): boolean {
    return this.hasPingList.some(({ name }) => name === person.name);
  }

  private tooLate(): void {
    // The timer runs once. If the cap is just being pulled when it ends, this returns and nothing
    // starts it again, so there is no time limit from then on.
    if (!this.canMove) return;
    this.canMove = false;
    this.sound('clickRen');
    for (const person of people.map((name) => this.child(name))) {
      // Who holds a bottle stays afloat, though the level is lost all the same.
      if (!this.isServed(person)) void this.goesDown(person);
    }
    this.Lose();
  }

  private async goesDown(person: Node): Promise<void> {
    this.loop(person, 'Ren_NiShui_02');
    // The y is a place and not a distance: from -265 she sinks by 85.
    await this.move(person, 1, { y: -350, opacity: 0 });
  }

  // ---- taps

  clickRen({ target }: TouchEvent): void {
    const person = target as Node;
    if (!this.canMove || !this.canClickRen) return;
    this.canClickRen = false;
    this.scheduleOnce(() => {
      this.canClickRen = true;
    }, 1);
    this.sound('clickRen');
    const { glug, has } = lines[person.name];
    this.sound(this.isServed(person) ? has : glug);
    if (!this.isServed(person)) void this.glugs(person);
  }

  private async glugs(person: Node): Promise<void> {
    await this.play(person, 'Ren_NiShui_02');
    // While the clip played she may have been given a bottle or the level may have ended; looping
    // then would replace her new animation.
    if (!this.hadEnd && !this.isServed(person)) this.loop(person, 'Ren_NiShui_01');
  }

  clickPing(): void {
    if (!this.canMove || !this.canClickPing) return;
    this.canClickPing = false;
    this.scheduleOnce(() => {
      this.canClickPing = true;
    }, 1);
    this.sound('clickPing');
  }

  clickQuan(): void {
    if (!this.canMove || !this.canClickQuan) return;
    this.canClickQuan = false;
    this.scheduleOnce(() => {
      this.canClickQuan = true;
    }, 1);
    this.sound('clickQuan');
  }

  // ---- one more bottle

  /** The stroke on top of 瓶 is its cap. */
  async changeGai(stroke: Node): Promise<void> {
    const [holder] = this.hasPingList;
    // A bottle that has been given away can't move, and then its cap stays on. The first in the
    // list is the one who holds it, and she says so.
    if (!this.piece('Ping').canMove) {
      if (holder) this.sound(lines[holder.name].holds);
      return;
    }
    // Turned off before anything is awaited, so the stroke can't be pulled twice.
    this.piece(stroke).canMove = false;
    await this.locked(async () => {
      this.sound('clickPing');
      await this.move(stroke, 0.3, { x: 165, y: 0, opacity: 0 });
      this.sound('changeGai');
      this.hide(stroke);
      this.show('Gai');
      await this.move('Gai', 0.3, { opacity: 255, scale: 1 }, 'backOut');
    });
  }

  async guaGai(): Promise<void> {
    // Counted before the lock, so that a stroke made during a scratch isn't lost: the running loop
    // finds it. Two more strokes during the first scratch play Gai_Gua01, 02 and 03 in one go and
    // then call wins.
    this.rubs++;
    await this.locked(async () => {
      this.isScratching = true;
      for (; this.rubs > 0 && this.guaIndex < 3; this.rubs--) {
        this.guaIndex++;
        this.sound('gua');
        await this.play('Gai', `Gai_Gua0${this.guaIndex}`);
      }
      this.isScratching = false;
      if (this.guaIndex === 3) this.wins();
    });
  }

  private wins(): void {
    // Without the area no further rubbing can begin.
    this.hide('Gai/GuaArea');
    this.sound('efJin');
    this.sound('prize');
    this.show('ef_Jin');
    this.scheduleOnce(() => this.hide('ef_Jin'), 1);
    void this.play('Gai', 'Gai_Stand_02');
    this.show('Ping2');
  }

  /** The word on the cap is a real bottle, and the finger that has pulled it out carries it on. */
  changePing2(finger?: TouchEvent): void {
    if (!this.canMove) return;
    // Ping3 is placed and shown before it takes over the finger, so the drag goes on from the same
    // spot.
    this.child('Ping3').position = this.child('Ping2').position;
    this.show('Ping3');
    if (finger) this.piece('Ping3').takeOver(finger);
    this.hide('Ping2');
    this.sound('clickQuan');
    void this.move('Gai', 0.3, { opacity: 0 });
    void this.move('Ping3', 0.3, { scale: 1 }, 'backOut');
  }

  // ---- who gets what

  giveObjectToRen(item: Node, person: Node): void {
    if (this.isServed(person)) {
      this.sound(lines[person.name].has);
      // Undoes the canMove that `given` has turned off; otherwise the thing could not be picked up
      // again.
      (this.piece(item) as dragSave).moveToPrePos();
    } else if (item.name === 'Quan') void this.addQuan(item, person);
    else void this.addPing(item, person);
  }

  async addPing(bottle: Node, person: Node): Promise<void> {
    this.sound('pingAtRen');
    // Listed before anything moves, so that tooLate and a second gift already find her served.
    this.hasPingList.push(person);
    this.loop(person, 'Ren_DeJiu');
    void this.move(person, 0.4, { y: person.y + 30 }, 'backOut');
    // For Ren1 at (-150, -265) the bottle goes to (-255, -85), beside her at the water's surface,
    // while she rises to -235.
    void this.move(bottle, 0.3, { x: person.x - 105, y: person.y + chest });
    if (this.hasPingList.length < people.length) {
      this.sound(lines[person.name].safe);
      return;
    }
    this.canMove = false;
    this.Win();
    await this.wait(0.5);
    this.sound('win');
    this.sound('together');
  }

  async addQuan(ring: Node, person: Node): Promise<void> {
    // The ring loses whoever gets it, even when the other already has a bottle. Input stops at
    // once, but Lose comes only after the ring has arrived and leaked for a second.
    this.canMove = false;
    await this.move(ring, 0.3, { x: person.x + 100, y: person.y + chest });
    this.sound('louqi');
    this.sound('leaks');
    void this.play(ring, 'Quan_LouQi');
    await this.wait(1);
    this.sound('clickRen');
    this.Lose();
    void this.move(ring, 1, { y: -300, opacity: 0 });
    await this.goesDown(person);
  }
}
