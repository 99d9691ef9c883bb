// Called by the walks: an extension may press the browser's own button.
globalThis.pressBack = async () => {
  const [tab] = await chrome.tabs.query({ active: true });
  await chrome.tabs.goBack(tab.id);
};
