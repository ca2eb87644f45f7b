/** What an element tells, without the breaks between its parts. */
export function wordsOf(element: unknown): string {
  const words: string[] = [];
  const walker = document.createTreeWalker(element as Node, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) words.push(walker.currentNode.textContent!.trim());
  return words.filter(Boolean).join(' ').replace(/\s+/g, ' ');
}
