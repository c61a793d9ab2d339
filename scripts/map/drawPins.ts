/** Creates the pictures of the map's pins. After a change of this file, run `npx tsx scripts/map/drawPins.ts`. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { PALETTE } from '../../src/components/theme/colors';

const ASSETS = join(__dirname, '../../assets');

interface SvgComponent {
  width: number;
  height: number;
  content: string;
}

/** Places an icon of 24 by 24 pixels with its centre at `x` and `y`. */
function drawIcon(name: string, x: number, y: number, scale: number, color: string): string {
  const icon = readFileSync(join(ASSETS, 'icons', `${name}.svg`), 'utf8').replace(/<\/?svg[^>]*>/g, '');
  return `<g transform="translate(${x} ${y}) scale(${scale}) translate(-12 -12)" color="${color}" fill="none"
    stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${icon}</g>`;
}

/** A pin with three pixels for each point. The map places its tip, 80 pixels from the picture's centre, on the spot. */
function drawPlacePin(icon: string, color: string, pointsUp: boolean): SvgComponent {
  const [middle, radius, tip] = [72, 52, 168];
  const head = pointsUp ? 176 - 64 : 64;
  const drop = `M${middle} ${tip}C${middle - 8} ${tip - 22} ${middle - radius} ${64 + 34} ${middle - radius} 64
    A${radius} ${radius} 0 0 1 ${middle + radius} 64C${middle + radius} ${64 + 34} ${middle + 8} ${tip - 22} ${middle} ${tip}Z`;
  return {
    width: 144,
    height: 176,
    content: `
      <g filter="url(#shadow)"><path d="${drop}" fill="${color}" stroke="white" stroke-width="5" stroke-linejoin="round"
        ${pointsUp ? 'transform="translate(0 176) scale(1 -1)"' : ''}/></g>
      <circle cx="${middle}" cy="${head}" r="37" fill="white"/>
      ${drawIcon(icon, middle, head, 2.05, color)}`,
  };
}

/** A label with four pixels for each point, on which the map writes the price or the number of rides. */
function drawLabel(look: { fill: string; stroke: string; width: number }, extra = ''): SvgComponent {
  const [width, height, margin] = [look.width, 112, 28];
  return {
    width: width + 2 * margin,
    height: height + 2 * margin,
    content: `<g filter="url(#shadow)"><rect x="${margin}" y="${margin}" width="${width}" height="${height}" rx="${height / 2}"
      fill="${look.fill}" stroke="${look.stroke}" stroke-width="7"/></g>${extra}`,
  };
}

const PINS: Record<string, SvgComponent> = {
  'pickup-pin-down': drawPlacePin('package', PALETTE.primary, false),
  'pickup-pin-up': drawPlacePin('package', PALETTE.primary, true),
  'delivery-pin-down': drawPlacePin('flag', PALETTE.grey5, false),
  'delivery-pin-up': drawPlacePin('flag', PALETTE.grey5, true),
  'ride-pin': drawLabel({ fill: PALETTE.white, stroke: PALETTE.primary, width: 264 }),
  'seen-ride-pin': drawLabel({ fill: PALETTE.grey0, stroke: PALETTE.grey1, width: 264 }),
  'ride-pin-cluster': drawLabel(
    { fill: PALETTE.white, stroke: PALETTE.primary, width: 216 },
    `<circle cx="188" cy="84" r="42" fill="${PALETTE.primary}"/>${drawIcon('packages', 188, 84, 2.3, PALETTE.white)}`,
  ),
};

async function main() {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const page = await browser.newPage();
  for (const [name, { width, height, content }] of Object.entries(PINS)) {
    await page.setViewportSize({ width, height });
    await page.setContent(`<body style="margin: 0"><svg width="${width}" height="${height}" style="display: block">
      <filter id="shadow" x="-20%" y="-20%" width="140%" height="150%">
        <feDropShadow dx="0" dy="4" stdDeviation="6" flood-color="${PALETTE.grey5}" flood-opacity="0.35"/>
      </filter>${content}</svg>`);
    await page.screenshot({ path: join(ASSETS, 'map', `${name}.png`), omitBackground: true });
  }
  await browser.close();
}

void main();
