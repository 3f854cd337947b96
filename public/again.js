// A line that failed for a moment may have lost the code that the page waits for. By now all has come or failed.
addEventListener("load", () => {
  const [{ type }] = performance.getEntriesByType("navigation");
  setTimeout(() => {
    // Once is enough: a page that can't run here would load itself for ever.
    if (type !== "reload" && document.querySelector("#root:empty")) location.reload();
  }, 3000);
});
