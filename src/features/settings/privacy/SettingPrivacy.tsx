/*
 * Lets the user edit privacy and room settings on two tabs and sends them together with one
 * button. The choices start from the store, the room rows are then corrected from device storage,
 * and presses change just the local copy until `save` hands it to `doSavePrivacy`. An edited flag
 * guards the way out: while it is set, going back is held and a dialog asks whether to save. The
 * flag therefore has to be cleared before the page closes itself.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { textStyles } from '@/ui/theme/theme';
import { Card, CardList, SettingsPage } from '../parts/SettingsPage';
import { SettingsTabBar } from '../parts/SettingsTabBar';
import { isRoomSwitchOn } from '../state/roomPreferences';
import { ChoiceRow } from './ChoiceRow';
import { doSavePrivacy } from './doSavePrivacy';
import { type PrivacyRow, privacyRows, roomRows, startChoices, vipRows } from './privacyRows';

declare global {
  interface RouteParams {
    SettingPrivacy: undefined;
  }
}

/** The header's arrow, Android's back key and iOS's swipe. A sign-out resets all screens and must not be asked. */
const waysBack = ['GO_BACK', 'POP'];

/** What others see of the user and what may reach them; nothing holds before it is saved. */
export default function SettingPrivacy({ navigation }: ScreenProps<'SettingPrivacy'>) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const closeSelf = useCloseSelf();
  const isVip = useAppSelector(({ userInfoReducer }) => Boolean(userInfoReducer.data?.vipInfo?.active));
  // Made once per opening, so the tab view gets the same array at each render.
  const [tabs] = useState(() => [tranlationText('隐私设置'), tranlationText('房间设置')]);
  // Read from the store a single time; later store changes, such as a refreshed user, do not
  // overwrite what is being edited.
  const [choices, setChoices] = useState(() => startChoices(store.getState()));
  const [asksToSave, setAsksToSave] = useState(false);
  // A ref and not state, because the listener added at mount must see the current value, and
  // nothing drawn depends on it.
  const isEdited = useRef(false);

  // Builds on the held choices rather than on those of the render, as the stored room switches
  // arrive later and one after the other.
  const put = (key: string, isFirst: boolean) => setChoices((held) => ({ ...held, [key]: isFirst }));
  // Marks the page as edited, which `put` alone does not: filling in the stored switches must not
  // make the page ask on leaving.
  const choose = useEvent((key: string, isFirst: boolean) => {
    isEdited.current = true;
    put(key, isFirst);
  });
  useMount(() =>
    navigation.addListener('beforeRemove', (event) => {
      // Other actions pass even with unsaved edits. Params are not looked at, just the action's
      // type.
      if (!isEdited.current || !waysBack.includes(event.data.action.type)) return;
      event.preventDefault();
      setAsksToSave(true);
    }),
  );
  // If a read fails, the row keeps the "on" that `startChoices` gave it.
  useMount(() => {
    for (const { key, roomSwitch } of roomRows) {
      DB.get<{ status?: boolean }>(roomSwitch).then(
        (stored) => put(key, isRoomSwitchOn(stored)),
        () => {},
      );
    }
  });

  const save = async () => {
    // Set even if nothing was pressed, so that leaving during the request also raises the
    // question.
    isEdited.current = true;
    const outcome = await dispatch(doSavePrivacy(choices));
    // No toast and no closing here, as the app itself tells why the sign-in stopped.
    if (outcome === 'stopped') return;
    // Has to come before `closeSelf`, since the listener would hold back a GO_BACK or POP while
    // the flag is set.
    isEdited.current = false;
    toast(outcome === 'saved' ? '保存成功' : '保存失败');
    if (outcome === 'saved') closeSelf();
  };

  // Used for the three groups of rows; `disabled` is passed for the VIP group when the user is no
  // VIP.
  const cardOf = (rows: readonly PrivacyRow[], disabled = false) => (
    <Card>
      {rows.map((row) => (
        <ChoiceRow
          key={row.key}
          row={row}
          isFirstChosen={Boolean(choices[row.key])}
          disabled={disabled}
          onChoose={choose}
        />
      ))}
    </Card>
  );
  return (
    <SettingsPage title={tranlationText('隐私设置与房间设置')}>
      <PagedTabView
        tabs={tabs}
        renderTabBar={(bar) => <SettingsTabBar {...bar} />}
        renderPage={(page) =>
          page === 0 ? (
            <CardList>
              {cardOf(privacyRows)}
              <Text style={styles.heading}>{tranlationText('VIP专享')}</Text>
              {cardOf(vipRows, !isVip)}
            </CardList>
          ) : (
            <CardList>{cardOf(roomRows)}</CardList>
          )
        }
      />
      <PillButton text="保存设置" onPress={save} style={styles.save} />
      <RemindModal
        visible={asksToSave}
        haveMask={false}
        title={tranlationText('提示')}
        remindText={tranlationText('是否要保存更改？')}
        leftButtonText={tranlationText('不保存')}
        rightButtonText={tranlationText('保存更改')}
        onClose={() => setAsksToSave(false)}
        leftButtonOnpress={() => {
          setAsksToSave(false);
          // Cleared first for the same reason as in `save`: closing must not bring up the question
          // again.
          isEdited.current = false;
          closeSelf();
        }}
        rightButtonOnpress={save}
      />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  heading: { ...textStyles.name, marginLeft: scaleSizeW(30), fontWeight: '700', color: '#D9900F' },
  save: { height: scaleSizeW(104), borderRadius: 0 },
});
