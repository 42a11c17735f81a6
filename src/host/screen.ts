// The canvas on the page: its size, its frames, and what can be seen of the stage.
import { autoDetectRenderer, Container, canvasUtils, type Renderer } from 'pixi.js';
import { EditBox } from '../stage/edit-box';
import { stage } from '../stage/stage';
import { drawStillsBy } from '../view/still';
import { View } from '../view/view';
import { everyFrame } from './frames';

export interface ScreenOptions {
  /** The better one for the machine when not told. */
  renderer?: 'webgl' | 'canvas';
  /** Nothing moves or is drawn by itself, so that two runs are alike. */
  stepped?: boolean;
}

/** Room for notches and system bars, as the page's style sheet sees it. */
function safeArea(): Record<'top' | 'right' | 'bottom' | 'left', number> {
  const style = getComputedStyle(document.documentElement);
  const read = (side: string) => Number.parseFloat(style.getPropertyValue(`--safe-${side}`)) || 0;
  return { top: read('top'), right: read('right'), bottom: read('bottom'), left: read('left') };
}

/** Where no graphics chip draws WebGL, the plain canvas is some five times faster. */
function fastest(): 'webgl' | 'canvas' {
  const canvas = document.createElement('canvas');
  const gl = canvas.getContext('webgl', { failIfMajorPerformanceCaveat: true });
  if (!gl) return 'canvas';
  // Some browsers say yes all the same.
  const names = gl.getExtension('WEBGL_debug_renderer_info');
  const chip = String(gl.getParameter(names?.UNMASKED_RENDERER_WEBGL ?? gl.RENDERER));
  // Browsers allow few of them at a time.
  gl.getExtension('WEBGL_lose_context')?.loseContext();
  return /swiftshader|llvmpipe|softpipe|software|basic render/i.test(chip) ? 'canvas' : 'webgl';
}

export class Screen {
  private readonly root = new Container();
  private readonly view = new View();

  private constructor(
    private readonly renderer: Renderer,
    private readonly stepped: boolean,
  ) {}

  static async open(parent: HTMLElement, options: ScreenOptions = {}): Promise<Screen> {
    const renderer = await autoDetectRenderer({
      preference: options.renderer ?? fastest(),
      background: '#fff3d6',
      antialias: true,
      autoDensity: true,
      // It begins with 800 x 600 and misses a change of units that leaves as many pixels.
      width: 1,
      height: 1,
    });
    if (renderer.name === 'canvas') {
      // Found out by reading pixels, which some browsers answer with noise: areas had stripes then.
      canvasUtils.canUseMultiply = true;
      drawStillsBy(renderer as Renderer);
    }
    renderer.canvas.style.touchAction = 'none';
    parent.append(renderer.canvas as HTMLCanvasElement);
    const screen = new Screen(renderer as Renderer, options.stepped ?? false);
    screen.fit();
    window.addEventListener('resize', () => screen.fit());
    if (!screen.stepped) {
      everyFrame((seconds) => {
        stage.step(seconds);
        screen.draw();
      });
    }
    return screen;
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas as HTMLCanvasElement;
  }

  /** Fills the window. */
  fit(): void {
    const [width, height] = [window.innerWidth, window.innerHeight];
    // Some apps open the page before they show it.
    if (width === 0 || height === 0) return;
    // Some browsers take the room for the keyboard from the window: what was there stays behind it.
    const { canvas } = this;
    const isCovered = width === canvas.offsetWidth && height < canvas.offsetHeight;
    if (EditBox.current && isCovered) return;
    const ratio = Math.min(window.devicePixelRatio || 1, 3);
    stage.resize(width, height, safeArea(), ratio);
    const unit = stage.resolution / ratio;
    // Sizes are in design units and the resolution makes up for it: that keeps texts sharp.
    this.renderer.resize(width / unit, height / unit, stage.resolution);
    this.canvas.style.width = `${width}px`;
    this.canvas.style.height = `${height}px`;
    this.root.position.set(width / unit / 2, height / unit / 2);
    if (this.stepped) this.draw();
  }

  draw(): void {
    const { world } = stage;
    const container = this.view.update(world);
    container.position.set(0, 0);
    if (container.parent !== this.root) {
      this.root.removeChildren();
      this.root.addChild(container);
    }
    this.renderer.render(this.root);
  }

  /** From a point of the page to design units from the lower left corner of what can be seen. */
  toStage(pageX: number, pageY: number): { x: number; y: number } {
    const box = this.canvas.getBoundingClientRect();
    const unit = box.height / stage.visible.height;
    const { width, height } = stage.visible;
    return {
      x: (pageX - box.left - box.width / 2) / unit + width / 2,
      y: height - (pageY - box.top) / unit,
    };
  }

  /** From design units to the page, for what lies above the canvas. */
  toPage({ x, y }: { x: number; y: number }): { x: number; y: number; unit: number } {
    const box = this.canvas.getBoundingClientRect();
    const unit = box.height / stage.visible.height;
    return {
      x: box.left + box.width / 2 + (x - stage.visible.width / 2) * unit,
      y: box.top + (stage.visible.height - y) * unit,
      unit,
    };
  }
}
