/** Those who want the same place for a window, in the order in which they asked. The first has it. */
export interface WindowLine {
  /** Calls `onTurn` when all before have left, at once if there are none. Answers the way to leave. */
  join(onTurn: () => void): () => void;
}

export function createWindowLine(): WindowLine {
  let members: { onTurn: () => void }[] = [];
  return {
    join(onTurn) {
      const member = { onTurn };
      members.push(member);
      if (members.length === 1) onTurn();
      return () => {
        const hadTurn = members[0] === member;
        members = members.filter((other) => other !== member);
        if (hadTurn) members[0]?.onTurn();
      };
    },
  };
}

/** Of the windows that stand on the app itself: its dialogs, and the system's photo picker. */
export const appWindows = createWindowLine();
