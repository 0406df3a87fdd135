/*
 * Checks the layout of tagged text: what is seen, its colours, where lines break or are cut, the
 * size chosen and where each character stands. Most tests lay out a short text and compare a
 * string that the helpers make of its characters, lines or runs. Box widths are often measured
 * from sample text, so those cases need no knowledge of the font's own widths.
 */
#include "platform/type/TextLayout.h"

#include "platform/text/Utf.h"
#include "platform/type/Markup.h"

namespace Platform {

namespace {

const TextStyle plain{.Size = 20};

// Changes a copy, so no test alters the style of another.
TextStyle With(auto change) {
  TextStyle style = plain;
  change(style);
  return style;
}

// The box is empty because the preferred width doesn't depend on it.
float WidthOf(std::string_view text) { return TextLayout(text, plain, {}).PreferredWidth(); }

// Last is included, so the -1 that an empty layout gives leaves the loop without a turn.
std::string Letters(const TextLayout& layout, int first, int last) {
  std::u32string letters;
  for (int i = first; i <= last; ++i) letters += layout.Characters()[i].Letter;
  return ToUtf8(letters);
}

std::string Letters(const TextLayout& layout) { return Letters(layout, 0, int(layout.Characters().size()) - 1); }

// Its lines, parted by bars.
std::string Lines(const TextLayout& layout) {
  std::string lines;
  for (auto& line : layout.Lines()) lines += (lines.empty() ? "" : "|") + Letters(layout, line.First, line.Last);
  return lines;
}

// Each run gives its colour with the number of its glyphs right behind it: #FF0000FF1 is opaque
// red with one glyph.
std::string Colors(const TextLayout& layout) {
  std::string colors;
  for (auto& run : layout.Runs()) colors += fmt::format("{}{} ", run.Color.Hex(), run.Glyphs.size());
  return colors;
}

}

TEST(TextLayout, ReadsTags) {
  // A tag that is unknown or has a bad value stays in the text as typed, while a closing tag
  // without its opening one vanishes. Tags may close in the wrong order. A sprite takes the place
  // of one character, U+FFFC, and sprite 2 stays as text because the set made below has only 1 and
  // 7.
  struct {
    const char *text, *seen;
  } cases[] = {
      {"a <b>bold</b> word", "a bold word"},
      {"closed</color> and </cspace>never</noparse></br> opened", "closed and never opened"},
      {"<b><color=#FF0000>crossed</b></color>", "crossed"},
      {"one<br>two", "one\ntwo"},
      {"<unknown> <b <3 a<b> 1 < 2 > 0", "<unknown> <b <3 a 1 < 2 > 0"},
      {"<color=nothing>x</color>", "<color=nothing>x"},
      {"<size=-3>x <size=many>", "<size=-3>x <size=many>"},
      {"<noparse><b>raw</b></noparse><b>!</b>", "<b>raw</b>!"},
      {"<sprite=1> 5 <sprite index=7><sprite name=\"coin\"><sprite=2>", "\uFFFC 5 \uFFFC\uFFFC<sprite=2>"},
      {"<uppercase>straße ça</uppercase><lowercase>ÇA</lowercase> <smallcaps>Ab</smallcaps>", "STRAßE ÇAça AB"},
      {"bad \xFF\xC3 bytes \xE2\x82", "bad \uFFFD\uFFFD bytes \uFFFD"},
      {"", ""},
      {"<b></b>", ""},
  };
  auto style = With([](auto& it) { it.Sprites = std::make_shared<SpriteSet>(SpriteSet{{1, {"coin"}}, {7, {"xp"}}}); });
  for (auto [text, seen] : cases) EXPECT_EQ(Letters(TextLayout(text, style, {300, 100})), seen) << text;

  style.ReadTags = false;
  EXPECT_EQ(Letters(TextLayout("<b>Ann</b>", style, {300, 100})), "<b>Ann</b>");
  // Unlike the layout, this also drops the unknown tag named odd; a lone bracket stays in both.
  EXPECT_EQ(WithoutTags("<color=#123456>Ban</color><cspace=3>__</cspace> 1 < 2\n <odd> <"), "Ban__ 1 < 2\n  <");
}

TEST(TextLayout, ColoursNestAndFadeWithTheLabel) {
  // Closing a colour returns to the one around it. The f is fully transparent and gets no run,
  // which is why there are five for six letters.
  TextLayout text("a<color=#FF0000>b<color=#00FF0080>c</color>d</color>e<alpha=#00>f", plain, {300, 30});
  EXPECT_EQ(Colors(text), "#000000FF1 #FF0000FF1 #00FF00801 #FF0000FF1 #000000FF1 ");
  // The new colour reaches only letters without a colour tag, but its alpha reaches all runs: FF
  // becomes 80, and 80 becomes 40.
  text.Paint({0, 0, 1, 0.5f});
  EXPECT_EQ(Colors(text), "#0000FF801 #FF0000801 #00FF00401 #FF0000801 #0000FF801 ");
}

TEST(TextLayout, BreaksLinesWherePeopleWould) {
  // The width is given as a text that just fits. A number stays with the word after it, so 12
  // moves down with min although it had room, unless the box is too narrow for both. Numbers don't
  // break at their comma or point, a hyphen stays on the upper line, and a word wider than the box
  // is split between letters. A newline at the very end begins no further line.
  struct {
    const char *text, *width, *lines;
  } cases[] = {
      {"one two three", "one two th", "one two|three"},
      {"one two three", "one two", "one two|three"},
      {"one\n\ntwo\n", "one two", "one|\n|two"},
      {"well-known word", "well-know", "well-|known|word"},
      {"about 12 min left", "about 12 m", "about|12 min left"},
      {"about 12 min left", "about", "about|12|min|left"},
      {"costs 1,240.50 now", "costs 1,240", "costs|1,240.50|now"},
      {"Не теряйте огонёк!", "Не теряйт", "Не|теряйте|огонёк!"},
      {"Достопримечательность", "Достоприм", "Достоприм|ечательно|сть"},
  };
  for (auto [text, width, lines] : cases)
    EXPECT_EQ(Lines(TextLayout(text, plain, {WidthOf(width), 200})), lines) << text << " in " << width;

  auto single = With([](auto& it) { it.Wrap = false; });
  EXPECT_EQ(Lines(TextLayout("one two three", single, {20, 200})), "one two three");
}

TEST(TextLayout, CutsWhatDoesNotFit) {
  // Spaces have no glyph, so the whole text counts 15 for its 18 characters. The ellipsis is one
  // glyph: six letters of one two and the sign make 7.
  struct {
    Overflow overflow;
    bool wrap;
    const char* lines;
    std::size_t glyphs;
  } cases[] = {
      {Overflow::Show, false, "one two three four", 15}, {Overflow::Ellipsis, false, "one two", 7},
      {Overflow::Truncate, false, "one two t", 7},       {Overflow::Show, true, "one two|three four", 15},
      {Overflow::Ellipsis, true, "one two", 7},          {Overflow::Truncate, true, "one two", 6},
  };
  for (auto [overflow, wrap, lines, glyphs] : cases) {
    auto style = With([&](auto& it) { it.Overflow = overflow, it.Wrap = wrap; });
    // One less than the width up to th, so the h is the first letter that doesn't fit; the height
    // has room for one line.
    TextLayout text("one two three four", style, {WidthOf("one two th") - 1, 30});
    EXPECT_EQ(Lines(text), lines) << int(overflow) << wrap;
    EXPECT_EQ(text.Runs()[0].Glyphs.size(), glyphs) << int(overflow) << wrap;
    EXPECT_EQ(text.Cut(), overflow != Overflow::Show);
    // Characters that were cut are still listed, so their indexes go on matching the text.
    EXPECT_EQ(text.Characters().size(), 18u);
  }
}

TEST(TextLayout, TakesTheLargestSizeThatFits) {
  auto style = With([](auto& it) { it.AutoSize = true, it.MinSize = 10, it.MaxSize = 40; });
  EXPECT_EQ(TextLayout("Go", style, {200, 100}).FontSize(), 40);
  // The smallest size is kept even where the text still doesn't fit.
  EXPECT_EQ(TextLayout("No room for this at all", style, {20, 10}).FontSize(), 10);

  TextLayout word("Extraordinary", style, {150, 100});
  // The word must not be split to gain a larger size. The lower bound on its width shows that the
  // size found is close to the largest, not just one that fits.
  EXPECT_EQ(word.Lines().size(), 1u);
  EXPECT_LE(word.Bounds().Width, 150.2f);
  EXPECT_GT(word.Bounds().Width, 140);
}

TEST(TextLayout, TellsWhereEverythingIs) {
  TextLayout text("ab <link=\"https://example.org\">here</link>\ncd", plain, {200, 100});
  auto characters = text.Characters();
  // The indexes below rest on this: 3 to 6 are the link, 7 is the newline, 8 and 9 are the second
  // line.
  ASSERT_EQ(Letters(text), "ab here\ncd");
  EXPECT_EQ(characters[1].Left, characters[0].Right);
  // Y grows upwards, so the first line has the greater baseline.
  EXPECT_GT(characters[0].Baseline, characters[8].Baseline);
  EXPECT_EQ(text.Lines()[1].First, 8);
  EXPECT_NEAR(text.PreferredHeight(200), text.Bounds().Height, 1e-3);

  EXPECT_EQ(text.LinkAt(characters[4].Box.Center()), "https://example.org");
  EXPECT_EQ(text.LinkAt(characters[0].Box.Center()), "");
  EXPECT_EQ(text.CharacterNear(characters[5].Box.Center()), 5);
  // Points far outside the box still find the nearest character: the first from the top left, the
  // last from the bottom right.
  EXPECT_EQ(text.CharacterNear({-50, 100}), 0);
  EXPECT_EQ(text.CharacterNear({500, -50}), 9);
}

TEST(TextLayout, SpacesLetters) {
  auto width = [](const char* text) { return TextLayout(text, plain, {}).PreferredWidth(); };
  EXPECT_NEAR(width("<mspace=15>118</mspace>"), 45, 1e-3);
  // One em is the font size, here 20, so three digits take 60. A width of 0 leaves the font's own
  // widths.
  EXPECT_NEAR(width("<mspace=1em>118</mspace>"), 60, 1e-3);
  EXPECT_NEAR(width("<mspace=0>118</mspace>"), width("118"), 1e-3);
  // The space follows each letter, the last one too: 3 × 3 = 9.
  EXPECT_NEAR(width("<cspace=3>___</cspace>"), width("___") + 9, 1e-3);
  EXPECT_NEAR(width("a<space=-0.5em>b"), width("a<b></b>b") - 10, 0.5);
  EXPECT_NEAR(width("<size=200%>ab</size>"), 2 * width("ab"), 1e-3);
}

TEST(TextLayout, StandsWhereItIsTold) {
  for (auto align : {Alignment{}, Alignment::Center, Alignment::MiddleRight}) {
    EXPECT_EQ(Alignment::Of(align.Value()), align);
    TextLayout text("word", With([&](auto& it) { it.Align = align; }), {100, 60});
    Rect box = text.Bounds();
    // The horizontal values 0, 1 and 2 put none, half or all of the free width on the left. Height
    // is measured from the bottom, so text at the top has all of the free height below it; the
    // formula serves only top and middle.
    EXPECT_NEAR(box.X, (100 - box.Width) * float(align.Horizontal) / 2, 1e-3);
    EXPECT_NEAR(box.Y, (60 - box.Height) / (align.Vertical == VerticalAlignment::Top ? 1 : 2), 1e-3);
  }
  auto justified = With([](auto& it) { it.Align.Horizontal = HorizontalAlignment::Justified; });
  TextLayout text("one two three", justified, {WidthOf("one two th"), 100});
  // The word three goes to the next line, and the gap in one two is stretched until its last
  // letter, at index 6, meets the right edge.
  EXPECT_NEAR(text.Characters()[6].Right, WidthOf("one two th"), 1e-3);
}

TEST(TextLayout, StandsAnyBox) {
  float nan = std::numeric_limits<float>::quiet_NaN(), much = std::numeric_limits<float>::infinity();
  for (Vec2 box : {Vec2{0, 0}, Vec2{nan, nan}, Vec2{-5, much}, Vec2{1e-3f, 1e-3f}})
    for (auto overflow : {Overflow::Show, Overflow::Ellipsis, Overflow::Truncate})
      for (const char* text : {"", " ", "\n", "some <b>text</b>\nof two lines"}) {
        // Centring and automatic size both reckon with the box, which is where a NaN or an
        // infinity could spread into the glyphs.
        auto style = With([&](auto& it) { it.Overflow = overflow, it.AutoSize = true, it.Align = Alignment::Center; });
        TextLayout layout(text, style, box);
        for (auto& run : layout.Runs())
          for (auto& glyph : run.Glyphs) EXPECT_TRUE(std::isfinite(glyph.Pen.X + glyph.Pen.Y)) << text;
        EXPECT_TRUE(std::isfinite(layout.PreferredHeight(box.X)));
      }
}

}
