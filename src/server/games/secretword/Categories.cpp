/*
 * Turns a language's theme file into categories with members, other spellings and secrets. A
 * reader takes the lines in order: a theme line opens a category, and the secret, guess and also
 * lines below extend it. The size of a theme is checked when the next one begins or the file ends.
 * Plurals come last, so their endings may stand on any line, and a theme that copies another
 * doesn't take over generated forms.
 */
#include "server/games/secretword/Categories.h"

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::SecretWord {

namespace {

constexpr int FewestMembers = 150;
constexpr int FewestSecrets = 20;

bool Knows(const Category& category, const std::string& typed) {
  return category.Members.contains(typed) || category.Spellings.contains(typed);
}

// A name that `category` already has keeps its meaning.
void Include(Category& category, const Category& other) {
  // Members go first, so that afterwards every key of `other` is known here, as a member or as a
  // spelling. The secrets aren't copied.
  for (const auto& [key, shown] : other.Members)
    if (!Knows(category, key)) category.Members[key] = shown;
  // A spelling must lead straight to a member. If `other` has "kitty" for "cat", but here "cat" is
  // itself a spelling of "feline", then "kitty" is stored for "feline".
  for (const auto& [spelling, key] : other.Spellings)
    if (!Knows(category, spelling))
      category.Spellings[spelling] = category.Members.contains(key) ? key : category.Spellings.at(key);
}

class Reader {
public:
  explicit Reader(const std::filesystem::path& languageFolder)
      : file_(languageFolder / Categories::File), spelling_(SpellingOf(languageFolder)) {}

  std::vector<Category> Read() {
    const ContentFile::Line* heading = nullptr;
    for (const auto& line : file_.Lines) {
      if (line.Fields.size() != 2) file_.Fail(line, "a line is a kind, a bar and a text");
      if (line.Fields[0] == "plural endings") {
        for (auto ending : ContentFile::Split(line.Fields[1], ',')) AddPluralEnding(ContentFile::Split(ending, '/'));
      } else if (line.Fields[0] == "theme") {
        // CheckSize looks at the last category, so it has to run before the new one is added.
        if (heading) CheckSize(*heading);
        heading = &line;
        categories_.push_back({.Title = line.Fields[1]});
      } else {
        if (!heading) file_.Fail(line, "no theme has begun");
        Extend(categories_.back(), line);
      }
    }
    if (heading) CheckSize(*heading);
    for (auto& category : categories_) AddPlurals(category);
    // The categories are a member, so without the move they would be copied. Read can be called
    // only once.
    return std::move(categories_);
  }

private:
  void Extend(Category& category, const ContentFile::Line& line) const {
    const auto& kind = line.Fields[0];
    if (kind == "also") return Include(category, Earlier(line));
    if (kind != "secret" && kind != "guess") file_.Fail(line, "a line begins with theme, secret, guess or also");

    for (auto member : ContentFile::Split(line.Fields[1], ',')) {
      // The first name gives the key and the text that is shown; the names after a slash are
      // alternatives.
      auto names = ContentFile::Split(member, '/');
      auto key = NewKey(category, names.front(), line);
      category.Members[key] = Capitalized(names.front());
      if (kind == "secret") category.Secrets.push_back(key);
      for (auto name : names | std::views::drop(1)) AddName(category, name, key, line);
    }
  }

  // The game says where in the alphabet the secret is. So a name that begins with another letter is a member itself.
  void AddName(Category& category, std::string_view name, const std::string& member,
               const ContentFile::Line& line) const {
    auto key = NewKey(category, name, line);
    // For the member "kitten", "kitty" becomes a spelling, but "cat" becomes a member of its own,
    // and it isn't a secret even on a secret line.
    if (Letters(key)[0] == Letters(member)[0])
      category.Spellings.emplace(key, member);
    else
      category.Members[key] = Capitalized(name);
  }

  const Category& Earlier(const ContentFile::Line& line) const {
    auto found = std::ranges::find(categories_, line.Fields[1], &Category::Title);
    // The last category is the one that is being read. It is refused like a missing title, so a
    // theme can't include itself.
    if (found >= categories_.end() - 1) file_.Fail(line, "no earlier theme has this title");
    return *found;
  }

  std::string NewKey(const Category& category, std::string_view name, const ContentFile::Line& line) const {
    auto key = TypedPhrase(name, spelling_);
    if (!key) file_.Fail(line, fmt::format("\"{}\" can't be typed", name));
    // A name must be new to both maps, so that no key is a member and a spelling at once.
    if (Knows(category, *key)) file_.Fail(line, fmt::format("\"{}\" is there twice", name));
    return *key;
  }

  std::string Capitalized(Letters name) const {
    // Only the first letter changes, so "guinea pig" is shown as "Guinea pig". The name must not
    // be empty.
    name[0] = spelling_.Culture.Upper(name[0]);
    return name.ToString();
  }

  void AddPluralEnding(const std::vector<std::string_view>& forms) {
    // "y/ies" replaces an ending, while a lone "s" takes nothing away and is only appended.
    auto singular = forms.size() > 1 ? forms.front() : "";
    pluralEndings_.emplace_back(spelling_.Typed(singular).ToString(), spelling_.Typed(forms.back()).ToString());
  }

  // Each name has a plural too, unless a member is called so.
  void AddPlurals(Category& category) const {
    // The loop below adds to Spellings, so it runs over a copy. Otherwise it could meet its own
    // new forms and make plurals of plurals.
    auto names = category.Spellings;
    for (const auto& key : category.Members | std::views::keys) names[key] = key;
    for (const auto& [name, key] : names)
      for (const auto& [singular, plural] : pluralEndings_) {
        // Each ending that matches is used: with "y/ies" and "s", "cherry" gives both "cherries"
        // and "cherrys". A form that is already a spelling keeps its old meaning, because emplace
        // doesn't overwrite.
        if (!name.ends_with(singular)) continue;
        auto form = name.substr(0, name.size() - singular.size()) + plural;
        if (!category.Members.contains(form)) category.Spellings.emplace(form, key);
      }
  }

  void CheckSize(const ContentFile::Line& heading) const {
    const auto& category = categories_.back();
    // At this point the members include those copied from other themes, but no plurals. The
    // secrets are the theme's own.
    if (std::ssize(category.Members) < FewestMembers || std::ssize(category.Secrets) < FewestSecrets)
      file_.Fail(heading, fmt::format("a theme needs {} members, {} of them secrets", FewestMembers, FewestSecrets));
  }

  ContentFile file_;
  Spelling spelling_;
  std::vector<std::pair<std::string, std::string>> pluralEndings_;  // those that go, and those that take their place
  std::vector<Category> categories_;
};

}

Categories::Categories(const std::filesystem::path& languageFolder) : All(Reader(languageFolder).Read()) {}

}
