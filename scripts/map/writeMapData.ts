/** Writes the data of the app's own map. Run it by `npx tsx` after a change of the sandbox's towns or roads. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildMapData } from './buildMapData';

writeFileSync(join(__dirname, '../../assets/map/map.json'), JSON.stringify(buildMapData()));
