/*
 * Draws placed glyphs from sheets that are chosen for their size in pixels. One quad serves the
 * whole run: its axes are set once, and its paint, position and picture area change along the way.
 * Text at rest with an exact sheet snaps to whole pixels, while other text is scaled and placed
 * freely.
 */
#include "platform/draw/gpu/Work.h"

namespace Platform {

namespace {

// The lower limit avoids a division by zero for an axis without length.
Vec2 Direction(Vec2 axis) { return axis / std::max(axis.Length(), 1e-6f); }

// True if the scale is the same in both directions, except for rounding errors.
bool Even(Vec2 stretch) { return std::abs(stretch.X - stretch.Y) < 0.001f * stretch.X; }

// A letter that doesn't move is drawn at a whole pixel, in the version of its glyph that is nearest to its position.
struct Stand {
  Vec2 Pen;
  int Version;

  static Stand Near(Vec2 pen, int versions) {
    // With 4 versions, 10.6 becomes 10.5, which is pixel 10 and version 2. 10.9 becomes 11, which
    // is pixel 11 and version 0.
    float across = std::floor(pen.X * float(versions) + 0.5f) / float(versions), whole = std::floor(across);
    return {{whole, std::round(pen.Y)}, int((across - whole) * float(versions))};
  }
};

}

void Painter::Glyphs(const Matrix& place, std::span<const PlacedGlyph> glyphs, const Color& color) {
  Glyphs(place, glyphs, std::span(&color, 1));
}

void Painter::Glyphs(const Matrix& place, std::span<const PlacedGlyph> glyphs, std::span<const Color> colors) {
  float stretch = place.Stretch();
  if (glyphs.empty() || colors.empty() || stretch <= 0) return;

  Quad quad;
  Vec2 right{place.A, place.B}, up{place.C, place.D}, stretches{right.Length(), up.Length()};
  quad.AxisX = Direction(right);
  quad.AxisY = Direction(up);
  bool atRest = place.Upright() && Even(stretches) && !state_.Glides;
  quad.Paint = Pack(Tint(colors[0]), state_.Alpha);

  const PlacedGlyph* before = nullptr;
  std::optional<GlyphStore::Choice> sheet;
  for (std::size_t i = 0; i < glyphs.size(); ++i) {
    const PlacedGlyph& placed = glyphs[i];
    // A sheet is looked up again only where the font or size differs from the glyph before.
    if (!before || placed.Font != before->Font || placed.Size != before->Size) {
      sheet.emplace(work_->Letters.SheetFor(*placed.Font, placed.Size * stretch, work_->Pictures.Frame()));
      // A single inexact sheet leaves the whole frame unsettled.
      work_->Settled &= sheet->Exact;
    }
    before = &placed;
    // If the colours run out, the last one carries on, so a single colour paints the whole text.
    if (i && i < colors.size()) quad.Paint = Pack(Tint(colors[i]), state_.Alpha);

    Stand stand{place * placed.Pen, 0};
    // At a stretch of 2, a glyph of size 20 from a sheet of size 32 is zoomed by 1.25.
    Vec2 zoom = stretches * (placed.Size / sheet->Size);
    if (atRest && sheet->Exact) {
      stand = Stand::Near(stand.Pen, GlyphSheet::VersionsAt(sheet->Size));
      zoom = {1, 1};
    }
    const Glyph* glyph = sheet->Best.Find(work_->Pictures, *placed.Font, sheet->Size, placed.Index, stand.Version);
    if (!glyph) continue;

    quad.Center = stand.Pen;
    quad.Move(glyph->Box.Center() * zoom);
    quad.Half = glyph->Box.Size() * zoom / 2;
    quad.Area = glyph->Place.Area();
    quad.Set(Drawn::Glyph, glyph->Place.Page);
    work_->Pen.Add(quad, work_->Pictures.Pages(), state_.Clip);
  }
}

}
