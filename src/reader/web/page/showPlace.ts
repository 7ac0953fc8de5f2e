const withoutPlace = (address: string) => address.replace(/#.*/s, "");

function decode(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** Scrolls to the place in this article that a link names. False for a link to another page. */
export function showPlace({ href, hash }: HTMLAnchorElement): boolean {
  if (!href.includes("#") || withoutPlace(href) !== withoutPlace(document.baseURI)) return false;
  const names = [hash.slice(1), decode(hash.slice(1))];
  const place = names
    .map((name) => document.getElementById(name) ?? document.getElementsByName(name)[0])
    .find(Boolean);
  // A place that was cut away with the rest of the page leads nowhere.
  if (place) scrollBy({ top: place.getBoundingClientRect().top });
  else if (/^(#top)?$/i.test(hash)) scrollTo({ top: 0 });
  return true;
}
