/*
 * Shows a full-size dialog in which the user draws a pattern, and hands each finished pattern to
 * the owner together with the choice to trust the device. The owner sends it and reports a refusal
 * through the ref, not through a prop, so that two equal refusals in a row both count. From the
 * failure the dialog works out the attempts left and what to say. It never closes itself:
 * `visible` belongs to the owner, who is told by `cancelFunc` when to hide it.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { ApiFailure } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { GesturePad } from '@/ui/controls/GesturePad';
import { TcModal } from '@/ui/dialog/TcModal';
import { PageHeader } from '@/ui/page/PageHeader';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

/** What the server tells of a user who still has to draw the pattern. */
export interface PendingUser {
  image?: string;
  /** Wrong patterns so far, and how many are allowed. */
  times?: number;
  /**
   * Five when the server names no number.
   */
  total?: number;
  /** The devices that need no pattern. */
  did_list?: readonly { did: string }[];
  /**
   * The login sends the drawn pattern with this token, while the signed-in user's own stays in
   * force for everything else.
   */
  token?: { access_token: string } | null;
}

/**
 * Usable while the dialog is hidden too: the login reports the first 1002 just before it makes the
 * dialog visible.
 */
export interface GesturePasswordHandle {
  /** Takes each answer that asks for the pattern (1002) or refuses it (1012). */
  _onGestFail(failure: ApiFailure<PendingUser | null>): void;
}

export interface GesturePasswordModalProps {
  ref?: Ref<GesturePasswordHandle>;
  userInfo?: PendingUser | null;
  /** This device's id. */
  did?: string;
  visible?: boolean;
  /** The login is on its way: the drawn pattern stays on show and no other can be drawn. */
  isChecking?: boolean;
  /**
   * May be called several times, once for each pattern drawn, until the server accepts one or the
   * attempts run out.
   */
  confirmFunc?: (pattern: string, trustDevice: boolean) => void;
  /** The user left, or with a message: no further attempt is allowed. */
  cancelFunc?: (message?: string) => void;
}

/**
 * The pattern is asked for, as opposed to 1012, which refuses one that was drawn.
 */
const PATTERN_NEEDED = 1002;
/**
 * With this many devices on the list no other can be added.
 */
const MAX_TRUSTED = 5;

/**
 * Also the first state, so the dialog has its text before any failure has come in.
 */
const ask = { message: '请输入手势密码', isWrong: false };

/** The second step of a login on a device that the account doesn't trust: the user draws its pattern. */
export function GesturePasswordModal(props: GesturePasswordModalProps) {
  const { userInfo, did, visible = false, isChecking = false, confirmFunc, cancelFunc } = props;
  const [limitErrorCount] = useState(userInfo?.total ?? 5);
  const [{ message, isWrong }, setState] = useState(ask);
  const [trustDevice, setTrustDevice] = useState(false);
  // A ref, as nothing is drawn from it directly: the number on show is already part of the
  // message.
  const currentError = useRef(userInfo?.times ?? 0);

  // Without a dependency list the handle is renewed on each render, so it calls the `cancelFunc`
  // of the latest one.
  useImperativeHandle(props.ref, () => ({
    _onGestFail({ code, message: reason, data }) {
      // Data without `times` counts as 0, but no data at all keeps the last count. The limit caps
      // it, so that the number of attempts left can't become negative: 9 of 5 becomes 5.
      const count = Math.min(data ? (data.times ?? 0) : currentError.current, limitErrorCount);
      currentError.current = count;
      // Only a first request is neutral. A 1002 with earlier wrong patterns, say 2 of 5, goes on
      // to the warning with 3 left.
      if (code === PATTERN_NEEDED && count === 0) {
        setState(ask);
        return;
      }
      setState({ message: `手势密码错误，你还可以输入${limitErrorCount - count}次`, isWrong: true });
      // A 1002 never ends the dialog, even at the limit; only a refused pattern does. The reason
      // passed on tells the owner that this is a refusal and not the user leaving.
      if (code !== PATTERN_NEEDED && count >= limitErrorCount) cancelFunc?.(reason);
    },
  }));

  const trusted = userInfo?.did_list;
  // Without a list the choice is offered. With one it needs a free place and a device that isn't
  // on it: four others leave room, five don't, and this device's own id rules it out.
  const canTrust =
    !trusted || (trusted.length < MAX_TRUSTED && !trusted.some((device) => device.did === did));
  const trustColor = { color: trustDevice ? '#8464FF' : colors.secondary };

  // Closing the dialog and the header's back button both call `cancelFunc` without a message, on
  // which the login hides the dialog and reports nothing. A touch beside the content doesn't count
  // as leaving.
  return (
    <TcModal
      visible={visible}
      isBusy={isChecking}
      busyText="登录中"
      onClose={() => cancelFunc?.()}
      maskClosable={false}
      easeElastic={false}
    >
      <View style={styles.page}>
        <PageHeader
          title=""
          onPressLeft={() => cancelFunc?.()}
          containerStyle={styles.header}
          themeTextStyle={styles.headerText}
        />
        <View style={styles.content}>
          <View style={styles.head}>
            <UserPicture
              uri={updateImageWithLimit(userInfo?.image, 180, 180)}
              showLoading
              style={styles.avatar}
            />
            <Text style={[styles.message, isWrong && styles.wrong]} accessibilityLiveRegion="polite">
              {tranlationText(message)}
            </Text>
          </View>
          <GesturePad
            isWarning={isWrong}
            isChecking={isChecking}
            onFinish={(pattern) => confirmFunc?.(pattern, trustDevice)}
          />
          <View style={styles.trustPlace}>
            {canTrust ? (
              <Pressable
                accessibilityRole="checkbox"
                aria-checked={trustDevice}
                hitSlop={12}
                onPress={() => setTrustDevice(!trustDevice)}
                style={styles.trust}
              >
                <Text style={[styles.check, trustColor]}>
                  {trustDevice ? iconGlyphs.success : iconGlyphs.notChosen}
                </Text>
                <Text style={[styles.trustText, trustColor]}>
                  {` ${tranlationText('信任此设备并添加到信任列表')}`}
                </Text>
              </Pressable>
            ) : null}
          </View>
        </View>
      </View>
    </TcModal>
  );
}

const AVATAR = scaleSizeW(216);

/**
 * `trustPlace` has a fixed height, so the pad stays where it is when the checkbox is left out.
 */
const styles = StyleSheet.create({
  page: { width: WINDOW_WIDTH, height: WINDOW_HEIGHT, backgroundColor: '#fff' },
  header: { backgroundColor: '#fff' },
  headerText: { color: colors.strong },
  content: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  head: { alignItems: 'center' },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  message: {
    marginTop: scaleSizeW(28),
    fontSize: setSpText(30),
    lineHeight: setSpText(42),
    color: colors.secondary,
  },
  wrong: { color: '#FB5858' },
  trustPlace: { height: scaleSizeW(60), justifyContent: 'center' },
  trust: { flexDirection: 'row', alignItems: 'center' },
  check: { fontFamily: 'iconfont', fontSize: setSpText(32) },
  trustText: { fontSize: setSpText(26) },
});
