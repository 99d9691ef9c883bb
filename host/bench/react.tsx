import { createRoot } from 'react-dom/client';

// The least that React can show: what the app's own start is set against.
createRoot(document.getElementById('root') as HTMLElement).render(<p>React</p>);
