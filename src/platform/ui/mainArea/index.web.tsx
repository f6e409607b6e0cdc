import {
  type CSSProperties,
  createContext,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { scrollByKeys, scrollByWheel } from './scrollByKeys';
import type { MainAreaProps } from './types';
import { usePageFocus } from './usePageFocus';

/** The area around this one: tabs are screens inside a screen. */
const Outer = createContext({ isShown: true, setHoldsAreas(_holds: boolean) {} });

/**
 * What a screen shows below its header. The innermost one in front is the page's `main`: it takes
 * the focus, and the keys scroll it.
 */
export function MainArea({ isFront = true, children }: MainAreaProps) {
  const area = useRef<HTMLDivElement>(null);
  const outer = useContext(Outer);
  const [holdsAreas, setHoldsAreas] = useState(false);
  const isShown = outer.isShown && isFront;
  const isMain = isShown && !holdsAreas;

  const tellOuter = outer.setHoldsAreas;
  useLayoutEffect(() => {
    if (!isFront) return;
    tellOuter(true);
    return () => tellOuter(false);
  }, [isFront, tellOuter]);
  usePageFocus(area, isMain);
  useEffect(() => (isMain && area.current ? scrollByKeys(area.current) : undefined), [isMain]);
  useEffect(() => (isMain && area.current ? scrollByWheel(area.current) : undefined), [isMain]);

  const inner = useMemo(() => ({ isShown, setHoldsAreas }), [isShown]);
  // A View would become another element with its role, and lose all that it holds.
  return (
    <div
      ref={area}
      role={isMain ? 'main' : undefined}
      tabIndex={isMain ? -1 : undefined}
      style={fill}
    >
      <Outer value={inner}>{children}</Outer>
    </div>
  );
}

const fill: CSSProperties = {
  position: 'relative',
  display: 'flex',
  flexDirection: 'column',
  flex: 1,
  minHeight: 0,
  outline: 'none',
};
