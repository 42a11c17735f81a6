// Two parts make a character, and a tap takes it apart again. When all ten are used up, the workshop closes.
import { wiggle } from '../../../kit/wiggle';
import { distance, type Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { tweens } from '../../../stage/tween';
import { crossOut } from '../../baseScript/cross';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { columns, getMapWord, parts, waysToClear } from './characters';

interface Part {
  id: string;
  node: Node;
  startPos: Point;
}

/** A character on the shelf. */
interface Made {
  node: Node;
  parts: Part[];
  column: number;
}

/** A finger that went no further has tapped. */
const tapped = 24;
/** How near to a partner a part can be let go: on it, or a thumb's width beside it. */
const reach = 104;
/** Where the finished characters stand. */
const shelf = -95;

export class levelPVB_4 extends StoryLevel {
  AllWord: Part[] = [];
  CurrSelect: Part | null = null;
  private made: Made[] = [];

  override onLoad(): void {
    super.onLoad();
    this.AllWord = parts.map((id) => {
      const node = this.child(`WordLayer/${id}`);
      return { id, node, startPos: { x: node.x, y: node.y } };
    });
    for (const part of this.AllWord) this.follow(part);
  }

  protected override opens(): void {
    this.sound(this.isStuck ? 'stuck' : 'opens');
  }
  poke(): void {
    if (this.hadEnd) return;
    void this.react('worker', { clip: 'talks', idle: 'rest' });
    this.opens();
  }

  /** What is left can't be used up any more. */
  private get isStuck(): boolean {
    return waysToClear(this.left.map(({ id }) => id)).length === 0;
  }

  private get left(): Part[] {
    return this.AllWord.filter(({ node }) => node.active);
  }

  private follow(part: Part): void {
    const { node } = part;
    let from = { x: 0, y: 0 };
    node.add(OneFinger, {
      accepts: (event) => {
        event.stopPropagation();
        return !this.hadEnd;
      },
      begins: ({ location }) => {
        from = location;
        tweens.stop(node);
        node.zIndex = 2;
        void this.squash(node);
      },
      moves: (event) => {
        event.stopPropagation();
        const { x, y } = event.location;
        const { startPos } = part;
        node.position = { x: startPos.x + x - from.x, y: startPos.y + y - from.y };
      },
      ends: (event) => {
        event.stopPropagation();
        node.zIndex = 0;
        if (distance(node, part.startPos) < tapped) this.tap(part);
        else this.drop(part);
      },
    });
  }

  private async squash(node: Node): Promise<void> {
    await this.move(node, 0.1, { scaleX: 1.2, scaleY: 0.8 }, 'quadOut');
    await this.move(node, 0.1, { scaleX: 1, scaleY: 1 }, 'quadIn');
  }

  private tap(part: Part): void {
    const { CurrSelect: chosen } = this;
    this.goesHome(part);
    if (chosen && chosen !== part && getMapWord(chosen.id, part.id)) {
      this.merge(chosen, part);
      return;
    }
    this.choose(part);
    if (chosen && chosen !== part) this.refuses(part);
  }

  private refuses({ node, startPos }: Part): void {
    this.sound('mainSound/wrong');
    this.interrupt('none');
    void this.react('worker', { clip: 'refuses', idle: 'rest', rearm: 0.3 });
    wiggle(node);
    crossOut(this, 'WordLayer/cross', startPos);
  }

  private drop(part: Part): void {
    const home = distance(part.node, part.startPos);
    const near = this.left
      .filter((other) => other !== part)
      .map((other) => ({ other, away: distance(other.node, part.node) }))
      .filter(({ away }) => away < Math.min(reach, home))
      .sort((a, b) => a.away - b.away);
    const partner = near.find(({ other }) => getMapWord(other.id, part.id));
    if (partner) {
      this.merge(part, partner.other);
      return;
    }
    this.goesHome(part);
    if (near.length > 0) this.refuses(near[0].other);
  }

  private goesHome({ node, startPos }: Part): void {
    void this.move(node, 0.25, startPos, 'quadOut');
  }

  private choose(part: Part | null): void {
    if (part) this.sound('mainSound/clickWord');
    this.CurrSelect = part;
    for (const one of this.AllWord) one.node.child('chosen').active = one === part;
  }

  /** The character comes out where the second part lies, and takes its place on the shelf below. */
  private merge(first: Part, second: Part): void {
    const character = getMapWord(first.id, second.id) ?? '';
    const [own, other] = [second, first].map((part) => this.AllWord.indexOf(part) % columns);
    const taken = this.made.map(({ column }) => column);
    const free = [...Array(columns).keys()].filter((column) => !taken.includes(column));
    const nearest = [...free].sort((a, b) => Math.abs(a - own) - Math.abs(b - own))[0];
    const column = [own, other].find((one) => free.includes(one)) ?? nearest;
    this.choose(null);
    for (const { node } of [first, second]) node.active = false;
    this.sound('mainSound/pvb1');
    void this.react('worker', { clip: 'cheers', idle: 'rest', rearm: 0.3 });
    const become = this.child('WordLayer/becomLabel').clone();
    Object.assign(become, { name: character, active: true, position: second.startPos });
    const label = become.child('words').get(Label);
    if (label) label.text = character;
    this.child('WordLayer').addChild(become);
    const made = { node: become, parts: [first, second], column };
    this.made.push(made);
    void this.lands(made);
  }

  private async lands(made: Made): Promise<void> {
    const { node, column } = made;
    const { x } = this.AllWord[column].startPos;
    await this.move(node, 0.5, { x, y: shelf }, 'quadIn');
    void this.squash(node);
    node.add(OneFinger, { ends: () => this.takeApart(made) });
    this.CheckWin();
  }

  private takeApart(made: Made): void {
    if (this.hadEnd || !this.made.includes(made)) return;
    this.sound('mainSound/clickWord');
    this.made = this.made.filter((one) => one !== made);
    for (const part of made.parts) {
      Object.assign(part.node, { active: true, position: made.node.position });
      this.goesHome(part);
    }
    made.node.destroy();
  }

  private CheckWin(): void {
    if (this.left.length === 0) {
      this.sound('mainSound/zaojuwin');
      this.loop('worker', 'cheers');
      this.Win(2);
    } else if (this.isStuck) {
      // Nobody has to find that out alone.
      this.interrupt('stuck');
      for (const { node } of this.made) wiggle(node);
    }
  }

  /** Everything is taken apart; nothing is lost by that. */
  OnRestart(): void {
    for (const made of this.made) this.takeApart(made);
    this.choose(null);
  }
}
