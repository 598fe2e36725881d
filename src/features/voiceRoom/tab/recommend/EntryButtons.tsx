import { memo, useRef } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { Constant } from '@/constants/constant';
import { openServicePage } from '@/core/host/openServicePage';
import { enterRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { FastImage } from '@/ui/pictures/FastImage';
import { textStyles } from '@/ui/theme/theme';
import { CreateAudioView, type CreateAudioViewHandle } from '../create/CreateAudioView';

function openRanking() {
  openServicePage(apiPaths.RANK_AUDIO, { noTitleBar: false });
}

const enterPairHall = () =>
  enterRoom({ room_id: '', room_password: '', room_type: Constant.GAME_TYPE_GAME_HALL });

export const EntryButtons = memo(function EntryButtons() {
  const { dispatch, getState } = useAppStore();
  const withAccount = useTouristGate();
  const dialog = useRef<CreateAudioViewHandle>(null);
  const hasPairHall = useAppSelector((state) => !isIOS() || isSwitchedOn(state, 'cnw_upgrade'));
  const ornament = useAppSelector((state) => wornTheme(state)?.audio_recommend_top_button);

  const create = () => {
    if (!getState().checkRegisterReducer.data) dispatch(checkOpenRegister());
    dialog.current?.open('create');
  };
  const buttons = [
    { label: '创 建', picture: require('@assets/img/voiceTab/entry_create.png'), run: create },
    {
      label: '搜 索',
      picture: require('@assets/img/voiceTab/entry_search.png'),
      run: () => dialog.current?.open('search'),
    },
    { label: '排行榜', picture: require('@assets/img/voiceTab/entry_rank.png'), run: openRanking },
    { label: '对战厅', picture: require('@assets/img/voiceTab/entry_pair.png'), run: enterPairHall },
  ].slice(0, hasPairHall ? 4 : 3);

  return (
    <View
      style={[
        styles.row,
        { width: scaleSizeW(hasPairHall ? 570 : 410), marginTop: scaleSizeW(ornament ? 20 : 0) },
      ]}
    >
      {buttons.map(({ label, picture, run }) => (
        <TouchableOpacity
          key={label}
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={() => onPress(() => withAccount(run))}
          style={styles.button}
        >
          <Image source={picture} style={styles.picture} />
          <Text style={styles.label}>{tranlationText(label)}</Text>
          {ornament ? (
            <View pointerEvents="none" style={styles.over}>
              <FastImage source={{ uri: ornament }} showErrorImage={false} style={styles.ornament} />
            </View>
          ) : null}
        </TouchableOpacity>
      ))}
      <CreateAudioView ref={dialog} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: scaleSizeW(10),
  },
  button: { alignItems: 'center', gap: scaleSizeW(8) },
  picture: { width: scaleSizeW(90), height: scaleSizeW(90) },
  label: { ...textStyles.body, fontSize: setSpText(24) },
  over: { position: 'absolute', top: -scaleSizeW(16) },
  ornament: { width: scaleSizeW(122), height: scaleSizeW(122) },
});
