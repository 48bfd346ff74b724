import { createContext, use, useLayoutEffect, useState, useSyncExternalStore } from 'react';
// biome-ignore lint/style/noRestrictedImports: this is what the app uses in its place.
import { Modal, type ModalProps, Platform } from 'react-native';
import { NoteDraft, useWayOut } from './closeModals';

/** The longest that iOS takes for an animation of its own. */
const LEAVING_MS = 500;

/** The modals that want to stand on one screen, or on one other modal. Only the first of them does. */
function createQueue() {
  let places: symbol[] = [];
  const listeners = new Set<() => void>();
  const change = (next: symbol[]) => {
    places = next;
    for (const listener of listeners) listener();
  };
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    first: () => places[0],
    join: (place: symbol) => change([...places, place]),
    leave: (place: symbol) => change(places.filter((other) => other !== place)),
    clear: () => change([]),
  };
}

export const modalsOnScreen = createQueue();
const Queue = createContext(modalsOnScreen);

type Props = ModalProps & {
  /** The window goes by itself when another page comes to the front, and is back with its own. */
  stepsAside?: boolean;
  /** What a push or a link does in place of the back request, also when something has been typed. */
  onMakeWay?: () => void;
};

/**
 * React Native's modal. iOS shows one on another, but never one beside another that is there or still leaves, so each
 * waits for its turn there.
 */
export function SystemModal({ stepsAside, onMakeWay, visible = true, children, ...props }: Props) {
  const makeWay = onMakeWay ?? (() => leave(props));
  const { isAside, noteDraft } = useWayOut(visible && !stepsAside, makeWay, !!onMakeWay);
  const SomeModal = Platform.OS === 'ios' ? ModalInTurn : Modal;
  return (
    <SomeModal {...props} visible={visible && !isAside}>
      <NoteDraft value={noteDraft}>{children}</NoteDraft>
    </SomeModal>
  );
}

const leave = ({ onRequestClose }: ModalProps) => onRequestClose?.({} as never);

function ModalInTurn({ visible = true, children, ...props }: ModalProps) {
  const queue = use(Queue);
  const [onTop] = useState(createQueue);
  const [place, setPlace] = useState<symbol>();
  const isFirst = useSyncExternalStore(queue.subscribe, queue.first) === place;
  const leavingMs = (props.animationType ?? 'none') === 'none' ? 0 : LEAVING_MS;

  useLayoutEffect(() => {
    if (!visible) return;
    const own = Symbol();
    queue.join(own);
    setPlace(own);
    return () => {
      setPlace(undefined);
      if (leavingMs) setTimeout(queue.leave, leavingMs, own);
      else queue.leave(own);
    };
  }, [visible, leavingMs, queue]);

  return (
    <Modal {...props} visible={visible && !!place && isFirst}>
      <Queue value={onTop}>{children}</Queue>
    </Modal>
  );
}
