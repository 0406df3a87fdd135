#pragma once
#include <memory>
#include <span>
#include <string_view>

#include "platform/geometry/Geometry.h"
#include "platform/type/Face.h"
#include "platform/type/TextStyle.h"

namespace Platform {

struct GlyphRun {
  std::span<const PlacedGlyph> Glyphs;
  Platform::Color Color;
};

struct TextBar {
  Rect Box;
  Platform::Color Color;
};

struct PlacedIcon {
  std::string_view Icon;
  Rect Box;
  Platform::Color Tint;
};

// One character of the text without its tags. Icons and line breaks are characters too.
struct PlacedCharacter {
  char32_t Letter;
  float Left, Right;  // the start of this character and of the next one
  float Baseline;
  Rect Box;  // has the height of the character's line
};

struct TextLine {
  int First, Last;  // the first and the last character of the link
  float Width, Baseline;
};

// The origin is the lower left corner of the box, and the y axis points up. Main thread only.
class TextLayout {
public:
  TextLayout();
  TextLayout(std::string_view text, const TextStyle&, Vec2 box);
  ~TextLayout();
  TextLayout(TextLayout&&) noexcept;
  TextLayout& operator=(TextLayout&&) noexcept;

  // Each of these does nothing if its value hasn't changed. New text keeps the box.
  void Write(std::string_view text, const TextStyle&);
  void Fit(Vec2 box);
  void Paint(Color);

  // PreferredWidth is for the text's own line breaks only. Both are for the largest font size allowed.
  float PreferredWidth() const;
  float PreferredHeight(float width) const;

  // The parts of the text, in the order in which they must be drawn. They are valid until the layout changes.
  std::span<const TextBar> Marks() const;
  std::span<const GlyphRun> Runs() const;
  std::span<const PlacedIcon> Icons() const;
  std::span<const TextBar> Strokes() const;

  std::span<const TextLine> Lines() const;
  std::span<const PlacedCharacter> Characters() const;
  Rect Bounds() const;
  float FontSize() const;
  bool Cut() const;  // true if a part of the text did not fit and is left out

  int CharacterNear(Vec2) const;        // -1 if the text is empty
  std::string_view LinkAt(Vec2) const;  // the link's id, or nothing beside links

private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};

}
