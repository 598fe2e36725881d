/*
 * Shows a greeting, links to two legal pages, a data disclosure and two answers, and hands the
 * chosen answer to its owner through `onClick`. It keeps no state: `visible` comes from outside
 * and no button changes it, so the owner has to hide the dialog after an answer. The links take
 * another path, through `pressGuard` to `openServicePage`, and count as no answer.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { openServicePage } from '@/core/host/openServicePage';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { pressGuard } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { colors, dimmingMask } from '@/ui/theme/theme';

interface AggrementModalProps {
  visible?: boolean;
  onClick?: (result: 'confirm' | 'cancel') => void;
  /** For the back button and taps beside the card; without it only the buttons close it. */
  onClose?: () => void;
}

const GREETING =
  '亲爱的用户，欢迎来到Lunvale！\nLunvale十分重视与保障您的个人隐私，在您使用前，请您认真阅读并了解';

/**
 * A function, so the platform is asked while drawing and not once on import. On iOS the list reads
 * `IMEI/MAC/IDFA/…`, elsewhere `IMEI/MAC/Android ID/IDFA/…`. The finished sentence goes to
 * `tranlationText`, so there are two source texts to keep in step.
 */
const disclosure = () =>
  `我们的产品集成了友盟+SDK，SDK将采集您的设备信息（IMEI/MAC/${isIOS() ? '' : 'Android ID/'}IDFA/OpenUDID/GUID/IP地址/SIM 卡 IMSI 信息等）以便完成社交账户的分享。`;

/** The host shows it, since it covers the app's own dialogs. */
const openPage = (path: string) =>
  pressGuard.onPress(() => openServicePage(path, { needToken: false, noTitleBar: false }));

/** Asks a tourist for the user agreement and the privacy policy. */
export function AggrementModal({ visible = false, onClick, onClose }: AggrementModalProps) {
  // Used inside the paragraph's own `Text`, so a link wraps with the sentence around it. The blank
  // after the name belongs to the link's text, so a test has to look for `《隐私政策》 ` with that
  // blank.
  const link = (text: string, path: string) => (
    <Text accessibilityRole="link" style={styles.link} onPress={() => openPage(path)}>
      {`${tranlationText(text)} `}
    </Text>
  );
  return (
    <TcModal visible={visible} onClose={onClose} maskStyle={dimmingMask}>
      <View style={styles.card}>
        <Text style={styles.title}>{tranlationText('温馨提示')}</Text>
        <Text style={styles.text}>
          {tranlationText(GREETING)}
          {link('《用户协议》', '/aggrement?s=zuvovere')}
          {`${tranlationText('与')} `}
          {link('《隐私政策》', '/privacy?s=zuvovere')}
          {`${tranlationText('，点击同意表示您已阅读并同意全部条款已读。')} `}
        </Text>
        <Text style={styles.note}>{tranlationText(disclosure())}</Text>
        <PillButton text="同意" onPress={() => onClick?.('confirm')} style={styles.button} />
        <Pressable accessibilityRole="button" hitSlop={10} onPress={() => onClick?.('cancel')}>
          <Text style={styles.cancel}>{tranlationText('不同意并退出')}</Text>
        </Pressable>
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(610),
    padding: scaleSizeW(48),
    paddingBottom: scaleSizeW(36),
    borderRadius: scaleSizeW(36),
    backgroundColor: '#fff',
  },
  title: {
    marginBottom: scaleSizeW(28),
    fontSize: setSpText(36),
    fontWeight: '600',
    textAlign: 'center',
    color: colors.strong,
  },
  text: { fontSize: setSpText(28), lineHeight: setSpText(44), color: colors.text },
  link: { fontWeight: '700', color: colors.deep },
  note: {
    marginTop: scaleSizeW(20),
    fontSize: setSpText(22),
    lineHeight: setSpText(34),
    color: colors.secondary,
  },
  button: { marginTop: scaleSizeW(40), marginBottom: scaleSizeW(28) },
  cancel: { fontSize: setSpText(26), textAlign: 'center', color: colors.secondary },
});
