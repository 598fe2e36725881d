import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING } from '@/core/utils/sizes';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { ExamFlow } from '../exam/ExamFlow';
import { useExamFlow } from '../exam/useExamFlow';
import { LockBadge, ModeTile } from '../parts/ModeTile';
import { matchInto, reportModeTap } from '../parts/matching';
import { BackButton, NightScreen, night } from '../parts/NightScreen';
import { TitlePicture } from '../parts/ServerPicture';
import type { BoardWolfType } from '../state/catalogue';
import { typeRule } from '../state/levelGate';
import { getLockTypeConfig } from '../state/lobbyRequests';
import { readBoard } from './readBoard';

declare global {
  interface RouteParams {
    /** A board by its key as `type`, or the plays of a recommended group. */
    ZuvovereGameBoard: {
      type?: string;
      wolf_types?: readonly BoardWolfType[];
      title?: string;
      title_image?: string;
    };
  }
}

/** The plays of one mode; a tap passes the level gate and starts a match. */
export default function ZuvovereGameBoard({ route, navigation }: ScreenProps<'ZuvovereGameBoard'>) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const exam = useExamFlow(typeRule);
  const [board] = useState(() => readBoard(route.params, store.getState().zuvovereReducer.wolfCreateBoard));

  useMount(() => {
    navigation.setOptions({ gestureEnabled: false });
    dispatch(getLockTypeConfig());
  });

  const goBack = () => {
    reportModeTap(board.title, '返回');
    closeSelf();
    return true;
  };
  useBackKey(goBack);

  const enter = ({ type, child_type, name }: BoardWolfType) => {
    reportModeTap(board.title, name);
    if (exam.passGate(type)) newRnEnterNativeRoom(matchInto(type, child_type));
  };

  return (
    <NightScreen>
      <View style={[styles.header, { marginTop: NAV_PADDING }]}>
        <BackButton onPress={goBack} />
        <TitlePicture uri={board.titleImage} style={styles.title} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.tiles}>
        {board.plays.map((play, place) => (
          <ModeTile
            key={`${play.type}-${place}`}
            pictures={play}
            name={play.name}
            onPress={() => enter(play)}
          >
            <NotOpen type={play.type} />
            <LockBadge type={play.type} ruleOf={typeRule} />
          </ModeTile>
        ))}
      </ScrollView>
      <ExamFlow {...exam.dialogs} currentPageKey="ZuvovereGameBoard" />
    </NightScreen>
  );
}

/** Over a play that the server has closed. It stops no tap. */
function NotOpen({ type }: { type: string }) {
  const lock = useAppSelector((state) => state.zuvovereReducer.lockTypeConfig.get(type));
  if (lock?.isOpen !== false) return null;
  return (
    <View style={styles.closed}>
      <Text numberOfLines={1} style={styles.message}>
        {tranlationText(lock.message)}
      </Text>
      <View style={styles.bar}>
        <Text style={[styles.barText, styles.glyph]}>{iconGlyphs.waiting}</Text>
        <Text style={styles.barText}>{tranlationText('尚未开放')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', padding: scaleSizeW(10) },
  title: { marginLeft: scaleSizeW(46) },
  tiles: { alignItems: 'center', paddingTop: scaleSizeW(10), paddingBottom: BOTTOM_PADDING },
  closed: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(20, 11, 64, 0.6)' },
  message: {
    margin: scaleSizeW(10),
    fontSize: setSpText(24),
    fontWeight: '600',
    textAlign: 'center',
    color: night.gold,
  },
  bar: {
    height: scaleSizeW(46),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(8),
    backgroundColor: 'rgba(10, 5, 38, 0.75)',
  },
  barText: { fontSize: setSpText(24), color: '#fff' },
  glyph: { fontFamily: 'iconfont' },
});
