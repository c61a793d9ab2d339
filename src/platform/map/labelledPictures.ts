import type { ExpressionSpecification, Map as BrowserMap } from 'maplibre-gl';
import type { ShapeLayerStyle } from './types';

/*
 * The browser's map library renders all texts of a layer above all its images, so the texts of covered pins would show.
 * Instead, each text is drawn into a copy of its image. The name of the copy contains all that is needed to draw it.
 */

/** The style that all labels of a layer share. Lengths are in points. */
interface Look {
  pictureScale: number;
  letterSize: number;
  fonts: string[];
  /** The text's distance from the centre of the picture, to the right and down. */
  shift: [number, number];
}

const SEPARATOR = '\n';

/** Replaces the images and texts of a layer by the names of labelled pictures. */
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

/** Draws the labelled picture with this name and adds it to the map. */
export function addLabelledPicture(map: BrowserMap, name: string): void {
  const [look = '', pictureName = '', text, color = '', offset = ''] = name.split(SEPARATOR);
  const picture = text !== undefined && map.getImage(pictureName)?.data;
  if (!picture) return;
  const { pictureScale, letterSize, fonts, shift }: Look = JSON.parse(look);
  const [right, down]: [number, number] = JSON.parse(offset);

  const original = createDrawing(picture.width, picture.height);
  const pixels = Uint8ClampedArray.from(picture.data);
  original.putImageData(new ImageData(pixels, picture.width, picture.height), 0, 0);

  // Draw in points from here on, at the screen's pixel density.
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
