/*
 * Shows the pool game's entry page: a header and a list of cards whose taps all go to one onPress
 * from useHub, and the apply dialog above them. Whether the dialog is open is kept in the store,
 * so useHub opens it by dispatching and ApplyDialog reads the flag back. The dialog's own
 * callbacks come from useHub as well.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector } from '@/core/store/connect';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import type { FunGame } from '../../shared/funGameEntries';
import { championshipConfigOf, ticketCountOf } from '../../state/championshipActions';
import { PoolPage } from '../poolLooks';
import { ChampionshipApplyModal } from './ChampionshipApplyModal';
import { HubCards } from './HubCards';
import { HubHeader } from './HubHeader';
import { useHub } from './useHub';

declare global {
  interface RouteParams {
    /** It serves the pool game, whatever `hig` names. */
    Championship: { participate?: string; hig?: FunGame } | undefined;
  }
}

/** The page of the pool game and its daily championship. */
export default function Championship({ route }: ScreenProps<'Championship'>) {
  // Route params are strings here, so 'true' is the one value that asks for the automatic press.
  const { onPress, dialog } = useHub(route.params?.participate === 'true');
  return (
    <PoolPage>
      <HubHeader onPress={onPress} />
      <HubCards onPress={onPress} />
      <ApplyDialog {...dialog} />
    </PoolPage>
  );
}

function ApplyDialog(taps: ReturnType<typeof useHub>['dialog']) {
  const isFocused = useIsFocused();
  // The flag alone isn't enough: on a page that has lost focus the dialog would lie over another
  // screen.
  const { mounted, visible } = useOnDemand(
    useAppSelector(({ higGame }) => higGame.higApplyVisible) && isFocused,
  );
  const ticket = useAppSelector(ticketCountOf);
  const config = useAppSelector(championshipConfigOf);
  if (!mounted) return null;
  return (
    <ChampionshipApplyModal
      {...taps}
      visible={visible}
      ticket={ticket}
      costCount={config?.cost_count ?? 0}
      costType={config?.cost_type ?? 'dim'}
    />
  );
}
