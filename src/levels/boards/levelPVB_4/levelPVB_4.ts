// Two parts make a character. When all ten are used up, the workshop closes.
import { wiggle } from '../../../kit/wiggle';
import { distance, type Point } from '../../../stage/geometry';
import { Label } from '../../../stage/looks';
import type { Node } from '../../../stage/node';
import { tweens } from '../../../stage/tween';
import { crossOut } from '../../baseScript/cross';
import { takes } from '../../baseScript/host';
import { OneFinger } from '../../baseScript/OneFinger';
import { StoryLevel } from '../../baseScript/StoryLevel';
import { columns, getMapWord, parts } from './characters';

/**
 * The id counts from 1 and is both the node's name and half of a key in the character table. Home
 * is startPos, read once at load.
 */
interface Part {
  id: number;
  node: Node;
  startPos: Point;
}

/** A finger that went no further has tapped. */
const tapped = 24;
/** How near to a partner a part can be let go: on it, or a thumb's width beside it. */
const reach = 104;
/** Where the finished characters stand. */
const shelf = -95;

/**
 * Each part follows its own finger, and letting go is either a tap, which chooses or pairs, or a
 * drop onto a partner. Both ways end in merge, which hides the two parts and sends their character
 * to the shelf. The win is checked after each landing.
 */
export class levelPVB_4 extends StoryLevel {
  protected override readonly rippleBelow = 0;
  /**
   * In the order of the ids, so the part with id 3 is at index 2.
   */
  AllWord: Part[] = [];
  /**
   * Set through choose, which keeps the frames on the board in step with it.
   */
  CurrSelect: Part | null = null;
  /** Columns of the shelf where a character stands. */
  private readonly taken = new Set<number>();
  /** Characters on their way to the shelf. */
  private dropping = 0;

  override onLoad(): void {
    super.onLoad();
    this.AllWord = parts.map((_, i) => {
      const node = this.child(`WordLayer/${i + 1}`);
      return { id: i + 1, node, startPos: node.position };
    });
    for (const part of this.AllWord) this.follow(part);
  }

  protected override opens(): void {
    this.sound('opens');
  }

  /**
   * A used-up part is a hidden node; nothing else records it.
   */
  private get left(): Part[] {
    return this.AllWord.filter(({ node }) => node.active);
  }

  private follow(part: Part): void {
    const { node } = part;
    // One start point per part, so several fingers can drag at once.
    let from = { x: 0, y: 0 };
    node.add(OneFinger, {
      accepts: (event) => {
        event.stopPropagation();
        return !this.hadEnd;
      },
      begins: ({ location }) => {
        from = location;
        // A part still gliding home would otherwise be moved by the glide and the finger together.
        tweens.stop(node);
        node.zIndex = 2;
        void this.squash(node);
      },
      moves: (event) => {
        event.stopPropagation();
        const { x, y } = event.location;
        const { startPos } = part;
        // Reckoned from home, not step by step: a finger that went 30 to the right puts the part
        // 30 to the right of its place.
        node.position = { x: startPos.x + x - from.x, y: startPos.y + y - from.y };
      },
      ends: (event) => {
        event.stopPropagation();
        node.zIndex = 0;
        // What counts is the distance from home at the end: 20 is a tap, 24 already a drop.
        if (distance(node, part.startPos) < tapped) this.tap(part);
        else this.drop(part);
      },
      // Neither tap nor drop: the part just returns, and the choice stays as it was.
      givesWay: () => {
        node.zIndex = 0;
        this.goesHome(part);
      },
    });
  }

  private async squash(node: Node): Promise<void> {
    await this.move(node, 0.1, { scaleX: 1.2, scaleY: 0.8 }, 'quadOut');
    await this.move(node, 0.1, { scaleX: 1, scaleY: 1 }, 'quadIn');
  }

  /**
   * A part makes no pair with itself, so tapping the chosen one leaves it chosen. After a wrong
   * pair the part tapped last is the new choice.
   */
  private tap(part: Part): void {
    const { CurrSelect: chosen } = this;
    if (chosen && getMapWord(chosen.id, part.id)) {
      this.merge(chosen, part);
      return;
    }
    this.goesHome(part);
    this.choose(part);
    if (chosen && chosen !== part) this.refuses(part);
  }

  private refuses({ node, startPos }: Part): void {
    this.sound('mainSound/wrong');
    this.interrupt('none');
    void this.react('host', { ...takes(false), rearm: 0.3 });
    wiggle(node);
    // The cross goes to the part's home, as the node itself may be away from it.
    crossOut(this, 'WordLayer/cross', startPos);
  }

  /** Only the nearest part counts, and none when it is still nearest to its own place. */
  private drop(part: Part): void {
    const away = ({ node }: Part) => distance(node, part.node);
    const [nearest] = this.left
      .filter((other) => other !== part && away(other) < reach)
      .sort((a, b) => away(a) - away(b));
    // Dragged 150 and let go 60 from a partner, it is meant; dragged 40 and let go 90 from one, it
    // is not. With nobody in reach, nearest is undefined and the part goes home.
    const isMeant = nearest && away(nearest) < distance(part.node, part.startPos);
    if (isMeant && getMapWord(nearest.id, part.id)) {
      this.merge(part, nearest);
      return;
    }
    this.goesHome(part);
    if (isMeant) this.refuses(nearest);
  }

  private goesHome({ node, startPos }: Part): void {
    void this.move(node, 0.5, startPos, 'quadOut');
  }

  private choose(part: Part | null): void {
    if (part) this.sound('mainSound/clickWord');
    this.CurrSelect = part;
    // Null matches no part, so it takes away all frames, without a click.
    for (const one of this.AllWord) one.node.child('chosen').active = one === part;
  }

  /** The character comes out where the second part lies, and takes its place on the shelf below. */
  private merge(first: Part, second: Part): void {
    const character = getMapWord(first.id, second.id) ?? '';
    // Columns count from 0. With 10 dropped on 3, own is 2 and other is 4; if both are taken, the
    // free column nearest to 2 is used.
    const [own, other] = [second, first].map(({ id }) => (id - 1) % columns);
    const free = [...Array(columns).keys()].filter((column) => !this.taken.has(column));
    const nearest = [...free].sort((a, b) => Math.abs(a - own) - Math.abs(b - own))[0];
    const column = [own, other].find((one) => free.includes(one)) ?? nearest;
    // Taken before the flight starts, so that a second merge meanwhile picks another column.
    this.taken.add(column);
    this.choose(null);
    for (const { node } of [first, second]) node.active = false;
    this.sound('mainSound/pvb1');
    void this.react('host', { ...takes(true), rearm: 0.3 });
    const become = this.child('WordLayer/becomLabel').clone();
    // The name lets the finished character be found, as in WordLayer/刘.
    Object.assign(become, { name: character, active: true, position: second.startPos });
    const label = become.child('words').get(Label);
    if (label) label.text = character;
    this.child('WordLayer').addChild(become);
    // The first five parts form one row, so the index of a column gives its x.
    void this.lands(become, this.AllWord[column].startPos.x);
  }

  private async lands(become: Node, x: number): Promise<void> {
    // A counter, not a flag, since two characters can fly at once: the first to land still finds 1
    // here and does not win.
    this.dropping++;
    await this.move(become, 0.5, { x, y: shelf }, 'quadIn');
    this.dropping--;
    void this.squash(become);
    this.CheckWin();
  }

  private CheckWin(): void {
    if (this.left.length > 0 || this.dropping > 0) return;
    this.sound('mainSound/zaojuwin');
    this.loop('host', 'cheers');
    this.Win(2);
  }

  /** Whoever begins anew has lost; while anything moves the button does nothing. */
  OnRestart(): void {
    const isStill = this.left.every(({ node, startPos }) => distance(node, startPos) < 1);
    if (isStill && this.dropping === 0) this.Lose(0.1);
  }
}
