import { useCallback } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { coverLastTap } from '@/core/utils/taps';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { EmptyView } from '@/ui/list/EmptyView';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { GradientView } from '@/ui/pictures/GradientView';
import { centred, colors, gradients, radii } from '@/ui/theme/theme';
import { bold, inRow, typed } from '../parts/looks';
import { Plate } from '../parts/pictures';
import type { FunGame } from '../shared/funGameEntries';
import { apiGetTicketsList } from '../state/championshipActions';
import type { Ticket } from '../state/Ticket';
import { PoolPage, poolColors, TicketIcon, yellowFace } from './poolLooks';
import { ticketTexts, USABLE } from './ticketTexts';

declare global {
  interface RouteParams {
    TicketsList: { hig?: FunGame } | undefined;
  }
}

export default function TicketsList() {
  const tickets = useAppSelector(({ higGame }) => higGame.ticketsList);
  const isFirstPage = useAppSelector(({ higGame }) => higGame.ticketsListSkip === 0);
  const paging = usePaging({
    first: (state) => apiGetTicketsList(state, 0),
    next: (state) => {
      const { noMoreTickets, ticketsListSkip, ticketsListLimit } = state.higGame;
      return noMoreTickets ? null : apiGetTicketsList(state, ticketsListSkip + ticketsListLimit);
    },
  });
  // Tickets are spent in the hub, which lies below.
  const close = useCloseSelf();
  const backToHub = useThrottle(() => {
    close();
    coverLastTap();
  }, 1000);
  const renderRow = useCallback(
    (ticket: Ticket) => <TicketRow ticket={ticket} onUse={backToHub} />,
    [backToHub],
  );

  return (
    <PoolPage title="入场券明细">
      <PagedList
        onDark
        testID="tickets"
        rows={tickets}
        renderRow={renderRow}
        rowHeight={scaleSizeW(180)}
        paging={paging}
        empty={isFirstPage ? null : <EmptyView nullText={tranlationText('没有券使用记录')} />}
        footer={isFirstPage ? null : <LoadMoreFooter isNoMore={paging.ended} />}
        contentContainerStyle={listEnd}
      />
    </PoolPage>
  );
}

function TicketRow({ ticket, onUse }: { ticket: Ticket; onUse: () => void }) {
  const { button, time } = ticketTexts(ticket);
  const isUsable = ticket.status === USABLE;
  return (
    <Plate picture={require('@assets/img/fun_games/pool/ticket_row.png')} style={styles.row}>
      <TicketIcon width={104} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {tranlationText('赏金挑战赛入场券')}
        </Text>
        <Text style={styles.time}>{tranlationText(time)}</Text>
      </View>
      <TouchableOpacity accessibilityRole="button" disabled={!isUsable} onPress={() => onUse()}>
        <GradientView
          colorsArray={isUsable ? yellowFace : gradients.disabled}
          gradientDirection="column"
          style={styles.button}
        >
          <Text style={bold(26, isUsable ? poolColors.onGold : colors.secondary)}>
            {tranlationText(button)}
          </Text>
        </GradientView>
      </TouchableOpacity>
    </Plate>
  );
}

const styles = StyleSheet.create({
  row: {
    ...sized(690, 160),
    ...inRow,
    alignSelf: 'center',
    marginTop: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(30),
  },
  texts: { flex: 1, marginLeft: scaleSizeW(56), gap: scaleSizeW(8) },
  title: bold(30, colors.strong),
  time: typed(24, colors.secondary),
  button: { ...sized(140, 60), ...centred, borderRadius: radii.round },
});
