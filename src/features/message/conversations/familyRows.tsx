import { memo } from 'react';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { readFamilyChat } from '@/socialData/familyChatStore';
import { enterFamilyChat } from '../parts/enterFamilyChat';
import { FamilyPicture } from '../parts/FamilyPicture';
import { MessageRow, PICTURE_SIZE } from '../shared/MessageRow';
import { SignRow } from '../shared/SignRow';
import { familyOf, groupIdOf } from '../state/conversationKinds';

export const FamilyMessageItem = memo(function FamilyMessageItem() {
  const dispatch = useAppDispatch();
  const family = useAppSelector(familyOf);
  const chat = useAppSelector((state) => state.familyChatReducer.data);
  // The host reports it under the family's id or under its own of the chat.
  const draft = useAppSelector(
    ({ draftMessage: { familyDraftMessage: drafts } }) =>
      drafts.get(chat?.id ?? '') ?? drafts.get(family?.lc_id ?? ''),
  );
  if (!family || !chat) return null;

  const open = () => {
    enterFamilyChat(family, draft ?? '');
    dispatch(readFamilyChat(groupIdOf(family)));
  };
  return (
    <MessageRow
      picture={<FamilyPicture family={family} size={PICTURE_SIZE} />}
      title={family.name ?? ''}
      text={chat.message || tranlationText('点击查看详情')}
      draft={draft}
      time={chat.time}
      unread={chat.unreadNumber}
      onPress={open}
    />
  );
});

/** The count goes when the host reports back that its list was opened. */
export const FamilyApplyMessageItem = memo(function FamilyApplyMessageItem() {
  const { time, unreadNumber } = useAppSelector((state) => state.groupReq.groupReq);
  return (
    <SignRow
      sign={require('@assets/img/message/family_apply.png')}
      title="家族申请"
      time={time}
      unread={unreadNumber}
      onPress={() =>
        onPress(() => sendMessage({ action: 'ACTION_OPEN_GROUPREQ', params: {}, type: 'RN_Native' }))
      }
    />
  );
});
