import { Switch, type SwitchProps } from 'react-native';
import { colors } from '@/ui/theme/theme';

/** A browser paints the thumb of a switch that is on by a property of its own. */
const browserThumb = { activeThumbColor: colors.card };

/** A switch in the app's colours. */
export function AppSwitch(props: SwitchProps) {
  return (
    <Switch
      trackColor={{ false: '#D9D6EC', true: colors.main }}
      thumbColor={colors.card}
      {...browserThumb}
      {...props}
    />
  );
}
