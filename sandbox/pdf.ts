/**
 * Assembles a PDF as a string in which each character stands for one byte, so string lengths serve
 * as byte offsets. That holds because escapeText limits the texts to single-byte characters and
 * the file is written as Latin-1.
 */
const LINE_HEIGHT = 24;
const TOP = 780;

/** A PDF file of one page, one text per line. */
export function createPdf(lines: string[]): Buffer {
  // Baselines go down from 780: the second line is at 756, and a 34th would fall below the page.
  const text = lines.map(
    (line, index) => `1 0 0 1 60 ${TOP - index * LINE_HEIGHT} Tm (${escapeText(line)}) Tj`,
  );
  const stream = `BT /F1 12 Tf ${text.join(' ')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  // The callback also appends to the file, so each offset is the length before its object; the
  // first is 9.
  const offsets = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return offset;
  });
  // Each cross-reference entry must be exactly 20 bytes long, including the blank before the line
  // break.
  const entries = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  // file.length is read before the text is appended, so it points at "xref".
  file += `xref\n0 ${size}\n0000000000 65535 f \n${entries}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file, 'latin1');
}

/** Prepares text for WinAnsiEncoding, where "€" differs from Latin-1 and the narrow blank of prices is missing. */
function escapeText(text: string): string {
  return text
    .replace(/[\\()]/g, '\\$&')
    .replaceAll('€', '\x80')
    .replaceAll('\u202f', '\xa0')
    .replace(/[^\x20-\xff]/g, '?');
}
