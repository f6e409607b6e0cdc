import { type ReactNode, useState } from 'react';
import { Dimensions, ScrollView } from 'react-native';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import K3VWebContainer from './K3VWebContainer';

/** For what scrolls by itself: it is as high as the window leaves it, and a site's footer follows below. */
export function WindowHighPage({ children }: { readonly children: ReactNode }) {
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  if (!isWeb()) return children;
  return (
    <ScrollView onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <K3VWebContainer setMinimumHeight={false} contentStyle={{ height }}>
        {children}
      </K3VWebContainer>
    </ScrollView>
  );
}
