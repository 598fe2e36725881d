/*
 * Shows the palette page of one decoration: slot strip on top, live preview in the middle, colour
 * editor and buttons below. The item, the edit in progress and the open dialog come from
 * usePalette; the children receive parts of that state and report touches through its callbacks,
 * so the page keeps no state of its own. On mount it checks that the decoration can be recoloured
 * and leaves if not. The ways out written here go through onGoBack, which hands control back to
 * the host and then closes the screen.
 */
import { Image, ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { DecorItem } from '@/core/platform/hostTypes';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useControllerSwitch } from '@/ui/hooks/useControllerSwitch';
import { useMount } from '@/ui/hooks/useMount';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { AvatarPage } from '../AvatarPage';
import { BigButton, ButtonRow } from '../BigButton';
import { ColorEditor } from './ColorEditor';
import { DecorView } from './DecorView';
import { checkSupportTextColor, type Edit, getMainType, hasTextConfig } from './decorColors';
import { AvatarPaletteInfoModal, Cards, SaveAvatarPaletteModal } from './paletteDialogs';
import { SlotStrip } from './SlotStrip';
import { getDiffCount, isUnchanged } from './saveRules';
import { type Handover, PALETTE, usePalette } from './usePalette';

declare global {
  interface RouteParams {
    /** `allParams` are those of the host's "app_goto". */
    AvatarPalette: { switch_controller?: string; allParams?: Handover } | undefined;
  }
}

/**
 * Params may be missing altogether, so usePalette then gets an empty handover. The lines below
 * read item without a guard and rely on the hook to return one even in that case.
 */
export default function AvatarPalette({ route, navigation }: ScreenProps<'AvatarPalette'>) {
  const store = useAppStore();
  const palette = usePalette(route.params?.allParams ?? {});
  const { item, card_count, edit, dialog } = palette;
  // An item without a price counts as free, which hides the cards both on the save button and in
  // the dialog.
  const cost = item.color_cost_num ?? 0;

  // A dialog that closes takes the mark away; with the change of name the screen takes it again.
  useModalMark(dialog ? 'AvatarPaletteDialog' : PALETTE, true);
  const close = useCloseSelf();
  // The answer for the host is built when the callback runs. If nothing was stored it is undefined
  // and no refresh is asked for; otherwise the item goes along with the card count, so the host
  // can redraw both.
  const switchBack = useControllerSwitch(
    route.params?.switch_controller,
    () => (palette.hasStored ? { action: 'refreshColors', params: { item, card_count } } : undefined),
    () => Boolean(store.getState().userInfoReducer.data),
  );
  // The switch is requested first, while this screen is still open. Both the header's back press
  // and giveUp come through here, so the host regains control either way.
  const onGoBack = () => {
    switchBack();
    close();
  };
  const giveUp = (reason: string) => {
    toast(reason);
    onGoBack();
  };

  // The swipe back would pop the screen without running onGoBack, and the host would not be told;
  // hence the gesture is turned off.
  useMount(() => {
    navigation.setOptions({ gestureEnabled: false });
    // This check has to come first. An item with avatar_box_type "plate" and has_text set has the
    // main type avatar_box, so the check below would let it through even with no text styles to
    // offer.
    if (checkSupportTextColor(item) && !hasTextConfig(item)) {
      giveUp('自定义文字头框配置数据异常');
    } else {
      // An item that has only a name gives an empty main type. It is still reported, and then the
      // page gives up.
      const main_type = getMainType(item);
      shushuReport(analyticsEvents.EVENT_COLORFUL_DRESS_CLICK, { main_type });
      if (!main_type) giveUp('数据异常');
    }
  });

  // SlotStrip is memoised and gets the slot but not the edited colour, so its cells can sit out a
  // slide as long as item and selectSlot keep their identity. The save button shows a price, such
  // as -2, only when there is one and the edit differs. The dialog title takes its number from the
  // last character of the slot: loc_1 gives 1.
  return (
    <AvatarPage
      title="调色盘"
      onPressLeft={onGoBack}
      rightComponent={() => <CardCount count={card_count} onPress={palette.showRules} />}
    >
      <SlotStrip item={item} using={edit.using} onSelect={palette.selectSlot} />
      <Stage item={item} edit={edit} />
      <View style={styles.sheet}>
        <ColorEditor
          item={item}
          edit={edit}
          onSlide={palette.slide}
          onChooseTextColor={palette.chooseTextColor}
        />
        <ButtonRow>
          <BigButton text="重置" quiet disabled={isUnchanged(item, edit)} onPress={palette.reset} />
          <BigButton text="保存" onPress={palette.save}>
            {cost > 0 && getDiffCount(item, edit) > 0 ? (
              <Cards text={`-${cost}`} color={colors.onMain} />
            ) : null}
          </BigButton>
        </ButtonRow>
      </View>
      <SaveAvatarPaletteModal
        visible={dialog === 'save'}
        title={`保存当前颜色并替换调色效果${edit.using.at(-1)}`}
        colorCostNum={cost}
        confirmFunc={palette.confirmSave}
        cancelFunc={palette.closeDialog}
      />
      <AvatarPaletteInfoModal visible={dialog === 'info'} onClose={palette.closeDialog} />
    </AvatarPage>
  );
}

function CardCount({ count, onPress }: { count: number; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={tranlationText('调色盘使用说明')}
      onPress={onPress}
      style={styles.count}
    >
      <Cards text={count} />
      <Image source={require('@assets/img/avatar/palette_help.png')} style={styles.help} />
    </Pressable>
  );
}

/**
 * Draws the edit rather than the saved colour, so the preview follows the sliders before anything
 * is stored.
 */
function Stage({ item, edit }: { item: DecorItem; edit: Edit }) {
  const isWide = getMainType(item) === 'owner_effect';
  return (
    <View style={styles.stage}>
      <ImageBackground
        source={require('@assets/img/avatar/palette_stage.png')}
        resizeMode="stretch"
        style={[styles.light, { width: scaleSizeW(isWide ? 700 : 420) }]}
      >
        <DecorView item={item} color={edit.color} textColor={edit.textColor} width={isWide ? 530 : 186} />
      </ImageBackground>
      <Text numberOfLines={1} style={styles.name}>
        {tranlationText(item.name ?? '')}
      </Text>
      <Text style={styles.days}>{tranlationText(`剩余：${item.left_days ?? 0}天`)}</Text>
    </View>
  );
}

/**
 * The stage takes up spare height and the sheet may shrink, so a short screen squeezes the editor
 * rather than pushing the buttons out.
 */
const styles = StyleSheet.create({
  count: {
    zIndex: 1,
    height: scaleSizeW(56),
    marginRight: scaleSizeW(25),
    paddingLeft: scaleSizeW(4),
    paddingRight: scaleSizeW(14),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radii.round,
    borderWidth: 1,
    borderColor: colors.main,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  help: { width: scaleSizeW(28), height: scaleSizeW(28) },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: scaleSizeW(16) },
  light: { height: scaleSizeW(250), alignItems: 'center', justifyContent: 'center' },
  name: { ...textStyles.name, fontWeight: '600' },
  days: { ...textStyles.note, color: colors.secondary },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
});
