import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView } from 'react-native';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import K3VWebContainer from '../Page/K3VWebContainer';

/** Where a link from a search engine lands, until its search has opened the list. */
export default function WebSearchLocation() {
  // Back from the list there is nothing left to wait for.
  const hasBeenLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenLeft.current) handleReplace(SCREEN_OPTIONS.HOME_SCREEN.route_name);
      return () => {
        hasBeenLeft.current = true;
      };
    }, []),
  );
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <K3VWebContainer>
        <LoadingScreen />
      </K3VWebContainer>
    </ScrollView>
  );
}
