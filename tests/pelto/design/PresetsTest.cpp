/*
 * Checks how colours, solids, images and texts are looked up from JSON presets, themed, blended
 * and reported when a name or value is wrong. The fixture writes a small design folder, and each
 * test builds a DesignSystemManager on it, after which components find their presets by name
 * without being handed the manager. Files that a test replaces must therefore be written before
 * the manager is built. Log lines gather in Logged, while unknown names gather in DsLogger, which
 * is shared by the whole process. The last test runs over the real assets instead.
 */
#include "pelto/design/DesignSystemManager.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLogger.h"
#include "pelto/design/DsText.h"
#include "pelto/design/ImageMetadataReader.h"
#include "platform/log/Log.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto {

namespace {

struct Presets : testing::Test {
  Presets() {
    // An array holds one value per colour mode, in the order default, dark, high contrast, dark
    // high contrast. "ink" and the card's Outline below use this, while a single value serves all
    // four modes.
    Write("colors.json", R"({"grey": "#808080", "line": "#CCC", "ink": ["#000", "#FFF", "#111", "#EEE"], "red": "#F00",
                             "dusk": {"Orientation": "Vertical", "Color1": "#F00", "Color2": "#00F"}})");
    Write("images.json", R"({"plain": {}})");
    Write("solids.json", R"({"plain": {"Fill": "grey"}, "card": {"Fill": "red", "Radius": 20, "Outline": [2, 2, 3, 3],
                             "Lip": {"Height": 6, "Color": "ink"}}, "tile": {"Radius": {"TopLeft": 9}}})");
    Write("texts.json", R"({"plain": {}, "title": {"MinSize": 20, "MaxSize": 36, "Caps": "UpperCase"}})");
    // Unknown names outlive a single test, so leftovers of earlier ones are dropped here.
    DsLogger::TakeUnknown();
  }
  // Puts the former listener back before Logged is destroyed, since the listener in between
  // captures this fixture.
  ~Presets() override { Log::ListenWith(Before); }

  // The stream is a temporary that closes at the end of the statement, so the text is on disk
  // before a manager reads it.
  void Write(const char* name, std::string_view text) { std::ofstream(Folder / name) << text; }

  TemporaryFolder Folder;
  std::vector<std::string> Logged;
  // Must stay declared after Logged: the listener writes to it, and members are initialised in the
  // order of their declaration.
  Log::Listener Before = Log::ListenWith([this](LogType, std::string_view text) { Logged.emplace_back(text); });
};

// Joins the corners' colours in their stored order, cutting "#RRGGBBAA" to its first seven
// characters so that alpha plays no part.
std::string Colors(const Tint& tint) {
  std::string all;
  for (auto& corner : tint) all += corner.Hex().substr(0, 7);
  return all;
}

}

TEST_F(Presets, DifferByTheme) {
  DesignSystemManager design(Folder.Path);
  struct {
    ColorModes mode;
    const char* ink;
    float border;
  } themes[] = {{ColorModes::DefaultMode, "#000000FF", 2},
                {ColorModes::DarkMode, "#FFFFFFFF", 2},
                {ColorModes::HighContrast, "#111111FF", 3},
                {ColorModes::DarkHighContrast, "#EEEEEEFF", 3}};
  for (auto& [mode, ink, border] : themes) {
    // The mode has to be set before the components are built, because they take their values from
    // the mode then in force.
    design.SetOverride(mode);
    EXPECT_EQ(DsColorComponent("ink").GetColor().Hex(), ink);
    DsImageSolid card("card");
    EXPECT_EQ(card.Style().Border.Width, border);
    EXPECT_EQ(card.Style().Radius[0], 20);
    EXPECT_EQ(card.Style().Lip.Paint.Hex(), ink);
  }
  EXPECT_EQ(Logged, std::vector<std::string>());

  // What stands on the screen stays as it was built.
  design.SetOverride(ColorModes::DefaultMode);
  // The text is built in default mode and so keeps black ink, even when its words change in dark
  // mode. Only the text built afterwards gets white.
  DsText text("title", "Day");
  design.SetOverride(ColorModes::DarkMode);
  text.SetText("Night");
  EXPECT_EQ(text.Style().Color, Color::Black);
  EXPECT_EQ(DsText("title").Style().Color, Color::White);
}

TEST_F(Presets, FaultsAreNamedAndDoNoHarm) {
  Write("texts.json", R"({"plain": {"MaxSice": 20}, "title": {"MaxSize": "big"}})");
  std::filesystem::remove(Folder / "images.json");
  DesignSystemManager design(Folder.Path);
  // Two of the three entries come from texts.json: a key that the preset lacks and a string in
  // place of a number. The wording of the first entry is not checked.
  EXPECT_EQ(Logged.size(), 3);
  EXPECT_EQ(Logged[1], "texts.json: plain has no MaxSice");
  EXPECT_EQ(Logged[2], "texts.json: title: MaxSize: String where Float belongs");

  // Asking twice for the same unknown colour adds one log line, not two: 3 before, plus "inc" and
  // "cart", makes 5.
  for (int i = 0; i < 2; i++) EXPECT_EQ(DsColorComponent("inc").GetColor().Hex(), "#808080FF");
  DsImageSolid box("cart");
  EXPECT_EQ(Colors(box.Style().Fill), "#808080#808080#808080#808080");
  EXPECT_EQ(Logged.size(), 5);
  EXPECT_EQ(DsLogger::TakeUnknown(), (std::vector<std::string>{"colour \"inc\"", "solid \"cart\""}));

  DsColorComponent color = "red";
  // An unknown name leaves the former choice in place, so the colour stays red.
  color.SetIdByPresetName("blue");
  EXPECT_EQ(color.GetColor().Hex(), "#FF0000FF");
}

// Brightness above zero moves all four channels towards 1: 0.2 + 0.8 × 0.5 = 0.6. Below zero red,
// green and blue shrink, 0.2 × 0.5 = 0.1, but alpha still rises from 0.5 to 0.75. Values beyond 1
// or -1 act like 1 or -1.
TEST_F(Presets, ColoursBrightenAndBlend) {
  DesignSystemManager design(Folder.Path);
  struct {
    Color color;
    float brightness;
    Color result;
  } cases[] = {{{0.2f, 0.4f, 0.6f, 0.5f}, 0.5f, {0.6f, 0.7f, 0.8f, 0.75f}},
               {{0.2f, 0.4f, 0.6f, 0.5f}, -0.5f, {0.1f, 0.2f, 0.3f, 0.75f}},
               {{0.2f, 0.4f, 0.6f, 0.5f}, 2, Color::White},
               {{0.2f, 0.4f, 0.6f, 0.5f}, -3, Color::Black}};
  for (auto& [color, brightness, result] : cases) EXPECT_EQ(Brightened(color, brightness).Hex(), result.Hex());

  DsColorComponent color = "dusk";
  // In a vertical gradient the first and fourth corners take Color1, the second and third Color2.
  EXPECT_EQ(Colors(color.GetColors()), "#FF0000#0000FF#0000FF#FF0000");
  // Each corner is blended by itself: halfway to black, FF becomes 80 and 00 stays.
  color.BlendComponent("ink", 0.5f);
  EXPECT_EQ(Colors(color.GetColors()), "#800000#000080#000080#800000");
  color.BlendComponent("ink", 1);
  EXPECT_EQ(Colors(color.GetColors()), "#000000#000000#000000#000000");
}

TEST_F(Presets, PicturesTakeOneColourOrThreeAndReachBeyondTheirPlace) {
  Write("images.json", R"({"plain": {}, "star": {"Color": "ink", "Margin": {"Left": 4, "Right": 4, "Top": 8}}})");
  std::filesystem::create_directory(Folder / "icons");
  std::ofstream(Folder / "icons/star.svg") << R"(<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64"/>)";
  DesignSystemManager design(Folder.Path);
  DsImage icon("star");
  // The margin is taken off the 64 × 64 picture: 64 - 4 - 4 = 56 across and 64 - 8 = 56 down. It
  // comes back as negative padding, so the drawing reaches beyond its place.
  EXPECT_EQ(icon.GetSprite()->Size, Vec2(56, 56));
  EXPECT_EQ(icon.GetSprite()->Padding, (Edges{-4, 0, -4, -8}));
  EXPECT_EQ(ImageMetadataReader::GetMetaDataOnImage(*icon.GetSprite()), ImageInfoMargin());

  EXPECT_EQ(icon.Color(), Color::Black);
  icon.SetColor(Color::Parse("#123456").value());
  EXPECT_EQ(icon.Color().Hex(), "#123456FF");
  // Three colours need a material with its own shader. Going back to one colour below must drop
  // that material again.
  icon.SetColor("red", "grey", Color::White);
  EXPECT_EQ(icon.GetMaterial()->ShaderName(), "ThreeTints");
  EXPECT_EQ(icon.Style().Second.Hex(), "#808080FF");
  icon.SetColor("red");
  EXPECT_FALSE(icon.GetMaterial());
}

// Numbers blend gradually: the tile's other corners start at 0, so halfway to 20 gives 10, and the
// lip's height goes from 0 to 3. What can't be divided, such as the lip's colour name, is taken
// over whole.
TEST_F(Presets, BoxesAndTextsBlend) {
  DesignSystemManager design(Folder.Path);
  DsSolidComponent box = "tile";
  box.BlendComponent("card", 0.5f);
  auto& half = box.ComponentParameters();
  EXPECT_EQ(half.Radius.TopLeft, 14);  // 14.5: a half goes to the even neighbour
  EXPECT_EQ(half.Radius.BottomRight, 10);
  EXPECT_EQ(half.Outline.Thickness, 1);
  EXPECT_EQ(half.Lip, (LipSettings{3, "ink"}));

  DsTextComponent text = "plain";
  text.BlendComponent("title", 0.99f);
  // Caps switches over only at a full blend, so 0.99 still leaves it unset, though the size is
  // already near the title's 36.
  EXPECT_FALSE(text.ComponentParameters().Caps);
  EXPECT_NEAR(text.ComponentParameters().MaxSize, 35.85f, 0.01f);
  text.BlendComponent("title", 1);
  EXPECT_EQ(text.ComponentParameters().Caps, FontStyleCaps::UpperCase);
}

// Builds a view of each listed preset in each colour mode, so a preset that refers to a missing
// name shows up in DsLogger. The image "plain" is left out.
TEST(Looks, NameOnlyWhatExists) {
  DesignSystemManager design(ASSETS "/design");
  DsLogger::TakeUnknown();
  for (auto mode : AllColorModes) {
    design.SetOverride(mode);
    for (auto& solid : design.GetPresetsList<SolidComponentParameters>()) DsImageSolid view(solid.Id);
    for (auto& text : design.GetPresetsList<TextComponentParameters>()) DsText view(text.Id);
    for (auto& icon : design.GetPresetsList<ImageComponentParameters>())
      if (icon.Id != "plain") DsImage view(icon.Id);
  }
  EXPECT_EQ(DsLogger::TakeUnknown(), std::vector<std::string>());
}

}
