// The unit and screen tests of features, or of a layer such as "core"; all of them without a name.
//   npm run unit -- [name ...] [Jest's options]
import { jestArguments, namedIn } from './lib/names.mjs';
import { jest, prepare } from './lib/steps.mjs';

const layers = namedIn('src').filter(({ name }) => ['shell', 'ui', 'socialData', 'core'].includes(name));
const args = jestArguments(process.argv.slice(2), [...namedIn('src/features'), ...layers]);
prepare();
process.exit(jest(args));
