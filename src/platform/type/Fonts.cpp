/*
 * Finds installed fonts and hands out faces by family, weight and slope. On first use the shelf
 * walks the font folders and judges the files by name; a file is opened when it is first chosen.
 * Later requests are answered from caches, including those that found nothing. If a face lacks a
 * letter, For looks through substitute families for one that has it.
 */
#include "platform/type/Fonts.h"

#include <cstdlib>

#include "platform/log/Log.h"

namespace Platform {

namespace {

using Path = std::filesystem::path;

struct FontFile {
  std::string Family;
  int Weight = 400;
  bool Italic = false;
  Path File;
};

// Drops spaces as well, so that the family "DejaVu Sans" meets the file name "dejavusans". The
// cast is needed because tolower is undefined for negative chars.
std::string Lower(std::string_view text) {
  std::string lower;
  for (char c : text)
    if (c != ' ') lower += char(std::tolower(static_cast<unsigned char>(c)));
  return lower;
}

// The file's name tells the family, weight and slope: "Manrope-SemiBold.ttf", "DejaVuSans-BoldOblique.ttf".
FontFile Describe(const Path& file) {
  static constexpr std::pair<std::string_view, int> weights[] = {
      {"extralight", 200}, {"ultralight", 200}, {"semibold", 600}, {"demibold", 600},
      {"extrabold", 800},  {"ultrabold", 800},  {"thin", 100},     {"light", 300},
      {"medium", 500},     {"bold", 700},       {"black", 900},    {"heavy", 900},
  };
  std::string name = Lower(file.stem().string());
  // The last dash counts, so a family name may contain others. Without a dash the whole name is
  // the family, upright and of weight 400.
  auto dash = name.rfind('-');
  FontFile font{.Family = name.substr(0, dash), .File = file};
  if (dash == std::string::npos) return font;

  std::string_view manner = std::string_view(name).substr(dash + 1);
  // "bolditalic" is italic by its end and 700 by its start; "regular" and "italic" match no weight
  // and stay at 400.
  font.Italic = manner.ends_with("italic") || manner.ends_with("oblique");
  for (auto [word, weight] : weights)
    if (manner.starts_with(word)) {
      font.Weight = weight;
      break;
    }
  return font;
}

std::vector<Path> FontFolders() {
  auto variable = [](const char* name) { return std::string(std::getenv(name) ? std::getenv(name) : ""); };
  std::vector<Path> folders;
  if (Path home = variable("HOME"); !home.empty()) folders = {home / ".local/share/fonts", home / ".fonts"};
  if (Path data = variable("XDG_DATA_HOME"); !data.empty()) folders.push_back(data / "fonts");

  // The usual folders are added even if the variable is set. Empty parts, as from an unset
  // variable, are not absolute paths and drop out below.
  std::string shared = variable("XDG_DATA_DIRS") + ":/usr/local/share:/usr/share";
  for (auto part : std::views::split(shared, ':'))
    if (Path folder{std::string(part.begin(), part.end())}; folder.is_absolute()) folders.push_back(folder / "fonts");
  return folders;
}

std::vector<FontFile> FindFiles() {
  std::vector<FontFile> found;
  for (const Path& folder : FontFolders()) {
    using Walk = std::filesystem::recursive_directory_iterator;
    // With an error code a missing folder just ends its loop; without one the iterator would
    // throw.
    std::error_code error;
    for (Walk at(folder, std::filesystem::directory_options::skip_permission_denied, error); !error && at != Walk();
         at.increment(error)) {
      auto kind = at->path().extension();
      if (kind == ".ttf" || kind == ".otf" || kind == ".ttc") found.push_back(Describe(at->path()));
    }
  }
  return found;
}

// Owns the opened faces. They are never removed, so the plain pointers handed out stay valid as
// long as the shelf. Its caches have no lock, so calls must not overlap.
class Shelf {
public:
  const Face* Choose(std::string_view family, int weight, bool italic) {
    // Compares the name as it was asked for, which spares building a lowercase string on each
    // call. Two spellings of a family get two entries but share one face.
    for (auto& choice : choices_)
      if (choice.Family == family && choice.Weight == weight && choice.Italic == italic) return choice.Font;
    auto* font = Find(family, weight, italic);
    choices_.push_back({std::string(family), weight, italic, font});
    return font;
  }

  const Face* Substitute(char32_t letter, const Face* font) {
    // The font itself is entered first. If no family has the letter, that entry stays, and the
    // search isn't repeated.
    auto [known, isNew] = substitutes_.try_emplace({letter, font}, font);
    if (!isNew) return known->second;

    int weight = WeightOf(font);
    // Asks for upright substitutes even if the font is italic, but near its weight.
    for (const std::string& family : SubstituteFamilies())
      if (auto* other = Open(Nearest(family, weight, false), false); other && other->GlyphOf(letter))
        return known->second = other;
    return font;
  }

private:
  struct Choice {
    std::string Family;
    int Weight;
    bool Italic;
    const Face* Font;
  };

  const Face* Find(std::string_view family, int weight, bool italic) {
    // Falls back in steps: the family itself, then the usual ones, then the first file that opens.
    if (auto* font = Open(Nearest(Lower(family), weight, italic), italic)) return font;

    const Face* other = nullptr;
    for (const char* usual : {"manrope", "dejavusans", "notosans"})
      if (!other) other = Open(Nearest(usual, weight, italic), italic);
    for (auto& file : files_)
      if (!other) other = Open(&file, italic);

    // insert reports a new name once, so a missing family is logged a single time, whatever the
    // weights asked for.
    if (missing_.insert(Lower(family)).second)
      Log::Warning("The font {} is not installed; {}.", family, other ? "another takes its place" : "nor is any other");
    return other;
  }

  const FontFile* Nearest(std::string_view family, int weight, bool italic) const {
    const FontFile* best = nullptr;
    // A wrong slope counts as 50 steps of weight. For 400 italic, an upright 400 scores 50 and
    // beats an italic 700 with 300; Open then slants it. On a tie the file found first wins, so
    // fonts in the home folder go before shared ones.
    auto distance = [&](const FontFile& file) { return std::abs(file.Weight - weight) + (file.Italic != italic) * 50; };
    for (auto& file : files_)
      if (file.Family == family && (!best || distance(file) < distance(*best))) best = &file;
    return best;
  }

  // If a family has no italics, its upright letters are slanted.
  const Face* Open(const FontFile* file, bool italic) {
    if (!file) return nullptr;
    // The flag in the key says whether the face is slanted, so an upright file can be open in both
    // forms. A file that fails to load keeps its null entry and isn't tried again.
    auto [open, isNew] = opened_.try_emplace({file, italic && !file->Italic});
    if (isNew) open->second = Face::Load(file->File, open->first.second ? 0.2f : 0);
    return open->second.get();
  }

  // Searches the opened faces backwards from face to file, so that a bold font gets a bold
  // substitute. A face from elsewhere counts as 400.
  int WeightOf(const Face* font) const {
    for (auto& [key, face] : opened_)
      if (face.get() == font) return key.first->Weight;
    return 400;
  }

  // DejaVu knows most scripts. For each of the others there is a Noto family.
  std::vector<std::string> SubstituteFamilies() const {
    std::vector<std::string> families{"dejavusans"};
    // Color fonts are left out, and each family is listed once although it may have many files.
    for (auto& file : files_)
      if (file.Family.starts_with("noto") && !file.Family.contains("color") &&
          !std::ranges::count(families, file.Family))
        families.push_back(file.Family);
    return families;
  }

  // Must not change after construction, because the keys of opened_ point into it.
  const std::vector<FontFile> files_ = FindFiles();
  std::vector<Choice> choices_;
  std::map<std::pair<const FontFile*, bool>, std::shared_ptr<Face>> opened_;
  std::map<std::pair<char32_t, const Face*>, const Face*> substitutes_;
  std::set<std::string> missing_;
};

// The folders are searched during the first call, which therefore takes longer than later ones.
Shelf& TheShelf() {
  static Shelf shelf;
  return shelf;
}

}

const Face* Fonts::Get(std::string_view family, int weight, bool italic) {
  return TheShelf().Choose(family, weight, italic);
}

const Face* Fonts::For(char32_t letter, const Face* font) {
  // A null font comes back as null, so the result of a failed Get can be passed in.
  return !font || font->GlyphOf(letter) ? font : TheShelf().Substitute(letter, font);
}

}
