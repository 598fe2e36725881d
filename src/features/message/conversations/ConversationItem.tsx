import { memo } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { Constant } from '@/constants/constant';
import { languageCodes, localeRegion } from '@/core/language/localeRegion';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { parseJson } from '@/core/utils/parseJson';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import type { ConversationRow } from '@/socialData/types';
import { useRemark } from '@/ui/hooks/useShownName';
import { sexPicture } from '@/ui/pictures/SexIcon';
import { colors } from '@/ui/theme/theme';
import { Avatar } from '../parts/Avatar';
import { openConversation, openProfileOf } from '../parts/openPerson';
import { TopButtonView } from '../parts/TopButtonView';
import { type ChatDeletion, Deletable } from '../parts/useChatDeletion';
import { MessageRow, PICTURE_SIZE } from '../shared/MessageRow';
import { readConversation } from '../state/chatChanges';
import { faceOf, isGroupChat, isOfficial } from '../state/conversationKinds';

interface ConversationItemProps {
  row: ConversationRow;
  deletion: ChatDeletion;
  onSwipeRight?: () => void;
}

/** A single or group chat. Those of official accounts can't be deleted. */
export const ConversationItem = memo(function ConversationItem({
  row,
  deletion,
  onSwipeRight,
}: ConversationItemProps) {
  const dispatch = useAppDispatch();
  const face = faceOf(row, useRemark(row.id));
  const official = useAppSelector((state) => isOfficial(state.checkRegisterReducer.systemMessageRoles, row));
  const draft = useAppSelector((state) => state.draftMessage.singleDraftMessage.get(row.conversation_id));

  const open = () => {
    deletion.swipes.close();
    if (!row.conversation_id) return;
    onPress(() => {
      if (row.unreadNumber > 0) dispatch(readConversation(row));
      openConversation(row, face, row.last_updatetime);
    });
  };
  const tapAvatar = official || isGroupChat(row) ? open : () => onPress(() => openProfileOf(row));
  const corner = official ? undefined : cornerOf(row);

  const draw = (onLongPress?: () => void) => (
    <MessageRow
      picture={<Avatar address={face.image} size={PICTURE_SIZE} corner={corner} onPress={tapAvatar} />}
      title={face.name}
      labels={
        <>
          {official ? <Text style={styles.official}>{tranlationText('官方')}</Text> : null}
          {row.is_top ? <TopButtonView /> : null}
        </>
      }
      text={row.message ?? ''}
      draft={draft}
      time={row.time}
      marks={
        <>
          {row.extra.gift_msg > 0 && row.unreadNumber > 0 ? (
            <Image source={require('@assets/img/message/mark_gift.png')} style={styles.mark} />
          ) : null}
          {row.is_disable ? (
            <Image source={require('@assets/img/message/mark_muted.png')} style={styles.mark} />
          ) : null}
        </>
      }
      unread={row.unreadNumber}
      muted={row.is_disable}
      onPress={open}
      onLongPress={onLongPress}
    />
  );
  return official ? draw() : <Deletable {...{ row, deletion, onSwipeRight }}>{draw}</Deletable>;
});

type Binding = { label?: { label_image?: { zh_cn?: string; zh_tw?: string } } };

/** The picture at the avatar's corner: a person's sex, or what kind of group it is. */
export function cornerOf(row: ConversationRow): number | { uri: string } {
  if (!isGroupChat(row)) return sexPicture(row.sex === '1');
  const isBound = row.message_type === Constant.MSG_CROWD_FORCE;
  const label = isBound ? parseJson<Binding>(row.crowd_binding)?.label?.label_image : undefined;
  const uri = textOf(localeRegion() === languageCodes.LANGUAGE_ZH ? label?.zh_cn : label?.zh_tw);
  return uri ? { uri } : require('@assets/img/message/label_group.png');
}

const styles = StyleSheet.create({
  official: {
    flexShrink: 0,
    paddingHorizontal: scaleSizeW(10),
    borderRadius: scaleSizeW(8),
    overflow: 'hidden',
    fontSize: setSpText(20),
    color: colors.onMain,
    backgroundColor: colors.gold,
  },
  mark: { width: scaleSizeW(30), height: scaleSizeW(30) },
});
