/*
 * Shows the official group with its unread count, and leads into its chat. The group is loaded on
 * mount and again on each return from a screen of the host, and nothing is drawn until it is in
 * the store. A member's tap enters directly. Anybody else's tap opens a dialog, whose confirm
 * button leaves the entering to be done once the dialog has closed.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { RedHot } from '@/ui/controls/RedHot';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useMount } from '@/ui/hooks/useMount';
import { radii } from '@/ui/theme/theme';
import { bold, inRow } from '../parts/looks';
import { crowdConversationOf, crowdUnreadOf, enterVexorCrowd, getVexorCrowd } from '../state/vexorActions';
import { useOnReturnFromHost } from './useOnReturnFromHost';
import { onClick, VEXOR } from './vexorClicks';
import { VexorBattleConfirmModal } from './vexorDialogs';

/** The way into the game's official group chat. Whoever is not a member is asked first. */
export function CrowdEntry() {
  const dispatch = useAppDispatch();
  const crowd = useAppSelector(({ higGame }) => higGame.sudBattleCrowdInfo);
  const unread = useAppSelector(crowdUnreadOf);
  // Selecting a boolean rather than the conversation spares a redraw each time a message changes
  // the conversation.
  const hasConversation = useAppSelector((state) => Boolean(crowdConversationOf(state)));
  const [applyCrowdVisible, setApplyCrowdVisible] = useState(false);
  const afterClose = useAfterClose();
  const load = () => void dispatch(getVexorCrowd());
  useMount(load);
  // The user may have joined or read messages on the host's screen, so the group is asked for
  // again.
  useOnReturnFromHost(load);
  // This return must stay below the hooks, since React needs them to run in the same order on each
  // render.
  if (!crowd) return null;

  // For a member this runs inside the `crowd` click, so it goes by another id and does not meet
  // the guard that click has just set.
  const enter = () => onClick('confirm_crowd_enter', () => dispatch(enterVexorCrowd()));
  // The action is held before the dialog is hidden, and `onAnimationEnd` lets it go. Cancelling
  // holds null, so nothing follows the closing.
  const closeThen = (nextAction: (() => void) | null) => () => {
    afterClose.hold(nextAction);
    setApplyCrowdVisible(false);
  };
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => onClick('crowd', () => (crowd.is_member ? enter() : setApplyCrowdVisible(true)))}
        style={styles.entry}
      >
        <Image source={require('@assets/img/fun_games/vexor/group.png')} style={styles.icon} />
        <View>
          <Text style={styles.name}>{tranlationText('Vexor官方群')}</Text>
          {hasConversation || crowd.is_member ? null : (
            <Text style={styles.join}>{tranlationText('点击加入')}</Text>
          )}
        </View>
        <RedHot number={unread} style={styles.unread} />
      </TouchableOpacity>
      <VexorBattleConfirmModal
        visible={applyCrowdVisible}
        message={`${tranlationText('是否加入官方')}${VEXOR}${tranlationText('群聊')}`}
        cancelFunc={closeThen(null)}
        confirmFunc={closeThen(enter)}
        onAnimationEnd={afterClose.onAnimationEnd}
      />
    </>
  );
}

const styles = StyleSheet.create({
  entry: {
    ...inRow,
    height: scaleSizeW(88),
    paddingLeft: scaleSizeW(14),
    paddingRight: scaleSizeW(26),
    gap: scaleSizeW(12),
    borderRadius: radii.round,
    backgroundColor: 'rgba(12, 6, 20, 0.9)',
  },
  icon: sized(60),
  name: bold(24),
  join: bold(20, '#ff0000'),
  unread: { position: 'absolute', top: -scaleSizeW(6), right: 0 },
});
