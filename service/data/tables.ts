/** Of a restaurant; in no order, since takeaways number them as they like. */
const NAMES = [
  ...['4', '1', '3', '2', '5', '16', '11', '12', '12B', '14', '6', '17', '8', '9', '15'],
  ...['Bar', 'Bar 2', 'Window', 'Garden 10', 'Garden 2', 'Garden 1', 'Long Table'],
  ...['Booth 1', 'Booth 2', 'Table 10', 'Table 7', 'Booth 3', 'Snug', 'Terrace 2', 'Terrace 1'],
];

export const TABLES = NAMES.map((name, at) => ({ id: 301 + at, name }));
