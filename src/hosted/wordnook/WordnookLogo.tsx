/** An open book whose pages speak both languages, in the colour of the text around it. */
export const WordnookLogo = ({ className }: { className?: string }) => (
  <svg className={className} viewBox="0 0 116 97" fill="none" role="img" aria-label="Wordnook">
    <path
      d="M58 27C46 16 28 13 9 15v57c19-2 37 1 49 11 12-10 30-13 49-11V15c-19-2-37 1-49 12Zm0 0v56"
      stroke="currentColor"
      strokeWidth="6"
      strokeLinejoin="round"
    />
    <path d="m22 58 9-26 9 26M25.5 49h11" stroke="currentColor" strokeWidth="5" strokeLinecap="round" strokeLinejoin="round" />
    <path
      d="m76 58 9-22 9 22M79 50h12M79 30l6-5 6 5"
      stroke="currentColor"
      strokeWidth="5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </svg>
);
