/*
 * Shows the rewards that the service has granted, with a title picture, up to four cells, a link
 * to the outfits page and a button to confirm. The caller owns the data and the closing: this
 * dialog only calls `onClose`, which reports to the service and clears the rewards from the store.
 * Previews and the link leave through messages to the host and don't call `onClose`, so neither of
 * them counts as a confirmation. The cells, the link and the button share one tap guard.
 */
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { languageCodes, localeRegion } from '@/core/language/localeRegion';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { changeRNViewAppearStatus } from '@/core/store/state/appActions';
import type { Award, RolePopInfo } from '@/core/store/state/popUps';
import type { AppDispatch } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { TcModal } from '@/ui/dialog/TcModal';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { TcImage } from '@/ui/pictures/TcImage';
import { textStyles } from '@/ui/theme/theme';
import { AwardCell } from './AwardCell';

/** In place of a title picture. */
const ornament = require('@assets/img/gift_title_text.png');
/**
 * Empty entries are dropped before the cut, so they take up no place: [null, a, b, c, d, e] shows
 * a, b, c and d. Four is also what the award area can hold, two rows of two.
 */
const SHOWN_AWARDS = 4;
const TAP_INTERVAL = 1000;

interface RolePopModalProps {
  visible?: boolean;
  decorationInfo?: RolePopInfo | null;
  dispatch: AppDispatch;
  onClose: () => void;
}

/** Rewards of the service, with a way to put them on. Only its button closes it. */
export function RolePopModal({ visible = false, decorationInfo, dispatch, onClose }: RolePopModalProps) {
  // One guard for the whole dialog rather than one for each control, so a tap on a cell and one on
  // the button straight after it are judged together.
  const tap = useTapGuard(TAP_INTERVAL);
  // Without info the title and the awards are undefined and `pictures` is an empty object, so the
  // lookups below still work and the dialog is drawn with no cells.
  const { title, awards, ...pictures } = decorationInfo ?? {};
  // Only one of the two pictures is considered. If the one for the user's script is missing, the
  // local ornament takes its place, not the picture in the other script.
  const titlePicture = readsTraditional() ? pictures.title_img_tw : pictures.title_img;
  return (
    <TcModal visible={visible} wrapStyle={styles.wrap}>
      <ImageBackground source={require('@assets/img/decoration_update_bg.png')} style={styles.panel}>
        <TcImage
          source={titlePicture ? { uri: titlePicture } : ornament}
          defaultSource={ornament}
          displayError={false}
          resizeMode="contain"
          style={styles.titlePicture}
        />
        <View style={styles.field}>
          <Text numberOfLines={2} style={styles.title}>
            {tranlationText(title)}
          </Text>
          <View style={styles.awards}>
            {awards
              ?.filter(Boolean)
              .slice(0, SHOWN_AWARDS)
              .map((award, index) => (
                <AwardCell key={index} award={award} onPreview={(chosen) => tap(() => preview(chosen))} />
              ))}
          </View>
          <Text style={styles.hint}>
            {tranlationText('奖励已发放，可去')}
            <Text
              accessibilityRole="link"
              style={styles.link}
              onPress={() => tap(() => dispatch(openOutfits()))}
            >
              {tranlationText(' 我的装扮 ')}
            </Text>
            {tranlationText('查看。')}
          </Text>
        </View>
        <Pressable
          accessibilityRole="button"
          onPress={() => tap(onClose)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <ImageBackground source={require('@assets/img/decoration_bt.png')} style={styles.buttonGround}>
            <Text style={textStyles.button}>{tranlationText('我知道了')}</Text>
          </ImageBackground>
        </Pressable>
      </ImageBackground>
    </TcModal>
  );
}

/**
 * Taiwan and Hong Kong both count as traditional; every other region gets the general title
 * picture.
 */
function readsTraditional(): boolean {
  const region = localeRegion();
  return region === languageCodes.LANGUAGE_ZH_TW || region === languageCodes.LANGUAGE_ZH_HK;
}

/**
 * Sends the whole award as it came from the service. It needs no dispatch, unlike `openOutfits`,
 * which has to change the store as well.
 */
const preview = (award: Award) => sendMessage({ action: 'ACTION_DECOR_PREVIEW', params: award });

/**
 * Returns a thunk, so nothing happens until it is dispatched. The store is changed before the
 * message goes out, so that on iOS the pop-up is already told to leave when the host is asked for
 * the page.
 */
function openOutfits() {
  const url = `${simpleApi.getHost()}/hl/app/dress?hideBack=true&show_close=1&tab=12&push=1&switch_controller=true`;
  return (dispatch: AppDispatch) => {
    // iOS draws the page below the app's own windows, so the pop-up has to leave.
    if (isIOS()) dispatch(changeRNViewAppearStatus(false));
    sendMessage({
      action: 'ACTION_OPEN_WEBVIEW',
      params: { url, needToken: true, noTitleBar: true, hideBack: true },
      type: 'RN_Native',
    });
  };
}

const styles = StyleSheet.create({
  wrap: { backgroundColor: 'rgba(0,0,0,0.8)' },
  panel: { width: scaleSizeW(739), height: scaleSizeW(1161), alignItems: 'center' },
  titlePicture: { width: scaleSizeW(499), height: scaleSizeW(190), marginTop: scaleSizeW(160) },
  field: {
    position: 'absolute',
    top: scaleSizeW(366),
    width: scaleSizeW(531),
    height: scaleSizeW(590),
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scaleSizeW(12),
  },
  title: {
    width: scaleSizeW(480),
    fontSize: setSpText(28),
    lineHeight: setSpText(34),
    fontWeight: '700',
    textAlign: 'center',
    color: '#5B3FD6',
  },
  awards: {
    width: scaleSizeW(460),
    height: scaleSizeW(460),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
  },
  hint: { ...textStyles.note, fontSize: setSpText(24), color: '#6E6298' },
  link: { color: '#7C5CFF', fontWeight: '600', textDecorationLine: 'underline' },
  button: { position: 'absolute', bottom: scaleSizeW(110) },
  buttonGround: {
    width: scaleSizeW(272),
    height: scaleSizeW(78),
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.7 },
});
