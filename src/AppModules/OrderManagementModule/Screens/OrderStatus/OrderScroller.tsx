import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { CustomRefreshControl } from '#/K3VBaseModule/UI/CustomUI/CustomRefreshControl/CustomRefreshControl';
import { usePull } from '#/K3VBaseModule/UI/CustomUI/CustomRefreshControl/usePull';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';

const REFRESH_MS = 2000;
const SCROLL_EVENT_MS = 20;

interface OrderScrollerProps {
  readonly onRefresh: () => void;
  /** A finger that moves the map must not pull the page. */
  readonly isLocked: boolean;
  readonly children?: ReactNode;
}

/** Scrolls the widgets; pulled down, it asks for everything anew. */
export function OrderScroller({ onRefresh, isLocked, children }: OrderScrollerProps) {
  const { iconColor } = useColors();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const pull = usePull();
  useEffect(() => {
    if (!isRefreshing) return;
    const timer = setTimeout(() => setIsRefreshing(false), REFRESH_MS);
    return () => clearTimeout(timer);
  }, [isRefreshing]);

  function refresh() {
    onRefresh();
    setIsRefreshing(true);
  }
  return (
    <>
      {isIOS() && <CustomRefreshControl top={pull.top} />}
      <ScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ flexGrow: 1 }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={SCROLL_EVENT_MS}
        onScroll={pull.onScroll}
        refreshControl={
          isWeb() ? undefined : (
            <K3VRefreshControl
              refreshing={isRefreshing}
              enabled={!isLocked}
              onRefresh={refresh}
              tintColor={isIOS() ? 'transparent' : iconColor}
              colors={[iconColor]}
            />
          )
        }
      >
        {children}
      </ScrollView>
    </>
  );
}
