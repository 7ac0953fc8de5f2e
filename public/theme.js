// Before anything is drawn: an app that is kept dark must not start with a white page. `src/state/theme` writes it.
try {
  const chosen = localStorage.getItem("tovi.THEME");
  if (chosen === "Dark") document.documentElement.style.colorScheme = "dark";
  if (chosen === "System") document.documentElement.style.colorScheme = "light dark";
} catch {
  // A browser that keeps nothing starts light.
}
