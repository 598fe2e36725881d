/*
 * Draws the apply dialog and turns its taps into what happens after closing. Cancel and confirm
 * first leave an action, or null, with afterClose and then ask the owner to close; the action
 * waits for the end of the modal's closing animation. The rules button is the exception: it drops
 * the waiting action, closes through the store and goes to the rules at once. The ticket count
 * decides both the words on the confirm button and the answer it gives.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { updateHigApplyVisible } from '@/core/store/state/appActions';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { TcModal } from '@/ui/dialog/TcModal';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useEvent } from '@/ui/hooks/useEvent';
import { GradientView } from '@/ui/pictures/GradientView';
import { centred, colors, dimmingMask, radii } from '@/ui/theme/theme';
import { bold, inRow, typed } from '../../parts/looks';
import { PictureButton } from '../../parts/pictures';
import { CurrencyIcon, poolColors, TicketIcon, yellowFace } from '../poolLooks';
import type { OnHubPress } from './useHub';

interface ChampionshipApplyModalProps {
  visible: boolean;
  /** How many the user holds. */
  ticket: number;
  /**
   * The price of one ticket, shown when the user holds none; without a loaded config the caller
   * passes 0.
   */
  costCount?: number;
  costType?: string;
  cancelMessage?: string;
  /** Both buttons close the dialog through it. */
  cancelFunc: () => void;
  /** After the dialog has gone: with whether the user agreed to use a ticket, and not to buy one. */
  confirmFunc: (usesTicket: boolean) => void;
  onPress: OnHubPress;
}

/** Asks whether to spend a ticket, or to buy one. Neither the mask nor the back key closes it. */
export function ChampionshipApplyModal(props: ChampionshipApplyModalProps) {
  // The cancel label is translated when drawn, so a caller passes the untranslated key.
  const { visible, ticket, costCount = 0, costType = 'dim', cancelMessage = '取消' } = props;
  const dispatch = useAppDispatch();
  const afterClose = useAfterClose();
  // Hold comes before cancelFunc, so the action is already in place when closing starts. A later
  // call replaces it: confirm followed by cancel leaves null, and nothing is started.
  const closeThen = (nextAction: (() => void) | null) => () => {
    afterClose.hold(nextAction);
    props.cancelFunc();
  };
  // A cancel may still take a confirmation back while the dialog leaves; nothing else counts then.
  const confirm = useEvent(() => visible && closeThen(() => props.confirmFunc(ticket > 0))());
  // It closes without cancelFunc, which would also report a cancelled application. Null clears an
  // action left from an earlier tap, so going to the rules can't start a match.
  const openRules = useEvent(() => {
    if (!visible) return;
    afterClose.hold(null);
    dispatch(updateHigApplyVisible({ visible: false }));
    props.onPress('rule', { firstApply: true });
  });
  // With no ticket and a price of 30 the button reads 花费30, currency icon, 购买1张券, ticket icon, 参加.
  // With a ticket it reads 使用1张券, ticket icon, 参加.
  const label = (text: string) => <Text style={styles.confirmText}>{tranlationText(text)}</Text>;

  // Cancel has no check of visible, unlike the other two buttons, because it has to work on a
  // dialog that is already leaving; takesLateTaps is set for that.
  return (
    <TcModal
      takesLateTaps
      visible={visible}
      onAnimationEnd={afterClose.onAnimationEnd}
      maskStyle={dimmingMask}
      style={styles.card}
    >
      <Text style={styles.title}>{tranlationText('报名')}</Text>
      <PictureButton
        picture={require('@assets/img/fun_games/pool/rule.png')}
        label="比赛规则"
        onPress={openRules}
        style={styles.rules}
      />
      <View style={styles.line}>
        <Text style={styles.text}>{tranlationText('需要使用1券')}</Text>
        <TicketIcon width={48} />
        <Text style={styles.text}>{tranlationText('进行报名')}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.warning}>{tranlationText('加入对局后中途退出，视为放弃比赛，不退回券')}</Text>
        <TicketIcon width={34} />
      </View>
      <View style={styles.buttons}>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={closeThen(null)}
          style={[styles.button, styles.cancel]}
        >
          <Text style={styles.cancelText}>{tranlationText(cancelMessage)}</Text>
        </TouchableOpacity>
        <TouchableOpacity accessibilityRole="button" onPress={confirm} style={styles.confirm}>
          <GradientView colorsArray={yellowFace} gradientDirection="column" style={styles.button}>
            {ticket > 0 ? (
              label('使用1张券')
            ) : (
              <>
                {label(`花费${costCount}`)}
                <CurrencyIcon type={costType} />
                {label('购买1张券')}
              </>
            )}
            <TicketIcon width={34} />
            {label('参加')}
          </GradientView>
        </TouchableOpacity>
      </View>
    </TcModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(660),
    padding: scaleSizeW(32),
    alignItems: 'center',
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  title: { ...bold(38, colors.strong), marginBottom: scaleSizeW(16) },
  rules: { ...sized(52), position: 'absolute', top: scaleSizeW(28), right: scaleSizeW(28) },
  line: { ...inRow, marginTop: scaleSizeW(20), gap: scaleSizeW(8) },
  text: typed(32, colors.text),
  warning: { ...typed(24, '#FF5A2E'), flexShrink: 1 },
  buttons: { ...inRow, alignSelf: 'stretch', marginTop: scaleSizeW(48), gap: scaleSizeW(20) },
  button: { ...inRow, ...centred, height: scaleSizeW(84), gap: scaleSizeW(4), borderRadius: radii.round },
  cancel: { width: scaleSizeW(160), backgroundColor: '#EEEDF4' },
  cancelText: bold(28, colors.secondary),
  confirm: { flex: 1 },
  confirmText: bold(26, poolColors.onGold),
});
