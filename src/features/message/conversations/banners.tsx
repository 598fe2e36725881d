import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { initFamilyGroup } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateAuthority } from '@/core/store/state/configActions';
import { noteReminder } from '@/core/store/state/notifyAuthority';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { updateGroupInfo } from '@/socialData/state/groupActions';
import { PillButton } from '@/ui/controls/PillButton';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import { ConfirmDialog } from '../parts/ConfirmDialog';
import { familyOf } from '../state/conversationKinds';
import { closeJoinFamilyPrompt } from '../state/joinFamilyPrompt';
import { openNotifySettings } from './NotifyModal';

/** Shown while notifications are off; once closed it stays away for 15 days. */
export function NotifSettings() {
  const dispatch = useAppDispatch();
  const notifyEnabled = useAppSelector((state) => state.configReducer.authority.notify);
  if (notifyEnabled) return null;

  const close = () => {
    dispatch(updateAuthority('notify', true));
    void noteReminder({ closeTime: Date.now(), close: true });
    dispatch(updateGroupInfo());
  };
  return (
    <View style={[styles.banner, styles.notify]}>
      <Image source={require('@assets/img/message/notify_bell.png')} style={styles.bell} />
      <Text numberOfLines={1} style={styles.text}>
        {tranlationText('打开推送，不再错过私信消息')}
      </Text>
      <PillButton size="small" text="去开启" onPress={() => onPress(openNotifySettings)} />
      <CloseMark label="关闭推送提醒" onPress={close} />
    </View>
  );
}

const promptColors = ['#FFF3D9', '#FFE1EE'];

export function JoinFamilyPrompt({ tap }: { tap: (action: () => void) => () => void }) {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector((state) => !familyOf(state) && !state.configReducer.closeUserJoinFamily);
  const [asksToClose, setAsksToClose] = useState(false);

  const { row, words } = rowAndWords(true);
  const findFamily = () => {
    push('GroupList');
    initFamilyGroup(null);
  };
  return (
    <>
      {isShown ? (
        <Pressable {...row} onPress={tap(findFamily)}>
          <GradientView
            colorsArray={promptColors}
            gradientDirection="maindiagonal"
            style={[styles.banner, styles.family]}
          >
            <View {...words} style={styles.words}>
              <Image source={require('@assets/img/message/join_family.png')} style={styles.house} />
              <Text style={styles.text}>{tranlationText('您还没有家族消息，快找个家族加入吧')}</Text>
            </View>
            <CloseMark label="关闭家族提醒" onPress={tap(() => setAsksToClose(true))} />
          </GradientView>
        </Pressable>
      ) : null}
      <ConfirmDialog
        visible={asksToClose}
        question="关闭后消息将不再显示，您可通过点击我的-所属家族加入家族"
        onClose={() => setAsksToClose(false)}
        onConfirm={() => dispatch(closeJoinFamilyPrompt())}
      />
    </>
  );
}

function CloseMark({ label, onPress: close }: { label: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText(label)}
      onPress={close}
      style={styles.close}
    >
      <Text style={styles.closeGlyph}>{iconGlyphs.close}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSizeW(20),
    borderRadius: radii.medium,
  },
  notify: { ...card, height: scaleSizeW(80) },
  family: { height: scaleSizeW(110) },
  bell: { width: scaleSizeW(44), height: scaleSizeW(44) },
  house: { width: scaleSizeW(80), height: scaleSizeW(80) },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { ...textStyles.body, flex: 1, marginLeft: scaleSizeW(14), fontSize: setSpText(26) },
  close: { alignSelf: 'stretch', width: scaleSizeW(70), alignItems: 'center', justifyContent: 'center' },
  closeGlyph: { fontFamily: 'iconfont', fontSize: setSpText(26), color: colors.quiet },
});
