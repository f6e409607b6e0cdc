import { ScrollView } from 'react-native';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import K3VWebContainer from '../Page/K3VWebContainer';

/** Where a link from a search engine lands, until its search has opened the list. */
export default function WebSearchLocation() {
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <K3VWebContainer>
        <LoadingScreen />
      </K3VWebContainer>
    </ScrollView>
  );
}
