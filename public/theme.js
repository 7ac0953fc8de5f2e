// Before anything is drawn: an app that is kept dark must not start with a white page. `src/state/theme` writes it.
try {
  const chosen = localStorage.getItem("tovi.THEME");
  if (chosen === "Dark" || (chosen === "System" && matchMedia("(prefers-color-scheme: dark)").matches)) {
    document.documentElement.className = "dark";
    document.querySelector("meta[name=theme-color]").content = "#171717";
  }
} catch {
  // A browser that keeps nothing starts light.
}
