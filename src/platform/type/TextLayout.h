#pragma once
#include <memory>
#include <span>
#include <string_view>

#include "platform/geometry/Geometry.h"
#include "platform/type/Face.h"
#include "platform/type/TextStyle.h"

namespace Platform {

// Glyphs of one colour.
struct GlyphRun {
  std::span<const PlacedGlyph> Glyphs;
  Platform::Color Color;
};

// The ground of marked text, an underline or a line through it.
struct TextBar {
  Rect Box;
  Platform::Color Color;
};

struct PlacedIcon {
  std::string_view Icon;
  Rect Box;
  Platform::Color Tint;
};

// One character of the text without its tags. An icon and a line break are characters too.
struct PlacedCharacter {
  char32_t Letter;
  float Left, Right;  // where it starts and where the next one does
  float Baseline;
  Rect Box;  // as high as its line
};

struct TextLine {
  int First, Last;  // characters, both included
  float Width, Baseline;
};

// Text in its box: what to draw, and where everything is. The origin is the lower left corner of the box, y grows
// upwards. Main thread only.
class TextLayout {
public:
  TextLayout();
  TextLayout(std::string_view text, const TextStyle&, Vec2 box);
  ~TextLayout();
  TextLayout(TextLayout&&) noexcept;
  TextLayout& operator=(TextLayout&&) noexcept;

  // What changes nothing costs nothing. New text keeps the box.
  void Write(std::string_view text, const TextStyle&);
  void Fit(Vec2 box);
  void Paint(Color);

  // The width if only the line breaks in the text itself count, and the height that a width leads to. Both are for the
  // largest font size allowed.
  float PreferredWidth() const;
  float PreferredHeight(float width) const;

  // To be drawn in this order. Valid until the layout changes.
  std::span<const TextBar> Marks() const;
  std::span<const GlyphRun> Runs() const;
  std::span<const PlacedIcon> Icons() const;
  std::span<const TextBar> Strokes() const;

  std::span<const TextLine> Lines() const;
  std::span<const PlacedCharacter> Characters() const;
  Rect Bounds() const;
  float FontSize() const;
  bool Cut() const;  // something did not fit and is left out

  int CharacterNear(Vec2) const;        // -1 in an empty text
  std::string_view LinkAt(Vec2) const;  // its id; empty beside links

private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};

}
