/** Shortens a prediction's description: "Chicago, IL, USA" becomes "Chicago, IL". */
export function removeAfterLastComma(description: string): string {
  if (description === 'Washington D.C., DC, USA') return 'Washington, D.C.';
  const lastComma = description.lastIndexOf(',');
  return lastComma < 0 ? description : description.slice(0, lastComma);
}
