/*
 * Shows the birthday and changes it in two steps, a confirmation and then a date picker. `open`
 * names the one dialog in view, so the two cannot show together. The picked date goes into the
 * store at once and then to the service: success reloads the user, and failure puts the old date
 * back.
 */
import { useState } from 'react';
import { callApi } from '@/core/api/callApi';
import { failureText } from '@/core/api/failureText';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { dayOf, formatDate } from '@/core/utils/dateUtils';
import type { BirthdayInfo } from '@/socialData/serverUser';
import { getUserInfo, updateBirthInfo } from '@/socialData/state/userActions';
import { DatePicker } from '@/ui/dialog/DatePicker';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useDebounce } from '@/ui/hooks/useDebounce';
import { EditRow } from './EditRow';

declare global {
  interface Endpoints {
    '/user/profile/birthday_info': { body: { birthday_str: string; is_show: number } };
  }
}

/** The picker must not open while the confirmation still leaves. */
const PICKER_DELAY = 500;
/** Stands until the service has told the real number. */
const INTERIM_LOCK_DAYS = 180;

/** The birthday is sent as soon as it is picked, and then locked for a while. */
export function BirthdayRow({ userId }: { userId: string }) {
  const dispatch = useAppDispatch();
  const info = useAppSelector(({ userInfoReducer }) => userInfoReducer.birthDayInfo);
  // `||` replaces a limit of 0 as well as a missing one with 30.
  const birthdayChangeLimitDays = useAppSelector(
    ({ checkRegisterReducer }) => checkRegisterReducer.data?.birthday_change_limit_days || 30,
  );
  const [open, setOpen] = useState<'confirmation' | 'picker' | null>(null);
  const showPickerSoon = useDebounce(() => setOpen('picker'), PICKER_DELAY);
  const close = () => setOpen(null);

  // While the birthday info is not loaded, the change may go ahead. When it is locked, the toast
  // names the days left, or 0 if the number is missing.
  const ask = () => {
    if (!info || info.can_update) setOpen('confirmation');
    else toast(`生日不可频繁修改哦，${info.modify_left_days ?? 0}天后才可以再次修改`);
  };

  const dateTimePickerOnPressSure = (date: Date) => {
    const birthday = formatDate(date, 'yyyy-MM-dd');
    // Later spreads win: the change overrides `is_show`, and both override the stored info. `info`
    // is the value from the render in which the date was confirmed.
    const keep = (change: BirthdayInfo) => dispatch(updateBirthInfo({ ...info, is_show: 0, ...change }));
    // Locks before the answer comes, so a tap on the row meanwhile gets the toast and cannot start
    // a second change.
    keep({ birthday, can_update: false, modify_left_days: INTERIM_LOCK_DAYS });
    dispatch(
      callApi({
        api: '/user/profile/birthday_info',
        body: { birthday_str: birthday, is_show: 0 },
        success({ message }) {
          toast(message || '设置成功');
          // The reload replaces the interim lock with the service's own data.
          dispatch(getUserInfo(userId));
        },
        fail(failure) {
          toast(failureText(failure, '设置失败'));
          // `info` here still holds the value from before the change, so its birthday is the one
          // to restore. The lock is lifted so that the user can try again.
          keep({ birthday: info?.birthday ?? '', can_update: true, modify_left_days: 0 });
        },
      }),
    );
  };

  // Also the latest date that can be picked, so a birthday cannot lie in the future.
  const today = new Date();
  // If the stored text gives no valid date, its time is NaN and the picker starts at today.
  const stored = dayOf(info?.birthday ?? '');
  return (
    <>
      <EditRow title="出生日期" value={info?.birthday || '未设定'} onTap={ask} />
      <RemindModal
        visible={open === 'confirmation'}
        animationType="fade"
        remindText={tranlationText(
          `请填写真正的出生日期，一旦确认，${birthdayChangeLimitDays}天内将不可再次修改`,
        )}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('继续')}
        rightButtonOnpress={showPickerSoon}
        onClose={close}
      />
      <DatePicker
        visible={open === 'picker'}
        mode="date"
        userOrgDatePicker
        date={Number.isNaN(stored.getTime()) ? today : stored}
        maximumDate={today}
        onPressSure={dateTimePickerOnPressSure}
        onClose={close}
      />
    </>
  );
}
