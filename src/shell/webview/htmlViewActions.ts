import { commonPageActions, linkSourceOf, type PageAction, type PageContext } from '@/ui/webPage/pageActions';

/** A button that the page puts into the header. */
export interface RightButton {
  /** "reload" draws `icon` as a glyph; any other type has the address of a picture there. */
  type?: string;
  icon?: string;
  /** an in-app link */
  goto?: string;
  /** of the link, for the router; never the page's to say */
  source?: string;
}

/** What a page can change about the screen around it. */
export interface PageFrame {
  close: () => void;
  /** From now on, back leaves the page instead of going back in its history. */
  closeOnBack: () => void;
  /** The host shows something of its own over the page until it reports the end: the back key is the host's. */
  blockBackKey: () => void;
  hideHeader: () => void;
  setBackColor: (color: string) => void;
  setRightButtons: (buttons: readonly RightButton[]) => void;
}

interface HtmlViewContext extends PageContext {
  frame: PageFrame;
}

export const htmlViewActions: { readonly [action: string]: PageAction<HtmlViewContext> } = {
  ...commonPageActions,

  SHOW_YOURSELF: (request, context) => {
    context.frame.blockBackKey();
    commonPageActions.SHOW_YOURSELF?.(request, context);
  },
  ACTION_CLOSE_VIEW: (_request, { frame }) => frame.close(),
  finishWhenGoBack: (_request, { frame }) => frame.closeOnBack(),
  ACTION_CLOSE_MENU: (_request, { frame }) => frame.hideHeader(),
  ACTION_CHANGE_BACK_BUTTON_COLOR: ({ params }, { frame }) => {
    if (typeof params?.color === 'string' && params.color) frame.setBackColor(params.color);
  },
  INIT_RIGHT_COMPONENT: ({ params }, { frame, pageAddress }) => {
    const buttons = params?.rightComponents;
    if (!Array.isArray(buttons)) return;
    const source = linkSourceOf(pageAddress);
    frame.setRightButtons(buttons.filter((button) => button?.icon).map((button) => ({ ...button, source })));
  },
};
