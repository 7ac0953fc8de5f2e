/** The variables and `data-main-rotation` are what the PDF library sets on the hidden text of a page. */
export const viewerCss = `
.pdf-frame { position: absolute; inset: 0; overflow: auto; overflow-anchor: none; touch-action: pan-x pan-y;
  user-select: none; -webkit-user-select: none; -webkit-touch-callout: none; -webkit-tap-highlight-color: transparent; }
.pdf-column { margin: 0 auto; padding: 8px 0; display: grid; gap: 8px; }
.pdf-page { position: relative; overflow: hidden; background: white; box-shadow: 0 1px 3px #0003; }
.pdf-page canvas { position: absolute; inset: 0; width: 100%; height: 100%; }
.pdf-mark { position: absolute; background: #bad3e6; mix-blend-mode: multiply; }
.pdf-text { position: absolute; top: 0; left: 0; line-height: 1; transform-origin: 0 0;
  text-size-adjust: none; -webkit-text-size-adjust: none; --min-font-size: 1; }
.pdf-text[data-main-rotation="90"] { transform: rotate(90deg) translateY(-100%); }
.pdf-text[data-main-rotation="180"] { transform: rotate(180deg) translate(-100%, -100%); }
.pdf-text[data-main-rotation="270"] { transform: rotate(270deg) translateX(-100%); }
.pdf-text span, .pdf-text br { position: absolute; color: transparent; white-space: pre; transform-origin: 0 0; }
.pdf-text span { font-size: calc(var(--total-scale-factor) * var(--min-font-size) * var(--font-height));
  transform: rotate(var(--rotate, 0deg)) scaleX(var(--scale-x, 1)) scale(calc(1 / var(--min-font-size))); }
`;
