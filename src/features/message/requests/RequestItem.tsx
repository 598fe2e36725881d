/*
 * Draws one friend request with avatar, name and whatever can be done with it at the moment. The
 * request's status and the page's batch mode together choose between a tick box, the two answer
 * buttons and the note that it was accepted. The row keeps no state about ticks or answers: it
 * hands its id up through the callbacks, and a press elsewhere on it opens the profile.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { openProfile } from '@/features/profile/shared/openProfile';
import type { FriendRequestUser } from '@/socialData/state/friendRequestReducer';
import { CheckBox } from '@/ui/controls/CheckBox';
import { ReactButton } from '@/ui/controls/ReactButton';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { gradients, radii, textStyles } from '@/ui/theme/theme';
import { Avatar } from '../parts/Avatar';
import { rowStyles } from '../shared/MessageRow';
import type { Decision } from '../state/friendRequestChanges';

/**
 * The page passes this to the list as the row height and the row style uses it as well, so the two
 * cannot drift apart.
 */
export const REQUEST_ROW_HEIGHT = scaleSizeW(132);

interface RequestItemProps {
  item: FriendRequestUser;
  /** What is going to happen to the ticked rows; null while requests are answered one by one. */
  batch: Decision | null;
  /**
   * Has an effect only while the tick box is shown.
   */
  checked: boolean;
  onToggle: (id: string) => void;
  onDecide: (decision: Decision, id: string) => void;
}

/**
 * `as const` keeps the decisions as literal types; as plain strings they would not fit `onDecide`.
 * The order here is the order on screen.
 */
const buttons = [
  { decision: 'accept', label: '同意', colors: gradients.mint },
  { decision: 'refuse', label: '拒绝', colors: ['#FF9A9A', '#FF5A79'] },
] as const;

/**
 * Memoized, so a row renders again only when a prop changes. That pays off only if the page passes
 * the same callbacks from render to render.
 */
export const RequestItem = memo(function RequestItem({
  item,
  batch,
  checked,
  onToggle,
  onDecide,
}: RequestItemProps) {
  const { id, image } = item;
  const name = textOf(item.name);
  const isAccepted = item.status === 'accept';
  // An accepted request can still be cleared but not accepted again: with status 'accept' it gets
  // a tick box in a 'refuse' batch and none in an 'accept' batch.
  const canTick = batch === 'refuse' || (batch === 'accept' && !isAccepted);
  // Requires that no batch is running, so the buttons and the tick box never appear together.
  const canAnswer = !isAccepted && !batch;
  // The argument tells whether the row holds a control of its own besides the press on the whole
  // row.
  const { row, words } = rowAndWords(canTick || canAnswer);
  // Throttled so that a quick second press does not open the profile twice.
  const open = useThrottle(() => openProfile(id, { userInfo: item }), 1000);

  return (
    <Pressable
      {...row}
      onPress={open}
      style={({ pressed }) => [rowStyles.row, styles.row, pressed && rowStyles.pressed]}
    >
      {canTick ? <CheckBox checked={checked} onClick={() => onToggle(id)} style={styles.box} /> : null}
      <Avatar address={image} size={scaleSizeW(90)} />
      <View {...words} style={rowStyles.middle}>
        <Text numberOfLines={1} style={rowStyles.title}>
          {name}
        </Text>
        <Text numberOfLines={1} style={textStyles.note}>
          {name + tranlationText('请求加你为好友')}
        </Text>
      </View>
      {isAccepted ? <Text style={textStyles.note}>{tranlationText('已添加')}</Text> : null}
      {canAnswer
        ? buttons.map(({ decision, label, colors }) => (
            <ReactButton
              key={decision}
              colorsArray={colors}
              noRepeatTime={500}
              onPress={() => onDecide(decision, id)}
              style={styles.button}
            >
              <Text style={styles.buttonText}>{tranlationText(label)}</Text>
            </ReactButton>
          ))
        : null}
      <View style={rowStyles.divider} />
    </Pressable>
  );
});

/**
 * In `box` the negative margin cancels the row's side padding of 30 and the equal left padding
 * puts it back: the mark stays where it was, while the area that takes the press reaches the edge
 * of the row.
 */
const styles = StyleSheet.create({
  row: { height: REQUEST_ROW_HEIGHT },
  box: { marginLeft: -scaleSizeW(30), paddingLeft: scaleSizeW(30), paddingRight: scaleSizeW(24) },
  button: {
    width: scaleSizeW(108),
    height: scaleSizeW(56),
    marginLeft: scaleSizeW(14),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { ...textStyles.button, fontSize: setSpText(26) },
});
