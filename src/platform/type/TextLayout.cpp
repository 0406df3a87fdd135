#include "platform/type/TextLayout.h"

#include <ft2build.h>
#include FT_FREETYPE_H

#include "platform/type/Fonts.h"

namespace Platform {

struct TextLayout::Parts {
  std::string Text;
  TextStyle Style;
  Vec2 Box;
  Platform::Color Color;
  float Width = 0;
  std::vector<PlacedGlyph> Glyphs;
  std::vector<GlyphRun> Runs;

  void Place() {
    Glyphs.clear();
    auto* font = Fonts::Get(Style.Font, Style.Weight);
    Vec2 pen{0, Box.Y - font->Ascent * Style.Size};
    for (char letter : Text) {
      std::uint32_t index = font->GlyphOf(static_cast<unsigned char>(letter));
      Glyphs.push_back({font, index, Style.Size, pen});
      if (!FT_Load_Glyph(font->Handle, index, FT_LOAD_NO_SCALE))
        pen.X += Style.Size * float(font->Handle->glyph->metrics.horiAdvance) / font->Handle->units_per_EM;
    }
    Width = pen.X;
    Runs.assign(1, {Glyphs, Color});
  }
};

TextLayout::TextLayout() : All(std::make_unique<Parts>()) {}
TextLayout::TextLayout(std::string_view text, const TextStyle& style, Vec2 box) : TextLayout() {
  Write(text, style);
  Fit(box);
}
TextLayout::~TextLayout() = default;
TextLayout::TextLayout(TextLayout&&) noexcept = default;
TextLayout& TextLayout::operator=(TextLayout&&) noexcept = default;

void TextLayout::Write(std::string_view text, const TextStyle& style) {
  All->Text = text;
  All->Style = style;
  All->Color = style.Color;
  All->Place();
}
void TextLayout::Fit(Vec2 box) {
  All->Box = box;
  All->Place();
}
void TextLayout::Paint(Color color) {
  All->Color = color;
  All->Place();
}
void TextLayout::Show(int) {}

float TextLayout::PreferredWidth() const { return All->Width; }
float TextLayout::PreferredHeight(float) const { return All->Style.Size * 1.366f; }

std::span<const TextBar> TextLayout::Marks() const { return {}; }
std::span<const GlyphRun> TextLayout::Runs() const { return All->Runs; }
std::span<const PlacedIcon> TextLayout::Icons() const { return {}; }
std::span<const TextBar> TextLayout::Strokes() const { return {}; }
std::span<const TextLine> TextLayout::Lines() const { return {}; }
std::span<const PlacedCharacter> TextLayout::Characters() const { return {}; }
Rect TextLayout::Bounds() const { return {0, 0, All->Width, All->Box.Y}; }
float TextLayout::FontSize() const { return All->Style.Size; }
bool TextLayout::Cut() const { return false; }
int TextLayout::CharacterNear(Vec2) const { return -1; }
std::string_view TextLayout::LinkAt(Vec2) const { return {}; }

}
