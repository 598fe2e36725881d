/*
 * Shows the sect's notice on a board while the join or battle window is open, and lets the sect's
 * master rewrite it in place. The board has two faces, a plate for reading and a text field with a
 * save button, and the presence of a draft in state decides between them. Saving hands the draft
 * and a closing callback to `onClick`, so the draft lasts until that callback runs. A hook beside
 * it keeps a list on the device of the eras in which the board was opened, and the master's red
 * dot follows from that list.
 */
import { memo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { tranlationText } from '@/core/language/tranlation';
import { DB } from '@/core/storage';
import { useAppSelector } from '@/core/store/connect';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { userIdOf } from '@/socialData/state/selectors';
import { TextField } from '@/ui/controls/TextField';
import { useMount } from '@/ui/hooks/useMount';
import type { OnClick } from '../lobby/commands';
import { RedDot } from '../parts/IconButton';
import { inks, writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { runningBattle } from '../state/selectors';
import { phasesOf } from './phases';

/** The sect's notice, which its master writes. It stays mounted, so that an edit outlasts a change of phase. */
export const NoticeBoard = memo(function NoticeBoard({ onClick }: { onClick: OnClick }) {
  const info = useAppSelector(runningBattle);
  /** Null while the notice is only read. */
  const [editingNotice, setEditingNotice] = useState<string | null>(null);
  // Stands above the early returns because React needs the same hooks in the same order on each
  // render, also when the board draws nothing.
  const { isNew, markOpened } = useNoticeDot();
  if (!info) return null;
  const { participating, joinWindow, battleWindow } = phasesOf(info);
  if (!participating || !(joinWindow || battleWindow)) return null;

  const board = { source: require('@assets/img/xiuxian/notice_bg.png'), size: [314, 233] } as const;
  // An empty string is a draft too, hence the test against null: a master who clears the whole
  // text stays in the editor.
  if (editingNotice !== null) {
    // The editor closes when the handler calls `close`; until then the typed text is kept for
    // another try.
    const save = () => onClick('save_notice', { editingNotice, close: () => setEditingNotice(null) });
    return (
      <Plate {...board} style={styles.board}>
        <TextField
          autoFocus
          multiline
          aria-label={tranlationText('宗门公告')}
          value={editingNotice}
          onChangeText={setEditingNotice}
          style={[styles.area, styles.text, styles.field]}
        />
        <Plate
          source={require('@assets/img/xiuxian/jon_room_bg.png')}
          size={[96, 44]}
          onPress={() => pressInPlace(save)}
          style={styles.corner}
        >
          <Text style={writing(22, inks.dark, '600')}>{tranlationText('保存')}</Text>
        </Plate>
      </Plate>
    );
  }
  const isMaster = Boolean(info.is_master);
  const edit = () => {
    setEditingNotice(info.notice || '');
    markOpened();
  };
  return (
    <Plate {...board} onPress={isMaster ? () => pressInPlace(edit) : undefined} style={styles.board}>
      <View style={styles.area}>
        <Text numberOfLines={4} style={styles.text}>
          {tranlationText(info.notice)}
        </Text>
      </View>
      {isMaster && (
        <Image source={require('@assets/img/xiuxian/edit.png')} style={[sized(44), styles.corner]} />
      )}
      {isMaster && isNew && <RedDot />}
    </Plate>
  );
});

/** Calls a master to the board once in each era. */
function useNoticeDot() {
  // Era and user together, as in `3_42`, so that a second account on the same device gets a dot of
  // its own.
  const key = useAppSelector((state) => `${state.xiuxian.eraInfo?.era}_${userIdOf(state)}`);
  /** Null until the device has told. */
  const [allEraShowedNoticeKeys, setKeys] = useState<readonly string[] | null>(null);
  useMount(() => {
    // A failed read, or a stored value that is no array, counts as an empty list, so the dot then
    // shows.
    DB.get(storageKeys.SHOWED_RED_DOT_NOTICE_KEYS)
      .catch(() => null)
      .then((keys) => setKeys(Array.isArray(keys) ? keys : []));
  });
  // False while the list is still null, so no dot flashes up and vanishes during the read.
  const isNew = allEraShowedNoticeKeys !== null && !allEraShowedNoticeKeys.includes(key);
  const markOpened = () => {
    // Besides sparing a duplicate key, this rules out null for the spread below.
    if (!isNew) return;
    const keys = [...allEraShowedNoticeKeys, key];
    setKeys(keys);
    // The state is already set, so the dot goes at once; if this write fails, the dot can come
    // back at a later mount.
    DB.put(storageKeys.SHOWED_RED_DOT_NOTICE_KEYS, keys).catch(() => {});
  };
  return { isNew, markOpened };
}

const styles = StyleSheet.create({
  board: { position: 'absolute', top: scaleSizeW(20), right: scaleSizeW(137) },
  area: { ...sized(252, 155), justifyContent: 'center' },
  text: { ...writing(24, '#5A3A1E'), textAlign: 'center' },
  field: {
    position: 'relative',
    padding: 0,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  corner: { position: 'absolute', right: scaleSizeW(26), bottom: scaleSizeW(4) },
});
