/** A size as the server writes it, such as "1.5GB": its number and its unit of two letters. */
export function SupportMemory(memory: string | null | undefined): { number: string; unit: string } {
  if (!memory) return { number: '0', unit: 'MB' };
  const unit = memory.slice(-2);
  return { number: memory.slice(0, memory.indexOf(unit)), unit };
}
