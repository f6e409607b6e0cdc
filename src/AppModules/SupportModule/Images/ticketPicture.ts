/** Two tickets, one behind the other, 50 by 50. */
export const ticketPicture = (colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 50 50" fill="${colour}">
<path d="M14 8h27a4 4 0 0 1 4 4v3.5a4.6 4.6 0 0 0 0 9V30a4 4 0 0 1-3 3.9V22a9 9 0 0 0-9-9H10.100A4 4 0 0 1 14 8z" opacity=".45"/>
<path fill-rule="evenodd" d="M8 16h27a4 4 0 0 1 4 4v4.500a4.600 4.600 0 0 0 0 9V38a4 4 0 0 1-4 4H8a4 4 0 0 1-4-4v-4.500a4.600 4.600 0 0 0 0-9V20a4 4 0 0 1 4-4zm7 7.500v3h14v-3zm0 8v3h9v-3z"/>
</svg>`;
