#include "platform/type/Markup.h"

#include <charconv>

#include <unicode/uchar.h>
#include <unicode/utf8.h>

namespace Platform {

namespace {

enum class Tag {
  Bold,
  Italic,
  Underline,
  Strike,
  UpperCase,
  LowerCase,
  SmallCaps,
  Color,
  Alpha,
  Mark,
  Size,
  Spacing,
  Cell,
  Link,
  Plain,
  Break,
  Gap,
  Sprite,
};

std::optional<Tag> TagNamed(std::string_view name) {
  static constexpr std::pair<std::string_view, Tag> tags[] = {
      {"b", Tag::Bold},
      {"i", Tag::Italic},
      {"u", Tag::Underline},
      {"s", Tag::Strike},
      {"color", Tag::Color},
      {"alpha", Tag::Alpha},
      {"sprite", Tag::Sprite},
      {"size", Tag::Size},
      {"br", Tag::Break},
      {"link", Tag::Link},
      {"mspace", Tag::Cell},
      {"cspace", Tag::Spacing},
      {"space", Tag::Gap},
      {"mark", Tag::Mark},
      {"uppercase", Tag::UpperCase},
      {"lowercase", Tag::LowerCase},
      {"smallcaps", Tag::SmallCaps},
      {"noparse", Tag::Plain},
  };
  for (auto [known, tag] : tags)
    if (known == name) return tag;
  return std::nullopt;
}

std::string_view Unquoted(std::string_view text) {
  if (text.size() >= 2 && (text.front() == '"' || text.front() == '\'') && text.back() == text.front())
    return text.substr(1, text.size() - 2);
  return text;
}

std::optional<Color> ColorNamed(std::string_view name) {
  static constexpr std::pair<std::string_view, Color> colors[] = {
      {"black", {0, 0, 0}},     {"white", {1, 1, 1}},        {"red", {1, 0, 0}},
      {"green", {0, 0.5f, 0}},  {"blue", {0, 0, 1}},         {"yellow", {1, 1, 0}},
      {"orange", {1, 0.5f, 0}}, {"purple", {0.5f, 0, 0.5f}}, {"grey", {0.5f, 0.5f, 0.5f}},
  };
  for (auto& [known, color] : colors)
    if (known == name) return color;
  return Color::Parse(name);
}

template <class Number>
std::optional<Number> ReadNumber(std::string_view& text) {
  Number number = 0;
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  if (error != std::errc() || !(std::abs(number) < 10000)) return std::nullopt;
  text.remove_prefix(std::size_t(end - text.data()));
  return number;
}

std::optional<Length> ReadLength(std::string_view text) {
  auto number = ReadNumber<float>(text);
  if (!number) return std::nullopt;
  if (text.empty() || text == "px") return Length{*number, 0};
  if (text == "em") return Length{0, *number};
  if (text == "%") return Length{0, *number / 100};
  return std::nullopt;
}

std::optional<float> ReadAlpha(std::string_view text) {
  unsigned alpha = 0;
  if (text.size() != 3 || text[0] != '#') return std::nullopt;
  auto [end, error] = std::from_chars(text.data() + 1, text.data() + 3, alpha, 16);
  return error == std::errc() && end == text.data() + 3 ? std::optional(float(alpha) / 255) : std::nullopt;
}

constexpr Lettering Cased(Lettering letters, Lettering by) {
  constexpr auto cases = Lettering::LowerCase | Lettering::UpperCase | Lettering::SmallCaps;
  return Lettering(std::uint8_t(letters) & ~std::uint8_t(cases)) | by;
}

class MarkupReader {
public:
  MarkupReader(Markup& to, const TextStyle& style) : To(to), Style(style) {
    Plain.Letters = style.Letters;
    Plain.Spacing.Ems = style.CharacterSpacing;
    Now = Plain;
  }

  void Read(std::string_view text) {
    int length = int(text.size());
    for (int at = 0; at < length;) {
      if (text[at] == '<' && Style.ReadTags)
        if (auto end = text.find_first_of("<>\n", at + 1); end != std::string_view::npos && text[end] == '>')
          if (ReadTag(text.substr(at + 1, end - at - 1))) {
            at = int(end) + 1;
            continue;
          }
      UChar32 letter;
      U8_NEXT_OR_FFFD(text.data(), at, length, letter);
      Add(char32_t(letter));
    }
  }

private:
  struct OpenTag {
    Tag Kind;
    Length Measure = {};
    Platform::Color Color = {};
    int Link = -1;
  };

  // False when this is no tag but text.
  bool ReadTag(std::string_view inside) {
    bool closing = inside.starts_with('/');
    inside.remove_prefix(closing);
    auto equals = inside.find_first_of("= ");
    auto tag = TagNamed(inside.substr(0, equals));
    if (!tag || (IsPlain && !(closing && tag == Tag::Plain))) return false;
    if (closing) return Close(*tag), true;

    std::string_view value = equals == std::string_view::npos ? "" : inside.substr(equals + 1);
    switch (*tag) {
      case Tag::Plain: return IsPlain = true;
      case Tag::Break: return Add('\n'), true;
      case Tag::Sprite: return AddSprite(value);
      case Tag::Gap: return AddGap(Unquoted(value));
      default: return Open(*tag, Unquoted(value));
    }
  }

  bool Open(Tag tag, std::string_view value) {
    auto open = Understand(tag, value);
    if (!open) return false;
    if (tag == Tag::Link) To.Links.emplace_back(value);
    Opened.push_back(*open);
    Reformat();
    return true;
  }

  std::optional<OpenTag> Understand(Tag tag, std::string_view value) const {
    switch (tag) {
      case Tag::Color:
      case Tag::Mark: return ColorNamed(value).transform([&](Color color) { return OpenTag{tag, {}, color}; });
      case Tag::Alpha:
        return ReadAlpha(value).transform([&](float alpha) { return OpenTag{tag, {}, {0, 0, 0, alpha}}; });
      case Tag::Size:
      case Tag::Spacing:
      case Tag::Cell: return ReadLength(value).transform([&](Length length) { return OpenTag{tag, length}; });
      case Tag::Link: return OpenTag{.Kind = tag, .Link = int(To.Links.size())};
      default: return OpenTag{tag};
    }
  }

  void Close(Tag tag) {
    if (tag == Tag::Plain) IsPlain = false;
    auto last = std::ranges::find(Opened.rbegin(), Opened.rend(), tag, &OpenTag::Kind);
    if (last == Opened.rend()) return;
    Opened.erase(std::next(last).base());
    Reformat();
  }

  void Reformat() {
    Now = Plain;
    for (auto& open : Opened) Wear(open);
    Changed = true;
  }

  void Wear(const OpenTag& open) {
    switch (open.Kind) {
      case Tag::Bold: Now.Letters |= Lettering::Bold; break;
      case Tag::Italic: Now.Letters |= Lettering::Italic; break;
      case Tag::Underline: Now.Letters |= Lettering::Underline; break;
      case Tag::Strike: Now.Letters |= Lettering::Strike; break;
      case Tag::UpperCase: Now.Letters = Cased(Now.Letters, Lettering::UpperCase); break;
      case Tag::LowerCase: Now.Letters = Cased(Now.Letters, Lettering::LowerCase); break;
      case Tag::SmallCaps: Now.Letters = Cased(Now.Letters, Lettering::SmallCaps); break;
      case Tag::Color: Now.Ink = {open.Color, open.Color.A}; break;
      case Tag::Alpha: Now.Ink.Alpha = open.Color.A; break;
      case Tag::Mark: Now.Mark = open.Color; break;
      case Tag::Size: Now.Size = open.Measure; break;
      case Tag::Spacing: Now.Spacing = open.Measure; break;
      case Tag::Cell: Now.Cell = open.Measure; break;
      case Tag::Link: Now.Link = open.Link; break;
      default: break;
    }
  }

  bool AddGap(std::string_view value) {
    auto width = ReadLength(value);
    if (width) To.Gaps.push_back({int(To.Letters.size()), width->In(Now.Size)});
    return width.has_value();
  }

  // "index=7", "7" or "name=\"coin\"".
  bool AddSprite(std::string_view which) {
    if (!Style.Sprites) return false;
    const TextSprite* icon = nullptr;
    if (which.starts_with("name=")) {
      auto name = Unquoted(which.substr(5));
      for (auto& [index, sprite] : *Style.Sprites)
        if (!icon && sprite.Icon == name) icon = &sprite;
    } else {
      if (which.starts_with("index=")) which.remove_prefix(6);
      which = Unquoted(which);
      auto index = ReadNumber<int>(which);
      if (!index || !which.empty()) return false;
      if (auto found = Style.Sprites->find(*index); found != Style.Sprites->end()) icon = &found->second;
    }
    if (!icon) return false;
    To.Sprites.push_back({int(To.Letters.size()), icon});
    Add(Markup::SpriteLetter);
    return true;
  }

  void Add(char32_t letter) {
    bool small = false;
    if (Has(Now.Letters, Lettering::UpperCase)) {
      letter = char32_t(u_toupper(UChar32(letter)));
    } else if (Has(Now.Letters, Lettering::LowerCase)) {
      letter = char32_t(u_tolower(UChar32(letter)));
    } else if (Has(Now.Letters, Lettering::SmallCaps)) {
      auto capital = char32_t(u_toupper(UChar32(letter)));
      small = capital != letter;
      letter = capital;
    }
    if (Changed || small != Small) {
      To.Stretches.push_back({int(To.Letters.size()), Now});
      if (small) To.Stretches.back().Format.Size = Now.Size * 0.8f;
      Changed = false;
      Small = small;
    }
    To.Letters += letter;
  }

  Markup& To;
  const TextStyle& Style;
  TextFormat Plain, Now;
  std::vector<OpenTag> Opened;
  bool Changed = true, Small = false, IsPlain = false;
};

}

void Markup::Read(std::string_view text, const TextStyle& style) {
  Letters.clear();
  Stretches.clear();
  Gaps.clear();
  Sprites.clear();
  Links.clear();
  MarkupReader(*this, style).Read(text);
}

std::string WithoutTags(std::string_view text) {
  std::string rest;
  while (true) {
    auto open = text.find('<');
    auto close = open == std::string_view::npos ? open : text.find('>', open);
    if (close == std::string_view::npos) return rest.append(text);
    rest.append(text.substr(0, open));
    text.remove_prefix(close + 1);
  }
}

}
