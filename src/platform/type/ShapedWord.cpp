/*
 * Shapes words with HarfBuzz and keeps the results by font and word. Shape looks for a known word
 * first and otherwise lets the one WordShaper make it. That splits the word where another font is
 * needed, shapes each part and shares the width of a cluster among its letters, so that each
 * letter has a width of its own.
 */
#include "platform/type/ShapedWord.h"

#include <harfbuzz/hb.h>
#include <unicode/uchar.h>

#include "platform/type/Face.h"
#include "platform/type/Fonts.h"

namespace Platform {

namespace {

// Owns its word, because a kept entry may outlive the text it was made from.
struct Key {
  const Face* Font;
  std::u32string Word;
};

// Lets the map be searched without copying the word. A Key converts to it, so both are hashed and
// compared in the same way.
struct KeyView {
  const Face* Font;
  std::u32string_view Word;

  KeyView(const Face* font, std::u32string_view word) : Font(font), Word(word) {}
  KeyView(const Key& key) : Font(key.Font), Word(key.Word) {}
  bool operator==(const KeyView&) const = default;
};

struct KeyHash {
  using is_transparent = void;
  std::size_t operator()(const KeyView& key) const {
    return std::hash<std::u32string_view>()(key.Word) ^ std::hash<const void*>()(key.Font);
  }
};

struct KeyEqual {
  using is_transparent = void;
  bool operator()(const KeyView& a, const KeyView& b) const { return a == b; }
};

class WordShaper {
public:
  WordShaper() : buffer_(hb_buffer_create()) {}
  ~WordShaper() { hb_buffer_destroy(buffer_); }

  ShapedWord operator()(const Face& font, std::u32string_view word) {
    ShapedWord shaped{.Glyphs = {}, .Widths = std::vector<float>(word.size())};
    for (std::size_t first = 0, end; first < word.size(); first = end) {
      const Face* with = Fonts::For(word[first], &font);
      // A clinging character stays with the letter before it, even if another font would be chosen
      // for it, so that an accent is shaped together with its letter.
      for (end = first + 1; end < word.size(); ++end)
        if (!Clings(word[end]) && Fonts::For(word[end], &font) != with) break;
      ShapePart(*with, word, int(first), int(end), shaped);
    }
    return shaped;
  }

private:
  void ShapePart(const Face& font, std::u32string_view word, int first, int end, ShapedWord& shaped) {
    // Ligatures are switched off, because letters are revealed, coloured and spaced one by one.
    static const hb_feature_t apart[] = {
        {HB_TAG('l', 'i', 'g', 'a'), 0, HB_FEATURE_GLOBAL_START, HB_FEATURE_GLOBAL_END}};

    hb_buffer_clear_contents(buffer_);
    // The whole word is passed along with a range, so HarfBuzz sees the neighbours of the part,
    // and cluster numbers are positions in the word.
    hb_buffer_add_utf32(buffer_, reinterpret_cast<const std::uint32_t*>(word.data()), int(word.size()), unsigned(first),
                        end - first);
    hb_buffer_guess_segment_properties(buffer_);
    hb_shape(font.Shapes, buffer_, apart, 1);

    unsigned count = 0;
    auto* glyphs = hb_buffer_get_glyph_infos(buffer_, &count);
    auto* places = hb_buffer_get_glyph_positions(buffer_, &count);
    bool backwards = HB_DIRECTION_IS_BACKWARD(hb_buffer_get_direction(buffer_));
    // With 1000 units per em, an advance of 600 becomes 0.6.
    float em = float(hb_face_get_upem(hb_font_get_face(font.Shapes)));

    // A part that is written from right to left stays in one piece.
    float pen = 0;
    for (unsigned i = 0, cluster = unsigned(first); i < count; ++i) {
      // A new cluster ends the letters before it, and the pen starts again at zero. From right to
      // left the cluster numbers go down, so there the whole part is counted under its first
      // letter.
      if (!backwards && glyphs[i].cluster != cluster) {
        Share(word, int(cluster), int(glyphs[i].cluster), pen, shaped.Widths);
        cluster = glyphs[i].cluster;
        pen = 0;
      }
      shaped.Glyphs.push_back(
          {&font, glyphs[i].codepoint, int(cluster), pen + places[i].x_offset / em, places[i].y_offset / em});
      pen += places[i].x_advance / em;
      if (i + 1 == count) Share(word, int(cluster), end, pen, shaped.Widths);
    }
  }

  // A width of 0.9 for three letters gives 0.3 to each, and a clinging one gets 0. The first
  // letter counts even if it clings, so there is no division by zero.
  static void Share(std::u32string_view word, int first, int end, float width, std::vector<float>& widths) {
    auto standing = [&](int i) { return i == first || !Clings(word[i]); };
    int count = 0;
    for (int i = first; i < end; ++i) count += standing(i);
    for (int i = first; i < end; ++i) widths[i] = standing(i) ? width / float(count) : 0;
  }

  hb_buffer_t* const buffer_;
};

}

const ShapedWord& Shape(const Face& font, std::u32string_view word) {
  static constexpr std::size_t mostWords = 5000;
  static WordShaper shaper;
  static std::unordered_map<Key, ShapedWord, KeyHash, KeyEqual> known;

  if (auto found = known.find(KeyView(&font, word)); found != known.end()) return found->second;
  // Done before the new word is added, so that the returned reference stays valid. References from
  // earlier calls end here.
  if (known.size() >= mostWords) known.clear();
  return known.emplace(Key{&font, std::u32string(word)}, shaper(font, word)).first->second;
}

bool Clings(char32_t letter) {
  // No combining mark is below 0x300, so common letters need no lookup. The soft hyphen is below
  // it as well and doesn't cling.
  return letter >= 0x300 && (U_GET_GC_MASK(letter) & U_GC_M_MASK ||
                             u_hasBinaryProperty(UChar32(letter), UCHAR_DEFAULT_IGNORABLE_CODE_POINT));
}

}
