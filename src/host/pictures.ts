// Pictures that come with no pack, such as those of ads.
import { addAtlas } from '../view/textures';

const known = new Set<string>();

export async function loadPicture(address: string): Promise<string> {
  if (known.has(address)) return address;
  const image = new Image();
  image.crossOrigin = 'anonymous';
  image.src = address;
  await image.decode();
  const { naturalWidth: width, naturalHeight: height } = image;
  addAtlas(await createImageBitmap(image), {
    [address]: { box: [0, 0, width, height], full: [0, 0, width, height], units: [width, height] },
  });
  known.add(address);
  return address;
}
