import { memo, useRef, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { GradientView } from '@/components/GradientView';
import { LoadMoreFooter } from '@/components/LoadMoreFooter';
import { FailedFace } from '@/components/list/faces';
import { PagedList } from '@/components/list/PagedList';
import { PaddingBottomTab } from '@/components/PaddingBottomTab';
import { colors, gradients, radii, shadows, textStyles } from '@/components/theme';
import { useEvent } from '@/hooks/useEvent';
import { useAppEvent } from '@/hooks/useHostMessage';
import { useMount } from '@/hooks/useMount';
import { SharePrompt, type SharePromptHandle } from '@/profile/shared/SharePrompt';
import type { FriendRow } from '@/socialdata/types';
import { useAppSelector, useAppStore } from '@/store/connect';
import { scaleSizeW } from '@/utils/screen';
import { tranlationText } from '@/utils/tranlation';
import { UpdateTime } from '../parts/UpdateTime';
import { useFriendPaging } from '../parts/useListPaging';
import { ROW_HEIGHT } from '../shared/MessageRow';
import { shownFriends } from '../state/localPages';
import { ContactHeader } from './ContactHeader';
import { ContactItem } from './ContactItem';
import { createContactRefresh } from './contactRefresh';

const FIRST_ROWS = 9;

const renderRow = (friend: FriendRow) => <ContactItem item={friend} />;

/** The friends, those who are playing first. Without `loadsAtOnce` it loads when the tab tells it to. */
export const Contact = memo(function Contact({ loadsAtOnce }: { loadsAtOnce: boolean }) {
  const store = useAppStore();
  const friends = useAppSelector(shownFriends);
  const [hasFailed, setFailed] = useState(false);
  const [refresh] = useState(() => createContactRefresh(store, (ok) => setFailed(!ok)));
  const paging = useFriendPaging(refresh.pull, hasFailed);
  const sharePrompt = useRef<SharePromptHandle>(null);
  const share = useEvent(() => sharePrompt.current?.share());

  useMount(() => {
    if (loadsAtOnce) refresh.download();
    refresh.loadTags();
  });
  const wasShown = useRef(loadsAtOnce);
  useAppEvent('RN_UPDATE_CONTACT', () => {
    void refresh.update(!wasShown.current);
    wasShown.current = true;
  });

  return (
    <>
      <UpdateTime />
      <PagedList
        testID="contacts"
        rows={friends}
        renderRow={renderRow}
        rowHeight={ROW_HEIGHT}
        initialNumToRender={FIRST_ROWS}
        paging={paging}
        header={<ContactHeader onShare={share} />}
        empty={<Invitation onShare={share} />}
        failedFace={<FailedFace onRetry={refresh.download} />}
        footer={
          <>
            {friends.length > FIRST_ROWS ? <LoadMoreFooter isNoMore={paging.ended} /> : null}
            <PaddingBottomTab />
          </>
        }
      />
      <SharePrompt ref={sharePrompt} type="share_friends" />
    </>
  );
});

function Invitation({ onShare }: { onShare: () => void }) {
  return (
    <View style={styles.invitation}>
      <Image source={require('@assets/img/message/no_friends.png')} style={styles.picture} />
      <Text style={styles.text}>
        {tranlationText('您还没有好友，赶紧添加好友一起\n游玩Lunvale，让快乐加倍！')}
      </Text>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.65} onPress={onShare}>
        <GradientView colorsArray={gradients.main} style={styles.button}>
          <Text style={textStyles.button}>{tranlationText('分享邀请')}</Text>
        </GradientView>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  invitation: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: scaleSizeW(30),
    gap: scaleSizeW(30),
  },
  picture: { width: scaleSizeW(400), height: scaleSizeW(300) },
  text: { ...textStyles.body, textAlign: 'center', color: colors.secondary },
  button: {
    paddingHorizontal: scaleSizeW(90),
    paddingVertical: scaleSizeW(20),
    borderRadius: radii.round,
    ...shadows.button,
  },
});
