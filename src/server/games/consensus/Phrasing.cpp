/*
 * Turns one wording of an answer into the many texts that a player may type for it, by rules read
 * from a language's file. The rules are read line by line, and a line can use only what earlier
 * lines have stored: the form names must come before the endings and before frames that name a
 * form, the adjectives before frames with a number. For each wording the small words are swapped
 * first, then each variant is put into its forms, and last the frames go around each form. A form
 * is known everywhere by its position in `formNames_`, which endings, frames and the lists of
 * forms share.
 */
#include "server/games/consensus/Phrasing.h"

#include "platform/text/Culture.h"
#include "platform/text/Utf.h"
#include "server/content/Language.h"
#include "server/games/consensus/Harmony.h"

namespace Server::Consensus {

namespace {

// A phrase is short if it has fewer blanks than this, so with one or two words.
constexpr int MostWordsInFrame = 2;

// The game accepts a text with one wrong letter in five. In a long frame any short word would then pass for the answer.
int Forgiven(std::string_view way) { return Utf16Length(way) / 5; }

// Adds each word to each phrase. An empty word leaves the phrase as it is.
void AddEachTo(std::vector<std::string>& phrases, const std::vector<std::string>& words) {
  // "a", "b" with the words "x", "" become "a x", "a", "b x", "b". An empty list of words would
  // leave no phrase at all, so the callers pass at least one entry, even if it is "".
  std::vector<std::string> longer;
  for (const auto& phrase : phrases)
    for (const auto& word : words) longer.push_back(phrase + (phrase.empty() || word.empty() ? "" : " ") + word);
  phrases = std::move(longer);
}

}

std::vector<Frame> Frame::ListIn(const ContentFile& file, const ContentFile::Line& line, std::string_view list,
                                 const Spelling& spelling) {
  std::vector<Frame> frames;
  for (auto item : ContentFile::Split(list, ',')) {
    auto sides = ContentFile::Split(item, '*');
    if (sides.size() != 2) file.Fail(line, fmt::format("\"{}\" has no \"*\" for the answer", item));
    auto place = item.find('*');
    // `Around` puts nothing between the sides and the phrase, so a blank beside the "*" has to
    // come from these texts. A side without a typed form becomes empty and doesn't fail the line.
    auto typed = [&](std::string_view side) { return side.empty() ? "" : TypedPhrase(side, spelling).value_or(""); };
    frames.push_back({.Before = typed(item.substr(0, place)), .After = typed(item.substr(place + 1))});
  }
  return frames;
}

Phrasing::Phrasing(const std::filesystem::path& languageFolder) : spelling_(SpellingOf(languageFolder)) {
  // Without rules, `WaysToSay` still returns the wording itself and puts the question's own frames
  // around it.
  if (!std::filesystem::exists(languageFolder / File)) return;
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) Read(file, line);
}

void Phrasing::Read(const ContentFile& file, const ContentFile::Line& line) {
  std::string_view kind = line.Fields.front();
  if (line.Fields.size() < 2) file.Fail(line, "there is no \"|\"");
  if (kind.starts_with('-')) return ReadEndings(file, line);

  const auto& list = line.Fields[1];
  if (kind == "forms") {
    // A second line of this kind replaces the first, as with "alike" and the unchanging words,
    // while adjectives, frames and endings add up. Endings and frames that were read before would
    // keep the old positions, so the names must be settled first.
    formNames_.assign(line.Fields.begin() + 1, line.Fields.end());
  } else if (kind == "every word changes but") {
    everyWordChanges_ = true;
    unchanging_ = Typed(list, ',');
  } else if (kind == "alike") {
    alike_ = Typed(list, ',');
  } else if (kind == "adjectives") {
    for (auto adjective : ContentFile::Split(list, ',')) adjectives_.push_back(Typed(adjective, ' '));
  } else if (kind.starts_with("say")) {
    ReadFrames(file, line);
  } else {
    file.Fail(line, fmt::format("\"{}\" is no kind of rule", kind));
  }
}

// The line begins with "say", "say answer", "say many", "say answer many" or "say long".
void Phrasing::ReadFrames(const ContentFile& file, const ContentFile::Line& line) {
  Frames frames{.List = Frame::ListIn(file, line, WithAdjectives(file, line), spelling_)};
  for (auto word : ContentFile::Split(line.Fields.front(), ' ') | std::views::drop(1)) {
    if (word == "answer" || word == "long") {
      (word == "long" ? frames.OnlyLong : frames.OnlyAnswer) = true;
      continue;
    }
    auto form = std::ranges::find(formNames_, word);
    if (form == formNames_.end()) file.Fail(line, fmt::format("there is no form \"{}\"", word));
    // With the forms "one" and "many", the line "say answer many" sets `OnlyAnswer` and stores
    // position 1 here.
    frames.OnlyForms.insert(form - formNames_.begin());
  }
  frames_.push_back(std::move(frames));
}

// Turns "a 1 *" into "a red *, a big *" and so on. The number chooses the form of the adjectives.
std::string Phrasing::WithAdjectives(const ContentFile& file, const ContentFile::Line& line) const {
  std::vector<std::string> items;
  for (std::string_view item : ContentFile::Split(line.Fields[1], ',')) {
    auto place = item.find_first_of("123456789");
    if (place == item.npos) {
      items.emplace_back(item);
      continue;
    }
    // "2" takes the second form, at index 1. Only the first digit of an item is replaced, and
    // without adjectives such an item adds nothing.
    std::size_t form = item[place] - '1';
    for (const auto& adjective : adjectives_) {
      if (form >= adjective.size()) file.Fail(line, fmt::format("an adjective has no form {}", item[place]));
      items.push_back(fmt::format("{}{}{}", item.substr(0, place), adjective[form], item.substr(place + 1)));
    }
  }
  return fmt::format("{}", fmt::join(items, ","));
}

bool Phrasing::Frames::Fit(std::size_t form, bool isAnswer) const {
  return (isAnswer || !OnlyAnswer) && (OnlyForms.empty() || OnlyForms.contains(form));
}

void Phrasing::ReadEndings(const ContentFile& file, const ContentFile::Line& line) {
  // The extra field is the first, which holds the endings themselves.
  if (line.Fields.size() != formNames_.size() + 1) file.Fail(line, "there is not one field for each form");
  Forms becomes;
  for (const auto& field : line.Fields | std::views::drop(1)) {
    becomes.push_back(Typed(field, ' '));
    for (const auto& change : becomes.back())
      if (change[0] != '+' && change[0] != '-') file.Fail(line, fmt::format("\"{}\" needs \"+\" or \"-\"", change));
  }
  // All endings of the line share the same changes. A bare "-" leaves an empty text, which every
  // word ends with, so it serves the words that no longer ending fits.
  for (const auto& ending : Typed(line.Fields.front(), ' ')) endings_.push_back({ending.substr(1), becomes});
}

Phrasing::Texts Phrasing::Typed(std::string_view list, char separator) const {
  Texts texts;
  // Empty items are dropped, so a form's field may be blank. `FormsOfWord` then keeps the word
  // unchanged, unless another line for that ending has a change.
  for (auto item : ContentFile::Split(list, separator))
    if (!item.empty()) texts.push_back(spelling_.Typed(item).ToString());
  return texts;
}

std::vector<std::string> Phrasing::WaysToSay(const std::string& wording, const std::vector<Frame>& ofQuestion,
                                             bool isAnswer) const {
  Texts ways;
  // Leaves out a frame if the game would forgive too many letters for the phrase inside it. "go
  // and take the cat" has 19 letters and blanks, so 3 may be wrong, which is all of "cat": "dog"
  // would pass as well. With `mostForgiven` at 2 this way is dropped, but "take the cat", with 12,
  // stays.
  auto add = [&](const std::string& phrase, const std::vector<Frame>& frames, int mostForgiven) {
    for (const auto& frame : frames)
      if (auto way = frame.Around(phrase); Forgiven(way) <= mostForgiven) ways.push_back(way);
  };
  // Judged by the wording as written, since the variants include one without its small word, which
  // would seem to begin bare.
  bool beginsBare = !IsAlike(wording.substr(0, wording.find(' ')));
  for (const auto& variant : WithWordsAlike(wording)) {
    auto forms = FormsOfPhrase(variant);
    // The variant as it stands gets the position after the last named form, so frames for certain
    // forms don't fit it there.
    forms.push_back({variant});
    bool isJoined = IsJoined(variant);
    for (std::size_t form = 0; form < forms.size(); ++form)
      for (const auto& phrase : forms[form]) {
        ways.push_back(phrase);
        bool isShort = std::ranges::count(phrase, ' ') < MostWordsInFrame;
        // The question's own frames may risk all letters but one, the general frames only half,
        // rounded up: for 3 letters both limits are 2, for 8 they are 7 and 4.
        int letters = Utf16Length(phrase), half = (letters + 1) / 2;
        if (isShort) add(phrase, ofQuestion, letters - 1);
        for (const auto& frames : frames_) {
          // Three words with a small one in the middle count as one thing and take the ordinary
          // frames too. Since `Fit` is told of an answer only if it is short, frames for the
          // answer alone still skip them.
          bool takes = frames.OnlyLong ? !isShort && beginsBare : isShort || isJoined;
          if (takes && frames.Fit(form, isAnswer && isShort)) add(phrase, frames.List, half);
        }
      }
  }
  // A wording of small words alone has an empty variant, which goes here. A text may still be in
  // the list twice; `Ask` merges such copies in its map.
  std::erase_if(ways, [](const auto& way) { return way.empty() || Utf16Length(way) > LongestGuess; });
  return ways;
}

// Returns "brush your teeth", "brush my teeth" and "brush teeth" for any of them.
Phrasing::Texts Phrasing::WithWordsAlike(const std::string& wording) const {
  // Starts with one empty phrase, as `AddEachTo` can only extend what is there. With "my" and
  // "your" alike, each small word triples the list, so two of them give nine phrases.
  Texts phrases{""};
  for (auto word : ContentFile::Split(wording, ' ')) {
    Texts instead{std::string(word)};
    if (IsAlike(word)) {
      instead = alike_;
      instead.push_back("");
    }
    AddEachTo(phrases, instead);
  }
  return phrases;
}

bool Phrasing::IsAlike(std::string_view word) const { return std::ranges::count(alike_, word) > 0; }

bool Phrasing::Changes(std::string_view word) const {
  return everyWordChanges_ && std::ranges::count(unchanging_, word) == 0;
}

bool Phrasing::IsJoined(const std::string& phrase) const {
  auto words = ContentFile::Split(phrase, ' ');
  // Unless the file says that every word changes, `Changes` is false throughout and no phrase is
  // joined.
  return words.size() == 3 && Changes(words[0]) && !Changes(words[1]) && Changes(words[2]);
}

Phrasing::Forms Phrasing::FormsOfPhrase(const std::string& phrase) const {
  Forms forms(formNames_.size(), {""});
  auto words = ContentFile::Split(phrase, ' ');
  for (std::size_t place = 0; place < words.size(); ++place) {
    std::string word(words[place]);
    // The last word changes even if it is listed as unchanging. All words take the same form at
    // once, so forms are never mixed within a phrase.
    bool changes = place + 1 == words.size() || Changes(word);
    auto formsOfWord = changes ? FormsOfWord(word) : Forms(forms.size(), {word});
    for (std::size_t form = 0; form < forms.size(); ++form) AddEachTo(forms[form], formsOfWord[form]);
  }
  return forms;
}

// Finds the forms by the longest ending that the word has. Several lines may describe the same ending.
Phrasing::Forms Phrasing::FormsOfWord(const std::string& word) const {
  // If both "-y" and "-ey" are known, "monkey" follows only the lines for "-ey". Lengths are in
  // bytes, as is the cut below.
  std::size_t longest = 0;
  for (const auto& ending : endings_)
    if (word.ends_with(ending.Text)) longest = std::max(longest, ending.Text.size());

  Forms forms(formNames_.size());
  bool hasHarmony = spelling_.Culture.Name == "tr";
  for (const auto& ending : endings_) {
    if (ending.Text.size() != longest || !word.ends_with(ending.Text)) continue;
    for (std::size_t form = 0; form < forms.size(); ++form)
      for (const auto& change : ending.Becomes[form]) {
        // For the ending "y", "-ies" makes "berry" into "berr" + "ies", while "+s" keeps the whole
        // word.
        auto stem = word.substr(0, word.size() - (change[0] == '-' ? longest : 0));
        auto suffix = change.substr(1);
        forms[form].push_back(hasHarmony ? WithSuffix(stem, suffix) : stem + suffix);
      }
  }
  // Keeps each list filled, because an empty one would wipe out the whole phrase in `AddEachTo`.
  for (auto& form : forms)
    if (form.empty()) form.push_back(word);
  return forms;
}

}
