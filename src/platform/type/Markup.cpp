/*
 * Turns text with tags into plain letters and notes where formats, gaps and sprites begin.
 * Markup::Read empties the old result and lets a MarkupReader walk through the text, which takes
 * either a tag or a run of letters in each step. Format tags only change the current format, and a
 * stretch is stored when the next letter arrives. What isn't understood as a tag stays visible as
 * text. WithoutTags works on its own and knows no tag names.
 */
#include "platform/type/Markup.h"

#include "platform/text/Culture.h"
#include "platform/text/Numbers.h"
#include "platform/text/Utf.h"

namespace Platform {

namespace {

std::string_view Unquoted(std::string_view text) {
  // The size is checked so that a single quotation mark isn't taken for both ends.
  bool quoted = text.size() >= 2 && (text.front() == '"' || text.front() == '\'') && text.back() == text.front();
  return quoted ? text.substr(1, text.size() - 2) : text;
}

// "12" and "12px" give {12, 0}, "150%" gives {0, 1.5} and "2em" gives {0, 2}.
bool Read(std::string_view text, Length& length) {
  Length unit{1, 0};
  if (text.ends_with("%")) unit = {0, 0.01f};
  if (text.ends_with("em")) unit = {0, 1};
  text.remove_suffix(text.ends_with("em") || text.ends_with("px") ? 2 : text.ends_with("%"));

  auto number = ReadNumber<float>(text);
  // Written with a negation, so that NaN is refused too.
  if (!number || !(std::abs(*number) < 10000)) return false;
  length = unit * *number;
  return true;
}

bool Read(std::string_view text, std::optional<Color>& color) {
  static constexpr std::pair<std::string_view, Color> names[] = {
      {"black", {0, 0, 0}},     {"white", {1, 1, 1}},        {"red", {1, 0, 0}},
      {"green", {0, 0.5f, 0}},  {"blue", {0, 0, 1}},         {"yellow", {1, 1, 0}},
      {"orange", {1, 0.5f, 0}}, {"purple", {0.5f, 0, 0.5f}}, {"grey", {0.5f, 0.5f, 0.5f}},
  };
  auto named = std::ranges::find(names, text, [](auto& it) { return it.first; });
  color = named == std::end(names) ? Color::Parse(text) : named->second;
  return color.has_value();
}

bool ReadAlpha(std::string_view text, float& alpha) {
  unsigned number = 0;
  if (text.size() != 3 || text[0] != '#') return false;
  auto [end, error] = std::from_chars(text.data() + 1, text.data() + 3, number, 16);
  alpha = float(number) / 255;
  // The end is compared because from_chars accepts "#8g" and stops after the 8. "#80" gives 128 /
  // 255, about 0.5.
  return error == std::errc() && end == text.data() + 3;
}

template <Lettering Style>
bool AddLettering(TextFormat& format, std::string_view) {
  format.Letters |= Style;
  return true;
}

template <Lettering Case>
bool SetCase(TextFormat& format, std::string_view) {
  constexpr auto cases = Lettering::LowerCase | Lettering::UpperCase | Lettering::SmallCaps;
  // The cases exclude each other, so the innermost tag wins, while bold and the like are kept.
  format.Letters = Lettering(std::uint8_t(format.Letters) & ~std::uint8_t(cases)) | Case;
  return true;
}

// A tag whose format applies until the tag is closed. If Apply returns false for its value, the tag is shown as text.
struct FormatTag {
  std::string_view Name;
  bool (*Apply)(TextFormat&, std::string_view value);
};

// An open tag refers to its entry by address, and a closing tag is matched by that address. Sizes
// replace each other instead of multiplying: 50% within 50% is still half of the label's size.
constexpr FormatTag formatTags[] = {
    {"b", AddLettering<Lettering::Bold>},
    {"i", AddLettering<Lettering::Italic>},
    {"u", AddLettering<Lettering::Underline>},
    {"s", AddLettering<Lettering::Strike>},
    {"uppercase", SetCase<Lettering::UpperCase>},
    {"lowercase", SetCase<Lettering::LowerCase>},
    {"smallcaps", SetCase<Lettering::SmallCaps>},
    {"color",
     [](TextFormat& it, std::string_view value) {
       if (!Read(value, it.Ink.Own)) return false;
       // The colour brings its own alpha, so an alpha tag has an effect only if it comes after the
       // colour tag.
       it.Ink.Alpha = it.Ink.Own->A;
       return true;
     }},
    {"alpha", [](TextFormat& it, std::string_view value) { return ReadAlpha(value, it.Ink.Alpha); }},
    {"mark", [](TextFormat& it, std::string_view value) { return Read(value, it.Mark); }},
    {"size", [](TextFormat& it, std::string_view value) { return Read(value, it.Size) && it.Size.At(1) >= 0; }},
    {"cspace", [](TextFormat& it, std::string_view value) { return Read(value, it.Spacing); }},
    {"mspace", [](TextFormat& it, std::string_view value) { return Read(value, it.Cell); }},
    {"link",
     [](TextFormat& it, std::string_view value) {
       it.Link = value;
       return true;
     }},
};

class MarkupReader {
public:
  MarkupReader(Markup& to, const TextStyle& style) : to_(to), style_(style) {
    plain_.Letters = style.Letters;
    plain_.Spacing.Ems = style.CharacterSpacing;
    now_ = plain_;
  }

  void Read(std::string_view text) {
    while (!text.empty()) {
      std::size_t next = TagAt(text);
      if (!next) {
        // The search starts at 1, so a '<' that opens no tag is taken as a letter and the loop
        // moves on.
        next = style_.ReadTags ? std::min(text.find('<', 1), text.size()) : text.size();
        for (char32_t letter : ToCodePoints(text.substr(0, next))) Add(letter);
      }
      text.remove_prefix(next);
    }
  }

private:
  struct OpenTag {
    const FormatTag* Tag;
    std::string_view Value;
  };

  // Returns the length of the tag at the start of the text, or 0 if there is none.
  std::size_t TagAt(std::string_view text) {
    if (text.front() != '<' || !style_.ReadTags) return 0;
    // Another '<' or a line end before the '>' means that this is no tag. For a plain b tag the
    // '>' is at 2 and the length is 3.
    auto end = text.find_first_of("<>\n", 1);
    return end != std::string_view::npos && text[end] == '>' && ReadTag(text.substr(1, end - 1)) ? end + 1 : 0;
  }

  // Returns false if this is text and no tag. A closing tag without an opening one is allowed.
  bool ReadTag(std::string_view tag) {
    bool closing = tag.starts_with('/');
    tag.remove_prefix(closing);
    // Tested before isRaw_, since otherwise the closing tag could never end the raw text.
    if (tag == "noparse") {
      isRaw_ = !closing;
      return true;
    }
    if (isRaw_) return false;

    auto nameEnd = std::min(tag.find_first_of("= "), tag.size());
    // "size=20" gives "size" and "20". Without a value, nameEnd + 1 would lie behind the end, so
    // it is limited.
    auto name = tag.substr(0, nameEnd), value = tag.substr(std::min(nameEnd + 1, tag.size()));
    // The closing forms of br, space and sprite have no effect, but they aren't shown either.
    if (name == "br") return closing || AddBreak();
    if (name == "space") return closing || AddGap(value);
    if (name == "sprite") return closing || AddSprite(value);

    auto format = std::ranges::find(formatTags, name, &FormatTag::Name);
    if (format == std::end(formatTags)) return false;
    return closing ? Close(format) : Open({format, Unquoted(value)});
  }

  bool Open(const OpenTag& tag) {
    // Apply may change the format even if it fails, so it works on a copy.
    TextFormat format = now_;
    if (!tag.Tag->Apply(format, tag.Value)) return false;
    opened_.push_back(tag);
    now_ = format;
    changed_ = true;
    return true;
  }

  // A format can't be undone directly, because a tag may have overwritten the value of an outer
  // one. So the format is built again from plain_ with the tags that remain, in their order. If b
  // and then i are opened and b is closed first, the next letters are still italic.
  bool Close(const FormatTag* tag) {
    auto last = std::ranges::find(opened_.rbegin(), opened_.rend(), tag, &OpenTag::Tag);
    if (last == opened_.rend()) return true;
    // The base of the next reverse iterator points at the same element as last.
    opened_.erase(std::next(last).base());
    now_ = plain_;
    for (auto& open : opened_) open.Tag->Apply(now_, open.Value);
    changed_ = true;
    return true;
  }

  bool AddBreak() {
    Add('\n');
    return true;
  }

  bool AddGap(std::string_view value) {
    Length width;
    if (!Platform::Read(value, width)) return false;
    // The gap is measured with the font size at this place: 1em within a size of 50% becomes half
    // of the label's font size.
    to_.Gaps.push_back({int(to_.Letters.size()), width.In(now_.Size)});
    return true;
  }

  // Reads "index=7", "7" or "name=\"coin\"".
  bool AddSprite(std::string_view which) {
    if (!style_.Sprites) return false;
    auto found = style_.Sprites->end();
    if (which.starts_with("name=")) {
      found = std::ranges::find(*style_.Sprites, Unquoted(which.substr(5)),
                                [](auto& it) -> std::string_view { return it.second.Icon; });
    } else if (auto index = ReadNumber<int>(Unquoted(which.substr(which.starts_with("index=") ? 6 : 0)))) {
      found = style_.Sprites->find(*index);
    }
    if (found == style_.Sprites->end()) return false;
    // Stored before Add, while the length is still the index of the sprite's letter.
    to_.Sprites.push_back({int(to_.Letters.size()), &found->second});
    Add(Markup::SpriteLetter);
    return true;
  }

  void Add(char32_t letter) {
    auto& culture = CasingCulture();
    char32_t written = letter;
    if (Has(now_.Letters, Lettering::UpperCase | Lettering::SmallCaps)) written = culture.Upper(letter);
    if (Has(now_.Letters, Lettering::LowerCase)) written = culture.Lower(letter);

    // Only a letter that upper case has changed is made smaller: "Ab" becomes a full A and a B at
    // 0.8 of the size, in two stretches.
    bool small = Has(now_.Letters, Lettering::SmallCaps) && written != letter;
    if (changed_ || small != small_) {
      to_.Stretches.push_back({int(to_.Letters.size()), now_});
      if (small) to_.Stretches.back().Format.Size = now_.Size * 0.8f;
      changed_ = false;
      small_ = small;
    }
    to_.Letters += written;
  }

  Markup& to_;
  const TextStyle& style_;
  TextFormat plain_, now_;
  std::vector<OpenTag> opened_;
  // changed_ starts as true, so the first letter opens a stretch and each letter belongs to one.
  bool changed_ = true, small_ = false, isRaw_ = false;
};

}

void Markup::Read(std::string_view text, const TextStyle& style) {
  Letters.clear();
  Stretches.clear();
  Gaps.clear();
  Sprites.clear();
  MarkupReader(*this, style).Read(text);
}

// Whatever stands between '<' and the next '>' on one line is removed, even if MarkupReader would
// show it as text.
std::string WithoutTags(std::string_view text) {
  std::string rest;
  while (true) {
    auto open = text.find('<');
    auto end = open == std::string_view::npos ? open : text.find_first_of(">\n", open);
    if (end == std::string_view::npos) return rest.append(text);
    // If a line end comes before the '>', the part up to and including it is kept, and the search
    // goes on behind it.
    rest.append(text.substr(0, text[end] == '>' ? open : end + 1));
    text.remove_prefix(end + 1);
  }
}

}
