// Sums with the signs still to be put in.
export const signs = ['+', '−', '×', '÷'];

/** Times and divide first, then from the left. */
export function valueOf(numbers: number[], between: string[]): number {
  const [first, ...rest] = numbers;
  let total = 0;
  let part = first;
  for (const [i, number] of rest.entries()) {
    const sign = between[i];
    if (sign === '×') part *= number;
    else if (sign === '÷') part /= number;
    else {
      total += part;
      part = sign === '+' ? number : -number;
    }
  }
  return total + part;
}
