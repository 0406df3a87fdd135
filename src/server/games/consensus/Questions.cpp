/*
 * Reads the questions of a language with their answers, and prepares a question for the game by
 * adding the other ways to say each answer. Reading checks each line and stores only the wordings
 * in the file. `Ask` then works on a copy: it collects the ways for all answers in one map,
 * because a way can be judged only when every answer has had its turn.
 */
#include "server/games/consensus/Questions.h"

#include <charconv>
#include <map>
#include <set>

#include "pelto/util/Similarity.h"
#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::Consensus {

namespace {

constexpr int FewestAnswers = 4, MostAnswers = 8;

using Answer = Wire::ConsensusResposta;
using Forms = std::set<std::string>;

// Reads an answer such as "42 sofa, couch". `taken` collects the wordings of all answers to the question.
Answer ReadAnswer(const ContentFile& file, const ContentFile::Line& line, std::string_view field,
                  const Spelling& spelling, Forms& taken) {
  // `from_chars` leaves the 0 in place if there is no number or one too large, so the test below
  // catches these along with zero and negative shares.
  int share = 0;
  const char* end = field.data() + field.size();
  const char* rest = std::from_chars(field.data(), end, share).ptr;
  if (share <= 0) file.Fail(line, fmt::format("\"{}\" has no share", field));

  auto written = ContentFile::Split({rest, end}, ',');
  std::vector<std::string> forms;
  for (auto form : written) {
    auto typed = TypedPhrase(form, spelling);
    if (!typed || Letters(*typed).Count() > LongestGuess) file.Fail(line, fmt::format("\"{}\" can't be typed", form));
    if (!taken.insert(*typed).second) file.Fail(line, fmt::format("\"{}\" is there twice", form));
    forms.push_back(*typed);
  }
  return {
      .Resposta = {.Resposta = std::string(written.front()), .RespostaNormalizada = forms.front()},
      .RespostasAlternativas = std::vector(forms.begin() + 1, forms.end()),
      .Porcentagem = double(share),
  };
}

// The main answer comes first. The alternatives must be set, even if empty, or `value` throws.
std::vector<std::string> WordingsOf(const Answer& answer) {
  auto wordings = answer.RespostasAlternativas.value();
  wordings.insert(wordings.begin(), answer.Resposta.RespostaNormalizada);
  return wordings;
}

// True if the texts are so similar that the game accepts one for the other.
bool HardlyDiffers(std::string_view text, std::string_view from) {
  // The lengths are compared first to spare the full comparison: beside 30 letters, 26 are too
  // few, since 0.88 * 30 is 26.4.
  constexpr double Similar = 0.88;
  double length = Utf16Length(text), otherLength = Utf16Length(from);
  if (std::min(length, otherLength) < Similar * std::max(length, otherLength)) return false;
  return Similarity(text, from) >= Similar;
}

Questions::Question ReadQuestion(const ContentFile& file, const ContentFile::Line& line, const Spelling& spelling) {
  Questions::Question question{.Written = {.Pergunta = line.Fields.front()}};
  auto& answers = question.Written.Respostas;
  Forms taken;
  double shares = 0;
  for (const auto& field : line.Fields | std::views::drop(1)) {
    if (field.contains('*')) {
      // A later field with frames replaces this one, so all frames of a question belong in one
      // field.
      question.Frames = Frame::ListIn(file, line, field, spelling);
      continue;
    }
    answers.push_back(ReadAnswer(file, line, field, spelling, taken));
    shares += answers.back().Porcentagem;
  }
  if (answers.size() < FewestAnswers || answers.size() > MostAnswers)
    file.Fail(line, fmt::format("a question has {} to {} answers", FewestAnswers, MostAnswers));
  // Less than 100 is allowed.
  if (shares > 100) file.Fail(line, "the shares add up to more than 100");
  return question;
}

}

Questions::Questions(const std::filesystem::path& languageFolder) {
  auto spelling = SpellingOf(languageFolder);
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) All.push_back(ReadQuestion(file, line, spelling));
}

// A way that fits two answers is added to neither. Ways that the game accepts anyway are left out.
Wire::ConsensusModel Ask(const Questions::Question& written, const Phrasing& phrasing) {
  constexpr int Nobody = -1;
  struct Way {
    int Owner = 0;
    bool IsNeeded = false;
  };
  auto question = written.Written;
  std::map<std::string, Way> ways;
  for (int index = 0; const auto& answer : question.Respostas) {
    for (const auto& wording : WordingsOf(answer)) {
      bool isAnswer = wording == answer.Resposta.RespostaNormalizada;
      for (const auto& text : phrasing.WaysToSay(wording, written.Frames, isAnswer)) {
        // The first answer to produce a text owns it. Once a second one does, the owner is
        // `Nobody` for good, as no index equals -1.
        auto& way = ways.try_emplace(text, index).first->second;
        if (way.Owner != index) way.Owner = Nobody;
        // One wording that differs enough from the text is sufficient to need it, even if another
        // wording is close.
        way.IsNeeded = way.IsNeeded || !HardlyDiffers(text, wording);
      }
    }
    ++index;
  }
  // Only now, after all ways are known, can the wordings of the file be taken out. Otherwise an
  // answer could gain a text that is already its own or another answer's wording.
  for (const auto& answer : question.Respostas)
    for (const auto& wording : WordingsOf(answer)) ways.erase(wording);
  for (const auto& [text, way] : ways)
    if (way.IsNeeded && way.Owner != Nobody) question.Respostas[way.Owner].RespostasAlternativas->push_back(text);
  return question;
}

}
