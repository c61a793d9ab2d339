/**
 * Creates the logo, the app icons and the logo animation from `assets/logo-mark.svg` and `word.svg`. After a change of
 * these files, run `npx tsx scripts/brand/draw.ts`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { buildAnimation } from './animation';
import { encodePng, type Colour } from './png';

const ASSETS = join(__dirname, '../../assets');
const BLUE: Colour = [0x00, 0x69, 0xd8];
const WHITE: Colour = [0xff, 0xff, 0xff];

interface SvgComponent {
  width: number;
  height: number;
  content: string;
}

const mark: SvgComponent = { width: 48, height: 48, content: readContent(join(ASSETS, 'logo-mark.svg')) };
const word = readContent(join(__dirname, 'word.svg'));

/** The logo mark is the first letter of the logo's word. */
const logo: SvgComponent = {
  width: 136,
  height: 46,
  content: `<g transform="translate(-3.26 4.43) scale(.79)">${mark.content}</g>${word}`,
};
/** The animation splits the logo between "l" and "m". */
const LOGO_SEAM = 57.4;

const SPLASH = { width: 959, height: 278 };

function readContent(path: string) {
  return readFileSync(path, 'utf8')
    .replace(/<\/?svg[^>]*>/g, '')
    .replace(/\s*\n\s*/g, '');
}

/** Centres a drawing in a picture. `share` is its width as a share of the picture's. */
function place(
  { width, height, content }: SvgComponent,
  picture: { width: number; height: number },
  share: number,
) {
  const scale = (picture.width * share) / width;
  const left = (picture.width - width * scale) / 2;
  const top = (picture.height - height * scale) / 2;
  return `<g color="white" transform="translate(${left} ${top}) scale(${scale})">${content}</g>`;
}

/** Renders a drawing and returns the brightness of each pixel, from 0 to 255. */
async function measureCoverage(page: Page, { width, height, content }: SvgComponent) {
  const source = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;
  const pixels = await page.evaluate(
    async ({ address, width, height }) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const context = new OffscreenCanvas(width, height).getContext('2d');
      if (!context) throw new Error('This browser has no canvas.');
      context.fillRect(0, 0, width, height);
      context.drawImage(image, 0, 0);
      return Array.from(context.getImageData(0, 0, width, height).data.filter((_, index) => index % 4 === 0));
    },
    { address: `data:image/svg+xml,${encodeURIComponent(source)}`, width, height },
  );
  return Uint8Array.from(pixels);
}

async function drawPng(page: Page, drawing: SvgComponent, ink: Colour, paper?: Colour) {
  return encodePng({ ...drawing, coverage: await measureCoverage(page, drawing), ink, paper });
}

async function drawAnimation(page: Page) {
  const seam = (SPLASH.width * LOGO_SEAM) / logo.width;
  const content = place(logo, SPLASH, 1);
  const drawHalf = (hiddenFrom: number) =>
    drawPng(
      page,
      { ...SPLASH, content: `${content}<rect x="${hiddenFrom}" width="100%" height="100%" />` },
      BLUE,
    );
  return buildAnimation({
    ...SPLASH,
    seam,
    leftHalf: await drawHalf(seam),
    rightHalf: await drawHalf(seam - SPLASH.width),
  });
}

async function draw() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  const save = (name: string, content: string | Buffer) => writeFileSync(join(ASSETS, name), content);
  const saveMark = async (name: string, size: number, share: number, ink: Colour, paper?: Colour) => {
    const picture = { width: size, height: size };
    save(name, await drawPng(page, { ...picture, content: place(mark, picture, share) }, ink, paper));
  };

  save(
    'logo.svg',
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${logo.width} ${logo.height}">${logo.content}</svg>\n`,
  );
  await saveMark('icon.png', 1024, 0.76, WHITE, BLUE);
  // Android may crop the icon to a circle with a diameter of 61 % of its width.
  await saveMark('adaptive-icon.png', 1024, 0.56, WHITE);
  await saveMark('adaptive-icon-monochrome.png', 1024, 0.56, WHITE);
  await saveMark('notification-icon.png', 96, 1.1, WHITE);
  await saveMark('favicon.png', 64, 0.86, WHITE, BLUE);
  save('splash.png', await drawPng(page, { ...SPLASH, content: place(logo, SPLASH, 1) }, BLUE, WHITE));
  save('logo-animation.json', JSON.stringify(await drawAnimation(page)));

  await browser.close();
}

void draw();
