// Shows the node tree: every node has a container that follows it.
import { CanvasPool, Container, TexturePool } from 'pixi.js';
import { Look, Mask } from '../stage/looks';
import type { Node } from '../stage/node';
import { paintMask } from './mask';
import { painterOf } from './paint';
import type { Painter } from './painter';

/** Without a word about it, what was drawn with lines and shapes keeps its buffers. */
const whole = { children: true, context: true };

/**
 * What was shown for a node last time, to be compared with its present state.
 */
interface Shown {
  container: Container;
  look: Look | null;
  painter: Painter | null;
  children: readonly Node[];
  mask: Painter | null;
}

/**
 * Walks the tree from a given node downwards. Containers are made at the first visit and found
 * again by node; the weak map doesn't keep a node alive.
 */
export class View {
  private readonly shown = new WeakMap<Node, Shown>();

  /** Brings the container of a node and of all below it up to date. */
  update(node: Node): Container {
    const shown = this.shown.get(node) ?? this.begin(node);
    const { container } = shown;
    container.visible = node.active && node.opacity > 0;
    // Nothing below a hidden node is updated; it catches up when the node is seen again.
    if (!container.visible) return container;
    // Nodes count y upwards and pixi downwards, so y, angle and lean change their sign. Pixi takes
    // `angle` in degrees but `skew` in radians.
    container.position.set(node.x, -node.y);
    container.angle = -node.angle;
    container.skew.x = (-node.lean * Math.PI) / 180;
    container.scale.set(node.scaleX, node.scaleY);
    // Opacity runs to 255: 51 becomes an alpha of 0.2.
    container.alpha = node.opacity / 255;
    this.paint(node, shown);
    this.arrange(node, shown);
    this.mask(node, shown);
    return container;
  }

  private begin(node: Node): Shown {
    const container = new Container({ label: node.name });
    const shown = { container, look: null, painter: null, children: [], mask: null };
    this.shown.set(node, shown);
    return shown;
  }

  private paint(node: Node, shown: Shown): void {
    const look = node.get(Look);
    if (look !== shown.look) {
      shown.painter?.display.destroy(whole);
      shown.look = look;
      shown.painter = look && painterOf(look);
      // At the very back, so that the children are drawn over their parent's look.
      if (shown.painter) shown.container.addChildAt(shown.painter.display, 0);
    }
    if (!shown.painter || !look) return;
    shown.painter.display.visible = look.enabled;
    if (look.enabled) shown.painter.update(node);
  }

  private arrange(node: Node, shown: Shown): void {
    const children = node.drawOrder;
    // Children are updated even if the list is the same, since they can change by themselves.
    const views = children.map((child) => this.update(child));
    // Compared by identity: a list altered in place would count as unchanged.
    if (children === shown.children) return;
    for (const child of shown.children) {
      const old = this.shown.get(child)?.container;
      // A child that moved to another parent may already hang in that one's container and must not
      // be taken out of it.
      if (!old || old.parent !== shown.container || children.includes(child)) continue;
      // A valid child keeps its container, as it may be put into the tree again.
      if (child.isValid) shown.container.removeChild(old);
      else {
        old.destroy(whole);
        // Its texts would stay in memory for later ones of the same size.
        TexturePool.clear();
        CanvasPool.clear();
      }
    }
    shown.children = children;
    // Adding a container that is already here moves it to the end, so adding all in turn gives the
    // draw order.
    if (views.length > 0) shown.container.addChild(...views);
  }

  private mask(node: Node, shown: Shown): void {
    const mask = node.get(Mask);
    if (mask?.enabled && !shown.mask) {
      shown.mask = paintMask(mask);
      shown.container.addChild(shown.mask.display);
      shown.container.mask = shown.mask.display;
    } else if (!mask?.enabled && shown.mask) {
      // The container lets go of the mask before its display is destroyed.
      shown.container.mask = null;
      shown.mask.display.destroy();
      shown.mask = null;
    }
    shown.mask?.update(node);
  }
}
