/** The Lottie animation of the logo, which splits in the middle; its halves move out to the left and right. */

const CANVAS = { width: 2340, height: 5064 };
const CENTRE = { x: CANVAS.width / 2, y: CANVAS.height / 2 };
const SCALE = 1.7;
const END_FRAME = 60;
const NUDGE = 40;
const DEPARTURE = 1330;

/** The keyframes' "in-out circular" easing. Lottie expressions would be shorter, but phones ignore them. */
const EASING = { o: { x: 0.785, y: 0.135 }, i: { x: 0.15, y: 0.86 } };

interface Artwork {
  width: number;
  height: number;
  /** The distance from the left edge to where the halves meet, in pixels. */
  seam: number;
  leftHalf: Buffer;
  rightHalf: Buffer;
}

export function buildAnimation({ width, height, seam, leftHalf, rightHalf }: Artwork) {
  const canvasSeam = Math.round(CENTRE.x + (seam - width / 2) * SCALE);
  const windowHeight = Math.ceil(height * SCALE);
  const image = (id: string, png: Buffer) => ({
    id,
    w: width,
    h: height,
    u: '',
    p: `data:image/png;base64,${png.toString('base64')}`,
    e: 1,
  });
  const half = (name: string, assetId: string, direction: 1 | -1) => ({
    ty: 2,
    nm: name,
    refId: assetId,
    tt: 1,
    ks: {
      o: animate([25, [100]], [40, [30]]),
      r: still(0),
      p: animate(
        ...([
          [12, 0],
          [18, NUDGE],
          [25, 0],
          [48, DEPARTURE],
        ].map(([frame = 0, distance = 0]) => [
          frame,
          [CENTRE.x + direction * distance, CENTRE.y, 0],
        ]) as Keyframe[]),
      ),
      a: still([width / 2, height / 2, 0]),
      s: still([SCALE * 100, SCALE * 100, 100]),
    },
  });
  const window = (name: string, left: number, right: number) => ({
    ty: 1,
    nm: name,
    td: 1,
    sw: right - left,
    sh: windowHeight,
    sc: '#ffffff',
    ks: {
      o: still(100),
      r: still(0),
      p: still([left, CENTRE.y - windowHeight / 2, 0]),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
  });
  const layers = [
    window('left window', 0, canvasSeam),
    half('left half', 'left', -1),
    window('right window', canvasSeam, CANVAS.width),
    half('right half', 'right', 1),
  ];

  return {
    v: '4.8.0',
    fr: 30,
    ip: 0,
    op: END_FRAME,
    w: CANVAS.width,
    h: CANVAS.height,
    nm: 'Velmaro',
    ddd: 0,
    assets: [image('left', leftHalf), image('right', rightHalf)],
    layers: layers.map((layer, index) => ({
      ind: index + 1,
      ddd: 0,
      sr: 1,
      ao: 0,
      bm: 0,
      ip: 0,
      op: END_FRAME,
      st: 0,
      ...layer,
    })),
  };
}

type Keyframe = [frame: number, value: number[]];

function still(value: number | number[]) {
  return { a: 0, k: value };
}

function animate(...keyframes: Keyframe[]) {
  return {
    a: 1,
    k: keyframes.map(([frame, value], index) => ({
      t: frame,
      s: value,
      ...(index < keyframes.length - 1 && EASING),
    })),
  };
}
