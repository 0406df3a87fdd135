/*
 * Reads the design presets from JSON files into one set of configurations per theme. ReadPresets
 * opens each file as a PresetFile, whose Into picks the values of each theme, expands shorthand,
 * checks field names and converts the result to a parameter struct. Faults are logged and don't
 * stop the reading: a bad file adds nothing, and a bad preset becomes default parameters.
 */
#include "pelto/design/PresetFiles.h"

#include "pelto/json/NodraConverter.h"
#include "platform/files/Files.h"
#include "platform/log/Log.h"

namespace Platform {

BOOST_DESCRIBE_STRUCT(Margins, (), (Left, Right, Top, Bottom))

}

namespace Pelto {

// The member names listed here are also the field names in the files, as the names spelt out in
// SpeltOut show. Renaming a member therefore changes the file format.
BOOST_DESCRIBE_ENUM(Orientation, Simple, Vertical, Horizontal, FourCorners)
BOOST_DESCRIBE_ENUM(FontStyleCaps, LowerCase, UpperCase, SmallCap)
BOOST_DESCRIBE_STRUCT(ColorComponentParameters, (), (Color1, Color2, Color3, Color4, Orientation))
BOOST_DESCRIBE_STRUCT(ImageComponentParameters, (), (OverrideSprite, Color, Margin))
BOOST_DESCRIBE_STRUCT(BorderSettings, (), (TopLeft, TopRight, BottomLeft, BottomRight))
BOOST_DESCRIBE_STRUCT(OutlineSettings, (), (Thickness, Color, OutlineAlignmentOffset, OffsetX, OffsetY, SendToBack))
BOOST_DESCRIBE_STRUCT(LipSettings, (), (Height, Color))
BOOST_DESCRIBE_STRUCT(BoxShadowSettings, (), (OffsetX, OffsetY, Blur, Opacity))
BOOST_DESCRIBE_STRUCT(SolidComponentParameters, (), (Fill, Radius, Outline, Lip, OuterShadow, InnerShadow, RectOffset))
BOOST_DESCRIBE_STRUCT(TextComponentParameters, (),
                      (MinSize, MaxSize, Weight, Color, Emphasis, CharacterSpacing, WordSpacing, ParagraphSpacing,
                       LineSpacing, Underline, StrikeThrough, Italic, Caps, FontAsset, Material))

template <>
inline constexpr TextForm FormOf<Color>{
    "Color",
    [](const void* value) { return static_cast<const Color*>(value)->Hex(); },
    [](void* value, std::string_view text) {
      // The target is written only if the text parses, so a failure leaves the old colour in
      // place.
      auto parsed = Color::Parse(text);
      if (parsed) *static_cast<Color*>(value) = *parsed;
      return parsed.has_value();
    },
};

namespace {

Json InTheme(const Json& node, std::size_t theme) {
  // A list with one entry per colour mode is replaced by the entry of this theme: with theme 2,
  // `[a, b, c, d]` becomes `c`. The entry is resolved in turn, since it may be an object with
  // lists inside. An array of another length is returned unchanged.
  if (node.is_array() && node.size() == AllColorModes.size()) return InTheme(node[theme], theme);
  if (!node.is_object()) return node;
  auto resolved = Json::object();
  for (auto& [name, value] : node.items()) resolved[name] = InTheme(value, theme);
  return resolved;
}

// A file may give a record as a single value, such as 20 for a radius of 20 at all corners. This expands it.
Json SpeltOut(Json preset) {
  // A bare text stands for a preset with just a first colour: `"ink"` becomes `{"Color1": "ink"}`.
  if (preset.is_string()) return {{"Color1", preset}};

  auto spell = [&](std::string_view record, std::initializer_list<const char*> parts) {
    auto found = preset.find(record);
    // Only a plain number is shorthand. A record that is already an object stays as it is.
    if (found == preset.end() || !found->is_number()) return;
    auto whole = Json::object();
    for (auto* part : parts) whole[part] = *found;
    *found = whole;
  };
  spell("Radius", {"TopLeft", "TopRight", "BottomLeft", "BottomRight"});
  // An outline of 2 becomes `{"Thickness": 2}`; the fields not named keep whatever the reading
  // gives them by default.
  spell("Outline", {"Thickness"});
  spell("Lip", {"Height"});
  return preset;
}

// Returns the path of the preset's first field that `known` lacks, or an empty text if there is none.
std::string UnknownField(const Json& preset, const Json& known) {
  // Only objects are searched, so a value of another kind never counts as an unknown field here.
  if (!preset.is_object() || !known.is_object()) return {};
  for (auto& [name, value] : preset.items()) {
    if (!known.contains(name)) return name;
    // Builds the path on the way back: an unknown `Foo` within `Outline` gives `Outline.Foo`.
    if (auto inside = UnknownField(value, known[name]); !inside.empty()) return name + "." + inside;
  }
  return {};
}

class PresetFile {
public:
  PresetFile(std::string name, const std::filesystem::path& folder) : file_(std::move(name)) {
    auto text = Files(folder).ReadText(file_);
    // A failed read is turned into a JsonError, so that the branch below can log read and parse
    // failures alike.
    auto parsed = text ? NodraConverter::Parse(*text) : std::unexpected(JsonError{{}, text.error().message()});
    if (parsed && parsed->is_object())
      presets_ = std::move(*parsed);
    else
      Log::Error("{}: {}", file_, parsed ? "no object" : parsed.error().ToString());
  }

  template <class Parameters>
  void Into(DsThemes& themes) {
    // Every preset is added to every theme, even if its values don't differ, so each theme has the
    // full list of ids in the same order.
    for (auto& [id, preset] : presets_.items())
      for (std::size_t theme = 0; theme < themes.size(); theme++)
        std::get<DsConfig<Parameters>>(themes[theme]).push_back({id, Read<Parameters>(id, InTheme(preset, theme))});
  }

private:
  template <class Parameters>
  Parameters Read(const std::string& id, const Json& inTheme) {
    NodraConverter converter;
    // The theme must be resolved before this step. A radius given as `[8, 8, 10, 10]` is a list at
    // first; only after theme 2 has picked 10 is it a number that can be spread over the corners.
    auto preset = SpeltOut(inTheme);
    // Default parameters converted to JSON serve as the list of known fields. An unknown field is
    // only reported, and the preset is still read.
    if (auto unknown = UnknownField(preset, converter.ToNodra(Parameters())); !unknown.empty())
      Report(fmt::format("{}: {} has no {}", file_, id, unknown));

    auto read = converter.ToObject<Parameters>(preset);
    if (!read) Report(fmt::format("{}: {}: {}", file_, id, read.error().ToString()));
    // A preset that can't be converted keeps its id but gets default parameters.
    return read.value_or(Parameters());
  }

  // Logs each fault once, because most faults are the same in every theme.
  void Report(const std::string& fault) {
    if (reported_.insert(fault).second) Log::Error("{}", fault);
  }

  std::string file_;
  // Starts as an empty object and stays so if the file can't be used, so Into then has nothing to
  // add.
  Json presets_ = Json::object();
  std::set<std::string> reported_;
};

// Icons without colours of their own are drawn in ink by default.
void AddTintedIcons(const std::filesystem::path& folder, DsThemes& themes) {
  // One icon name per line. If the file can't be opened, the first getline fails and no icons are
  // added.
  std::ifstream names(folder / "icons/tinted.txt");
  for (std::string name; std::getline(names, name);)
    for (auto& theme : themes) std::get<DsConfig<ImageComponentParameters>>(theme).push_back({name, {.Color = "ink"}});
}

}

DsThemes ReadPresets(const std::filesystem::path& folder) {
  DsThemes themes;
  PresetFile("colors.json", folder).Into<ColorComponentParameters>(themes);
  PresetFile("images.json", folder).Into<ImageComponentParameters>(themes);
  PresetFile("solids.json", folder).Into<SolidComponentParameters>(themes);
  PresetFile("texts.json", folder).Into<TextComponentParameters>(themes);
  // Runs after `images.json` has been read, so the tinted icons follow the image presets in each
  // theme's list.
  AddTintedIcons(folder, themes);
  return themes;
}

}
