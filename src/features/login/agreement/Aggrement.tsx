import type { ViewStyle } from 'react-native';
import { Image, ImageBackground, Pressable, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { push } from '@/core/routing/navigation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { colors } from '@/ui/theme/theme';

export interface AggrementProps {
  /** The box is ticked. */
  aggrement?: boolean;
  /** Shows the bubble that asks to tick the box. */
  aggrementPop?: boolean;
  /** The look for dark pictures: two centred lines, all of them the box's target. */
  isSplash?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
  /** Gets the new state; the box changes when its owner passes it back. */
  onPress?: (aggrement: boolean) => void;
}

/** What the statistics kit collects; on iOS it has no Android ID to read. */
const disclosure = (lineBreak = '') =>
  `集成了友盟+SDK，SDK将采集您的设备信息（IMEI/MAC/${isIOS() ? '' : 'Android ID/'}${lineBreak}IDFA/OpenUDID/GUID/IP地址/SIM 卡 IMSI 信息等）以便完成社交账户的分享。`;

/** The user agreement and the privacy policy, to be accepted before any login. */
export function Aggrement(props: AggrementProps) {
  const { aggrement = false, aggrementPop = false, isSplash = false, styleContainer, onPress } = props;
  const openAggrement = useThrottle((url: string) => push('HtmlView', { url }), 1000);
  const toggle = () => onPress?.(!aggrement);

  const link = (text: string, url: string) => (
    <Text
      accessibilityRole="link"
      suppressHighlighting
      style={isSplash ? styles.splashLink : styles.link}
      onPress={(event) => {
        event?.stopPropagation?.();
        openAggrement(url);
      }}
    >
      {tranlationText(text)}
    </Text>
  );
  const links = (
    <Text>
      {link('《用户协议》', '/aggrement?s=zuvovere')}
      {` ${tranlationText('和')} `}
      {link('《隐私政策》', '/privacy?s=zuvovere')}{' '}
    </Text>
  );
  const checkbox = {
    accessibilityRole: 'checkbox',
    accessibilityLabel: tranlationText('同意用户协议和隐私政策'),
    'aria-checked': aggrement,
  } as const;
  const { row, words } = rowAndWords(true, checkbox);

  return (
    <View style={[styles.container, styleContainer]}>
      {isSplash ? (
        <Pressable {...row} hitSlop={scaleSizeW(20)} onPress={toggle} style={styles.splash}>
          <View style={styles.firstLine}>
            <View {...words}>
              <Image
                source={
                  aggrement ? require('@assets/img/checked_v2.png') : require('@assets/img/uncheck_v2.png')
                }
                style={styles.box}
              />
            </View>
            <Text style={styles.splashText}>
              {links}
              {tranlationText('我们的产品')}
            </Text>
          </View>
          <Text style={styles.splashNote}>{tranlationText(disclosure('\n'))}</Text>
        </Pressable>
      ) : (
        <>
          <Pressable {...checkbox} hitSlop={12} onPress={toggle}>
            <Image
              source={aggrement ? require('@assets/img/checked.png') : require('@assets/img/uncheck.png')}
              style={styles.box}
            />
          </Pressable>
          <Text style={styles.text}>
            {tranlationText('已阅读并同意')}
            {links}
            {`${tranlationText(`我们的产品${disclosure()}`)} `}
          </Text>
        </>
      )}
      {aggrementPop ? (
        <ImageBackground
          source={require('@assets/img/pop.png')}
          style={[styles.bubble, { left: scaleSizeW(isSplash ? 90 : -40) }]}
        >
          <Text style={styles.bubbleText} numberOfLines={1}>
            {tranlationText('请先勾选同意后再进行登录')}
          </Text>
        </ImageBackground>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: scaleSizeW(650), alignSelf: 'center', flexDirection: 'row', alignItems: 'flex-start' },
  box: { width: scaleSizeW(32), height: scaleSizeW(32), marginRight: scaleSizeW(12) },

  splash: { flex: 1, alignItems: 'center' },
  firstLine: { flexDirection: 'row', alignItems: 'center' },
  splashText: { fontSize: setSpText(24), lineHeight: setSpText(36), color: 'rgba(255, 255, 255, 0.9)' },
  splashLink: { textDecorationLine: 'underline', color: '#fff' },
  splashNote: {
    marginTop: scaleSizeW(8),
    fontSize: setSpText(18),
    lineHeight: setSpText(26),
    textAlign: 'center',
    color: 'rgba(255, 255, 255, 0.6)',
  },

  text: { flex: 1, fontSize: setSpText(22), lineHeight: setSpText(34), color: colors.secondary },
  link: { fontWeight: '700', color: colors.deep },

  bubble: {
    position: 'absolute',
    top: -scaleSizeW(94),
    width: scaleSizeW(390),
    height: scaleSizeW(84),
    // The tail takes the lowest part of the picture.
    paddingBottom: scaleSizeW(14),
    alignItems: 'center',
    justifyContent: 'center',
  },
  bubbleText: { fontSize: setSpText(26), color: '#fff' },
});
