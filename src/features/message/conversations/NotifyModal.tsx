import { Image, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { colors, dimmingMask, textStyles } from '@/ui/theme/theme';

export function openNotifySettings(): void {
  sendMessage({ action: 'ACTION_TO_SETTINGS', type: 'RN_Native', options: {}, params: {} });
}

interface NotifyModalProps {
  visible: boolean;
  onPress: (answer: 'cancel' | 'confirm') => void;
}

/** Asks to allow notifications. Only its two buttons answer it. */
export function NotifyModal({ visible, onPress }: NotifyModalProps) {
  return (
    <TcModal maskStyle={dimmingMask} visible={visible}>
      <View style={styles.card}>
        <Image source={require('@assets/img/message/notify_card.png')} style={styles.picture} />
        <Text style={textStyles.title}>{tranlationText('开启消息通知')}</Text>
        <Text style={styles.text}>{tranlationText('不再错过好友的每一条消息')}</Text>
        <View style={styles.buttons}>
          <PillButton
            quiet
            size="medium"
            text="以后再说"
            onPress={() => onPress('cancel')}
            style={[styles.button, styles.outlined]}
          />
          <PillButton
            size="medium"
            text="马上开启"
            onPress={() => onPress('confirm')}
            style={styles.button}
          />
        </View>
      </View>
    </TcModal>
  );
}

const size = { width: scaleSizeW(507), height: scaleSizeW(563) };

const styles = StyleSheet.create({
  card: { ...size, alignItems: 'center', paddingTop: scaleSizeW(296) },
  picture: { ...size, position: 'absolute', top: 0, left: 0 },
  text: { ...textStyles.body, marginTop: scaleSizeW(10), color: colors.secondary },
  buttons: { position: 'absolute', bottom: scaleSizeW(44), flexDirection: 'row', gap: scaleSizeW(24) },
  button: { width: scaleSizeW(204) },
  outlined: { borderWidth: 1, borderColor: colors.main },
});
