import { useState } from 'react';

/** Every row is open until its title is pressed. */
export function useFoldedRows() {
  const [folded, setFolded] = useState<Record<string, boolean>>({});
  return (id: string) => ({
    id,
    expand: !folded[id],
    handleUpdateExpandList: (_: string, wasOpen: boolean) =>
      setFolded((rows) => ({ ...rows, [id]: wasOpen })),
  });
}
