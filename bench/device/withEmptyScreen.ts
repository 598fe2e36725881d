// The steered device bundle with one more route, which draws nothing: what a push costs before any content.
import '../../dev/device/index';
import { screens } from '@/shell/navigation/screens';

const EmptyScreen = () => null;

Object.assign(screens, { EmptyScreen: () => EmptyScreen });
