/*
 * Offers sharing in a dialog whose card, message and buttons depend on the requested kind. A tap
 * on a button first closes the dialog through the caller and starts the share after a delay. The
 * share itself is a separate function, so that it can also be started without the dialog.
 * Visibility belongs to the caller; nothing here changes it directly.
 */
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { onShareMessage, sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CloseCross } from '@/ui/dialog/CloseCross';
import { TcModal } from '@/ui/dialog/TcModal';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { colors } from '@/ui/theme/theme';

/**
 * The dialog marks itself under this name, and `SharePrompt` asks under the same one whether it
 * may show.
 */
export const SHARE_PROMPT = 'ShareFriendsModal';

/** The host's sheet must not open while the dialog still leaves. */
const SHARE_DELAY = 500;

export type ShareKind = 'share_app' | 'share_friends';

/**
 * The user's name matters only when the app is shared; a friend invitation ignores it.
 */
export function startShare(kind: ShareKind, userName = ''): void {
  if (kind === 'share_app') onShareMessage(userName);
  else sendMessage({ action: 'ACTION_NATIVE_SHARE', params: { share_type: 'share_add_friends' } });
}

/**
 * Keyed by `ShareKind`, so a new kind needs an entry here, one in `forms` and a branch in
 * `startShare`.
 */
const buttons = {
  share_app: { label: '分享APP', picture: require('@assets/img/profile/share_app_button.png') },
  share_friends: { label: '分享邀请', picture: require('@assets/img/profile/share_friends_button.png') },
};

/**
 * `as const` keeps the kinds as literals, which lets `buttons[kind]` type-check. The app's form
 * also offers the friend invitation, but not the other way round.
 */
const forms = {
  share_app: {
    card: require('@assets/img/profile/share_app_card.png'),
    message: '邀请好友一起游玩Lunvale\n让快乐加倍！',
    kinds: ['share_app', 'share_friends'],
  },
  share_friends: {
    card: require('@assets/img/profile/share_friends_card.png'),
    message: '升级好友关系，享受vu乐趣\n分享添加成为挚友，友情从这里开始！',
    kinds: ['share_friends'],
  },
} as const;

interface ShareFriendsModalProps {
  visible?: boolean;
  type?: ShareKind;
  userName?: string;
  onClose: () => void;
}

/** Invites the user to share the app or a friend invitation. Only its own buttons close it. */
export function ShareFriendsModal({
  visible,
  type = 'share_app',
  userName,
  onClose,
}: ShareFriendsModalProps) {
  useModalMark(SHARE_PROMPT, Boolean(visible));
  const { card, message, kinds } = forms[type];

  // A second tap can land while the dialog slides away.
  const share = useThrottle((kind: ShareKind) => {
    // Closing has to come first, since the delay is counted from here. The timer is not tied to
    // the component, so the share still starts if the dialog has been unmounted meanwhile.
    onClose();
    setTimeout(() => startShare(kind, userName), SHARE_DELAY);
  }, SHARE_DELAY);

  // The dialog is drawn by the form's `kinds`: a single button is centred, two are pushed to the
  // edges.
  return (
    <TcModal visible={visible} wrapStyle={styles.dimmed}>
      <CloseCross size={44} onPress={onClose} style={styles.close} />
      <ImageBackground source={card} style={styles.card} imageStyle={styles.card}>
        <Text style={styles.message}>{tranlationText(message)}</Text>
        <View style={[styles.buttons, kinds.length === 1 && styles.centred]}>
          {kinds.map((kind) => (
            <Pressable key={kind} accessibilityRole="button" onPress={() => share(kind)}>
              <ImageBackground source={buttons[kind].picture} style={styles.button}>
                <Text style={styles.label}>{tranlationText(buttons[kind].label)}</Text>
              </ImageBackground>
            </Pressable>
          ))}
        </View>
      </ImageBackground>
    </TcModal>
  );
}

/**
 * The message starts 489 units down the 674-unit card. Two buttons of 200 in a row of 430 leave 30
 * units between them.
 */
const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  close: { alignSelf: 'flex-end', marginBottom: scaleSizeW(16) },
  card: { width: scaleSizeW(490), height: scaleSizeW(674) },
  message: {
    marginTop: scaleSizeW(489),
    fontSize: setSpText(24),
    lineHeight: setSpText(33),
    textAlign: 'center',
    color: colors.secondary,
  },
  buttons: {
    width: scaleSizeW(430),
    marginTop: scaleSizeW(16),
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  centred: { justifyContent: 'center' },
  button: { width: scaleSizeW(200), height: scaleSizeW(70), alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: setSpText(30), fontWeight: 'bold', color: colors.onMain },
});
