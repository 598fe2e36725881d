/*
 * Lays out the top of the lobby from store data and turns taps into keys. The card, the buttons
 * and the tournament's card all report through the one `onClick`, whose handler in `useHeaderTaps`
 * decides what a key does. Nothing here navigates or opens a dialog itself.
 */
import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { homeConstants } from '@/features/home/shared/homeConstants';
import { Plate } from '../../parts/Plate';
import { imageSource, type LobbyImage } from '../lobbyImages';
import { LobbyUserInfoView } from './LobbyUserInfoView';
import type { HeaderKey, OnHeaderTap } from './useHeaderTaps';
import { showsWolfKing, WolfKingCard } from './WolfKingCard';

/**
 * One row per button, drawn in this order. A `key` also serves as the React key, so it must be
 * unique, and `picture` must name an entry of `lobbyImages`. The help button is the one under
 * `GAME_MODEL_WATCHOTHER`.
 */
const buttons: readonly { key: HeaderKey; picture: LobbyImage; label: string }[] = [
  { key: homeConstants.ACTION_SEARCH, picture: 'ZUVOVERE_SEARCH', label: '搜索' },
  { key: homeConstants.ACTION_CREATE, picture: 'ZUVOVERE_CREATE', label: '创建' },
  { key: 'record', picture: 'ZUVOVERE_RECORD', label: '战绩' },
  { key: homeConstants.ACTION_RANK, picture: 'ZUVOVERE_RANK', label: '榜单' },
  { key: homeConstants.GAME_MODEL_WATCHOTHER, picture: 'ZUVOVERE_HELP_NEW', label: '帮助' },
];

/** The player's card, the row of buttons and the tournament's card. Taps go to `onClick` by their key. */
export const LobbyHeader = memo(function LobbyHeader({ onClick }: { onClick: OnHeaderTap }) {
  // `memo` skips renders caused by the parent as long as `onClick` keeps its identity; these two
  // selectors still update the header when the user or the switch changes.
  const userInfo = useAppSelector((state) => state.userInfoReducer.data);
  const hasWolfKing = useAppSelector(showsWolfKing);
  return (
    <>
      <LobbyUserInfoView userInfo={userInfo} onPress={onClick} />
      <View pointerEvents="box-none" style={styles.buttons}>
        {buttons.map(({ key, picture, label }) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="button"
            hitSlop={scaleSizeW(20)}
            onPress={() => onClick(key)}
          >
            <Plate source={imageSource()[picture]} style={styles.button}>
              <Text style={styles.label}>{tranlationText(label)}</Text>
            </Plate>
          </TouchableOpacity>
        ))}
      </View>
      {hasWolfKing ? <WolfKingCard onPress={() => onClick('wolfKing')} /> : <View style={styles.gap} />}
    </>
  );
});

/**
 * `gap` keeps some distance below the buttons when the tournament's card, which brings its own
 * margins, is absent.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: scaleSizeW(26) },
  button: { width: scaleSizeW(76), height: scaleSizeW(103), justifyContent: 'flex-end' },
  label: { fontSize: setSpText(22), lineHeight: setSpText(27), textAlign: 'center', color: '#fff' },
  gap: { height: scaleSizeW(30) },
});
