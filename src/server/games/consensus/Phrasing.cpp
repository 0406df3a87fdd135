#include "server/games/consensus/Phrasing.h"

#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"
#include "server/games/consensus/Harmony.h"

namespace Server::Consensus {

namespace {

// The game forgives one wrong letter in five. In a long frame that would make any short word the answer.
bool IsTooLoose(int wayLength, int phraseLength) { return 2 * (wayLength / 5) > phraseLength + 1; }

std::string Framed(const std::string& phrase, std::string_view frame) {
  auto place = frame.find('*');
  return fmt::format("{}{}{}", frame.substr(0, place), phrase, frame.substr(place + 1));
}

void AddEachTo(Phrasing::Texts& phrases, const Phrasing::Texts& words) {
  Phrasing::Texts longer;
  for (const auto& phrase : phrases)
    for (const auto& word : words) longer.push_back(phrase.empty() ? word : phrase + " " + word);
  phrases = std::move(longer);
}

}

Phrasing::Phrasing(const std::filesystem::path& languageFolder) : spelling_(SpellingOf(languageFolder)) {
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    const auto& kind = line.Fields.front();
    if (line.Fields.size() < 2) file.Fail(line, "there is no \"|\"");
    if (kind == "forms") {
      formNames_.assign(line.Fields.begin() + 1, line.Fields.end());
    } else if (kind == "every word changes but") {
      everyWordChanges_ = true;
      unchanging_ = Typed(line.Fields[1], ',');
    } else if (kind == "say") {
      frames_.push_back({.Around = Typed(line.Fields[1], ',')});
    } else if (kind.starts_with("say ")) {
      auto only = ContentFile::Split(std::string_view(kind).substr(4), ' ');
      frames_.push_back({.OnlyForms = Texts(only.begin(), only.end()), .Around = Typed(line.Fields[1], ',')});
    } else if (kind.starts_with('-') && line.Fields.size() == formNames_.size() + 1) {
      ReadEndings(line.Fields);
    } else {
      file.Fail(line, "an ending starts with \"-\" and has as many fields as there are forms");
    }
  }
}

Phrasing::Texts Phrasing::Typed(std::string_view list, char separator) const {
  Texts texts;
  for (auto item : ContentFile::Split(list, separator))
    if (!item.empty()) texts.push_back(spelling_.Typed(item).ToString());
  return texts;
}

void Phrasing::ReadEndings(const Texts& fields) {
  Forms becomes;
  for (const auto& field : fields | std::views::drop(1)) becomes.push_back(Typed(field, ' '));
  for (const auto& ending : Typed(fields.front(), ' ')) endings_.push_back({ending.substr(1), becomes});
}

// By the longest ending that the word has. Several lines may tell of the same one.
Phrasing::Forms Phrasing::FormsOfWord(const std::string& word) const {
  std::size_t longest = 0;
  auto fits = [&](const Ending& ending) { return word.size() > ending.Text.size() && word.ends_with(ending.Text); };
  for (const auto& ending : endings_)
    if (fits(ending)) longest = std::max(longest, ending.Text.size());

  Forms forms(formNames_.size());
  bool harmony = spelling_.Culture.Name == "tr";
  for (const auto& ending : endings_) {
    if (ending.Text.size() != longest || !fits(ending)) continue;
    for (std::size_t form = 0; form < forms.size(); ++form)
      for (const auto& change : ending.Becomes[form]) {
        auto stem = word.substr(0, word.size() - (change[0] == '-' ? longest : 0));
        auto suffix = change.substr(1);
        forms[form].push_back(harmony ? WithSuffix(stem, suffix) : stem + suffix);
      }
  }
  for (auto& form : forms)
    if (form.empty()) form.push_back(word);
  return forms;
}

Phrasing::Forms Phrasing::FormsOfPhrase(const std::string& phrase) const {
  Forms forms(formNames_.size(), {""});
  auto words = ContentFile::Split(phrase, ' ');
  for (std::size_t place = 0; place < words.size(); ++place) {
    std::string word(words[place]);
    bool changes = place + 1 == words.size() || (everyWordChanges_ && std::ranges::count(unchanging_, word) == 0);
    auto formsOfWord = changes ? FormsOfWord(word) : Forms(forms.size(), {word});
    for (std::size_t form = 0; form < forms.size(); ++form) AddEachTo(forms[form], formsOfWord[form]);
  }
  return forms;
}

Phrasing::Texts Phrasing::WaysToSay(const std::string& wording, const Texts& frames) const {
  Texts ways;
  auto addFramed = [&](const std::string& phrase, const Texts& around) {
    for (const auto& frame : around) {
      auto way = Framed(phrase, frame);
      int length = Utf16Length(way);
      if (length <= LongestGuess && !IsTooLoose(length, Utf16Length(phrase))) ways.push_back(way);
    }
  };
  auto add = [&](const std::string& phrase, std::string_view form) {
    if (Utf16Length(phrase) <= LongestGuess) ways.push_back(phrase);
    for (const auto& [onlyForms, around] : frames_)
      if (onlyForms.empty() || std::ranges::count(onlyForms, form) > 0) addFramed(phrase, around);
    addFramed(phrase, frames);
  };

  add(wording, "");
  auto forms = FormsOfPhrase(wording);
  for (std::size_t form = 0; form < forms.size(); ++form)
    for (const auto& phrase : forms[form]) add(phrase, formNames_[form]);
  return ways;
}

}
