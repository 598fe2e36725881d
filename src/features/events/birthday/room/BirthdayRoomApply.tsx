/*
 * Leads through the application in two steps: first the conditions, then the choice of a date that
 * becomes the room number. One request fills `info`, which decides whether the first button is
 * enabled and which dates the picker offers. `step` selects both the card's content and the button
 * at the foot, so the two change together. Submitting passes the number and `close` to the thunk,
 * which closes the page.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useAppDispatch } from '@/core/store/connect';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { DatePicker } from '@/ui/dialog/DatePicker';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { FailedFooter, LoadingFace } from '@/ui/list/faces';
import { usePaging } from '@/ui/list/usePaging';
import { card, colors, gradients, radii, shadows } from '@/ui/theme/theme';
import { BackButton } from '../../parts/BackButton';
import { pageStyles } from '../../parts/pageStyles';
import {
  applyForBirthdayRoom,
  getRoomApplicationInfo,
  type RoomApplicationInfo,
} from '../../state/birthdayRequests';
import { Conditions, NumberChoice } from './steps';

declare global {
  interface RouteParams {
    BirthdayRoomApply: undefined;
  }
}

/** The application for a room whose number is the user's birthday. */
export default function BirthdayRoomApply() {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  // One guard is shared by the field, the buttons at the foot and the back button, so that quick
  // taps do not start an action twice.
  const guard = useTapGuard();
  // Empty until the answer is in: no conditions are listed and "立即申请" stays disabled.
  const [info, setInfo] = useState<RoomApplicationInfo>({});
  const request = usePaging(getRoomApplicationInfo(setInfo));
  const [step, setStep] = useState<'checkInfo' | 'application'>('checkInfo');
  // The room number as text, such as "19990305" for 5 March 1999. While it is "", the application
  // cannot be submitted.
  const [birthdayValue, setBirthdayValue] = useState('');
  const [isPicking, setIsPicking] = useState(false);
  // `Date.now` is passed uncalled, so React runs it once and the time stays the same on later
  // renders.
  const [now] = useState(Date.now);
  // Serves as the upper limit and as the day the picker opens on. Without a limit from the server
  // it is today.
  const latestDay = new Date(info.max_date_num ?? now);

  // The picker is mounted once `info` has loaded, so it starts with the server's limits and not
  // with today for both. Loading and failure are drawn inside the card, below the step's content,
  // and a retry repeats the same request.
  return (
    <View style={[pageStyles.fill, styles.page]}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={require('@assets/img/birthday/room_header.jpg')} style={styles.header} />
        <View style={styles.card}>
          {step === 'checkInfo' ? (
            <Conditions info={info} />
          ) : (
            <NumberChoice
              info={info}
              roomNumber={birthdayValue}
              onPressField={() => guard(() => setIsPicking(true))}
            />
          )}
          {request.loading ? <LoadingFace /> : null}
          {request.failed ? <FailedFooter onRetry={request.retry} /> : null}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        {step === 'checkInfo' ? (
          <PillButton
            colors={gradients.pink}
            text="立即申请"
            disabled={!info.can_application}
            onPress={() => guard(() => setStep('application'))}
          />
        ) : (
          <PillButton
            colors={gradients.pink}
            text="申请提交"
            disabled={!birthdayValue}
            onPress={() => guard(() => dispatch(applyForBirthdayRoom(birthdayValue, close)))}
          />
        )}
      </View>
      <BackButton onPress={() => guard(close)} />
      {request.loaded ? (
        <DatePicker
          userOrgDatePicker
          mode="date"
          visible={isPicking}
          date={latestDay}
          minimumDate={new Date(info.min_date_num ?? now)}
          maximumDate={latestDay}
          onClose={() => setIsPicking(false)}
          onPressSure={(day) => setBirthdayValue(formatDate(day, 'yyyyMMdd'))}
        />
      ) : null}
    </View>
  );
}

/**
 * Shared by the foot and the scrolled content. The content adds 140 for the button, so its last
 * lines can be scrolled clear of the foot.
 */
const FOOT = Math.max(BOTTOM_PADDING, scaleSizeW(40));

/**
 * The card is pulled 270 up over the header of 860 and so begins at 590, with the lower part of
 * the picture behind it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: '#DDD3FF' },
  content: { paddingBottom: FOOT + scaleSizeW(140) },
  header: { width: WINDOW_WIDTH, height: scaleSizeW(860) },
  card: {
    ...card,
    minHeight: scaleSizeW(480),
    marginTop: -scaleSizeW(270),
    marginHorizontal: scaleSizeW(36),
    padding: scaleSizeW(36),
    borderRadius: radii.sheet,
    borderWidth: scaleSizeW(6),
    borderColor: '#FFE3A8',
  },
  // Opaque and as wide as the page, so that the rules scroll away under it.
  foot: {
    ...shadows.floating,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: scaleSizeW(20),
    paddingHorizontal: scaleSizeW(110),
    paddingBottom: FOOT,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
});
