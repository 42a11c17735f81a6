// Pictures that come with no pack, such as those of ads.
import { Latest } from '../stage/latest';
import { addAtlas } from '../view/textures';

/** An evening shows many ads, but never more than two at once. */
const kept = new Latest(4);

/** Returns the name under which nodes can show it. */
export async function loadPicture(address: string): Promise<string> {
  await kept.load(address, async () => {
    const image = new Image();
    image.crossOrigin = 'anonymous';
    image.src = address;
    await image.decode();
    const { naturalWidth: width, naturalHeight: height } = image;
    const all: [number, number, number, number] = [0, 0, width, height];
    const frame = { box: all, full: all, units: [width, height] as [number, number] };
    return addAtlas(await createImageBitmap(image), { [address]: frame });
  });
  return address;
}
