/** The key under which a complete set of choices finds its product in `categoryTagMapper`. */
export function choiceKey(choices: readonly { type: string; value: string }[]): string {
  return [...choices]
    .sort((a, b) => (a.type < b.type ? -1 : a.type > b.type ? 1 : 0))
    .map(({ type, value }) => `${type}:${value};`)
    .join('');
}
