import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Stop } from './stop';

const folder = join(__dirname, 'stops');

export const targetOf = (stop: Stop) => ('tab' in stop ? stop.tab : stop.route);

/** The stops of `stops/<feature>.ts` and of the files in `stops/<feature>/`, with ids such as "pet/PetStore". */
export const allStops = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ts'))
  .sort()
  .flatMap((file) => {
    const [feature] = file.split(/[./\\]/);
    const stops: Stop[] = require(join(folder, file)).default;
    return stops.map((stop) => ({ feature, stop, id: `${feature}/${stop.name ?? targetOf(stop)}` }));
  });

/** A name is a feature, or a feature and the beginning of a stop's name. */
export const stopsNamed = (names: string[]) =>
  allStops.filter(({ feature, id }) =>
    names.some((name) => (name.includes('/') ? id.startsWith(name) : feature === name)),
  );
