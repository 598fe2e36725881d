/*
 * Draws the form for a new room, with its kind, name and password, or the captcha page in its
 * place. The values and rules come from useRoomCreation, and the views only show them and report
 * changes. That hook stays mounted while the two views change places, so the entries are still
 * there when the form returns.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { TextField } from '@/ui/controls/TextField';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { PasswordRow } from '@/ui/dialog/PasswordRow';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { EmbeddedHtmlView } from '@/ui/webPage/EmbeddedHtmlView';
import { panelStyles } from '../panelStyles';
import type { Opening } from './useOpeningRequest';
import { type RoomKindKey, roomKinds, useRoomCreation } from './useRoomCreation';

/**
 * The order here is the order on the screen. Each key must exist in roomKinds, which supplies the
 * label, so a new kind needs an entry in both places. In React Native, require gives a number for
 * a picture.
 */
const pictures: [RoomKindKey, number][] = [
  ['audio', require('@assets/img/voiceTab/create_audio.png')],
  ['fm', require('@assets/img/voiceTab/create_fm.png')],
];

export function CreateForm({ opening }: { opening: Opening }) {
  const user = useAppSelector((state) => state.userInfoReducer.data);
  const form = useRoomCreation(opening);

  // The captcha object carries the ref, headers and message handler, which are spread onto the web
  // view. It is null while no captcha is shown, and then the form below is drawn.
  if (form.captcha) {
    return (
      <View style={[panelStyles.panel, styles.captcha]}>
        <EmbeddedHtmlView
          {...form.captcha}
          url={apiPaths.HTML_VERIFY}
          userInfo={user}
          containerStyle={styles.fill}
        />
      </View>
    );
  }
  // Cancelling calls close through an arrow function without an argument. Since close takes an
  // optional room, anything the button passed along would count as a room to enter.
  return (
    <View style={panelStyles.panel}>
      <Text style={panelStyles.title}>{tranlationText('创建房间')}</Text>
      <View style={styles.kinds}>
        {pictures.map(([key, picture]) => (
          <Pressable
            key={key}
            accessibilityRole="tab"
            aria-selected={key === form.type}
            onPress={() => form.setType(key)}
          >
            <Image source={picture} style={[styles.picture, key !== form.type && styles.pale]} />
            <Text style={styles.kindName}>{tranlationText(roomKinds[key].label)}</Text>
            <View style={[styles.underline, key === form.type && styles.chosen]} />
          </Pressable>
        ))}
      </View>
      <View style={styles.row}>
        <Text style={textStyles.body}>{tranlationText('房间名称')}</Text>
        <TextField
          accessibilityLabel={tranlationText('房间名称')}
          value={form.name}
          onChangeText={form.setName}
          underlineColorAndroid="transparent"
          style={[panelStyles.field, styles.fill]}
        />
      </View>
      <PasswordRow value={form.lock} onChange={form.setLock} blurWhenFull labelStyle={textStyles.body} />
      <DialogButtons onCancel={() => opening.close()} onConfirm={form.confirmCreate} />
    </View>
  );
}

/**
 * The captcha panel needs a height of its own, because the web view inside only fills what it is
 * given. The kind's name lies over its picture, 24 from the top and 22 from the left. The
 * underline has its size in either state and only gains a colour when chosen, so choosing a kind
 * moves nothing.
 */
const styles = StyleSheet.create({
  captcha: { height: scaleSizeW(680), padding: 0, overflow: 'hidden' },
  fill: { flex: 1 },
  kinds: { flexDirection: 'row', justifyContent: 'space-between' },
  picture: { width: scaleSizeW(240), height: scaleSizeW(136) },
  pale: { opacity: 0.7 },
  kindName: { ...textStyles.button, position: 'absolute', top: scaleSizeW(24), left: scaleSizeW(22) },
  underline: {
    alignSelf: 'center',
    marginTop: scaleSizeW(12),
    width: scaleSizeW(56),
    height: scaleSizeW(8),
    borderRadius: radii.round,
  },
  chosen: { backgroundColor: colors.main },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(24) },
});
