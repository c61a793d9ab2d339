import type { ExpressionSpecification, Map as BrowserMap } from 'maplibre-gl';
import type { ShapeLayerStyle } from './types';

/*
 * A browser's map draws all pictures of a layer first and all its texts over them: those of covered pins would shine
 * through. There a picture and its text become one, under a name that says how to draw it.
 */

/** What all labels of a layer have in common. Lengths are points. */
interface Look {
  pictureScale: number;
  letterSize: number;
  fonts: string[];
  /** From the middle of the picture, to the right and down. */
  shift: [number, number];
}

const SEPARATOR = '\n';

/** Turns the texts that stand on pictures into names of labelled pictures. */
export function joinLabels(layer: ShapeLayerStyle): ShapeLayerStyle {
  if (layer.type !== 'symbol' || !layer.layout?.['icon-image'] || !layer.layout['text-field']) return layer;
  const { 'icon-image': picture, 'text-field': text, 'text-offset': offset, ...layout } = layer.layout;
  const { 'text-color': color = '#000', ...paint } = layer.paint ?? {};
  const [x = 0, y = 0] = toNumbers(paint['text-translate']);
  const [pictureX = 0, pictureY = 0] = toNumbers(paint['icon-translate']);
  const look: Look = {
    pictureScale: Number(layout['icon-size'] ?? 1),
    letterSize: Number(layout['text-size'] ?? 16),
    fonts: [layout['text-font'] ?? []].flat().map(String),
    shift: [x - pictureX, y - pictureY],
  };
  const parts = [JSON.stringify(look), picture, text, color, ['to-string', offset ?? ['literal', [0, 0]]]];
  const name = ['concat', ...parts.flatMap((part) => [part, SEPARATOR])] as ExpressionSpecification;
  return { ...layer, layout: { ...layout, 'icon-image': name } };
}

const toNumbers = (value: unknown) => (Array.isArray(value) ? value.map(Number) : []);

/** Adds the picture that such a name describes. */
export function addLabelledPicture(map: BrowserMap, name: string): void {
  const [look = '', pictureName = '', text, color = '', offset = ''] = name.split(SEPARATOR);
  const picture = text !== undefined && map.getImage(pictureName)?.data;
  if (!picture) return;
  const { pictureScale, letterSize, fonts, shift }: Look = JSON.parse(look);
  const [right, down]: [number, number] = JSON.parse(offset);

  const original = createDrawing(picture.width, picture.height);
  const pixels = Uint8ClampedArray.from(picture.data);
  original.putImageData(new ImageData(pixels, picture.width, picture.height), 0, 0);

  // From here on in points, as sharp as the screen.
  const density = window.devicePixelRatio;
  const [width, height] = [picture.width * pictureScale, picture.height * pictureScale];
  const drawing = createDrawing(width * density, height * density);
  drawing.scale(density, density);
  drawing.imageSmoothingQuality = 'high';
  drawing.drawImage(original.canvas, 0, 0, width, height);
  drawing.font = `600 ${letterSize}px ${[...fonts.map((font) => `"${font}"`), 'sans-serif'].join()}`;
  drawing.textAlign = 'center';
  drawing.textBaseline = 'middle';
  drawing.fillStyle = color;
  const [x, y] = [width / 2 + shift[0] + right * letterSize, height / 2 + shift[1] + down * letterSize];
  drawing.fillText(text, x, y);

  const { canvas } = drawing;
  const labelledPicture = drawing.getImageData(0, 0, canvas.width, canvas.height);
  map.addImage(name, labelledPicture, { pixelRatio: pictureScale * density });
}

function createDrawing(width: number, height: number): CanvasRenderingContext2D {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  return canvas.getContext('2d') as CanvasRenderingContext2D;
}
