/*
 * Joins the parts of the classic home: the openers of the dialogs go into the dispatcher, and its
 * one tap handler serves both the user card and the layout below. The dialogs are drawn outside
 * the scroll view.
 */
import { HomeFrame, HomeScroll } from '../layers/HomeFrame';
import { useDispatcher } from '../modules/useDispatcher';
import { useHomeDialogs } from '../modules/useHomeDialogs';
import { useHomeStart } from '../start/useHomeStart';
import { HomeCustomUI } from './HomeCustomUI';
import { HomeUserInfoView } from './HomeUserInfoView';

/** The home of the classic style, laid out by the server. */
export default function Home() {
  useHomeStart('classic');
  const { openers, dialogs } = useHomeDialogs();
  const onClick = useDispatcher('classic', openers);
  return (
    <HomeFrame>
      <HomeScroll>
        <HomeUserInfoView onPress={onClick} />
        <HomeCustomUI onPress={onClick} />
      </HomeScroll>
      {dialogs}
    </HomeFrame>
  );
}
