import { useEffect, useState } from 'react';
import { AppText } from '@zor/common/ui/text/AppText';
import { ScrollView } from 'react-native';

export function App() {
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    fetch('http://localhost:4010/prod/store', { headers: { 'x-zor-session-id': 'first' } })
      .then((answer) => answer.json())
      .then((stores: { name: string }[]) => setNames(stores.map((store) => store.name)))
      .catch((error) => setNames([String(error)]));
  }, []);
  return (
    <ScrollView>
      {names.map((name) => (
        <AppText key={name}>{name}</AppText>
      ))}
    </ScrollView>
  );
}
