#include "server/games/consensus/Questions.h"

#include <charconv>
#include <set>

#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::Consensus {

namespace {

constexpr int FewestAnswers = 4, MostAnswers = 8;
constexpr int LongestGuess = 30;

using Answer = Wire::ConsensusResposta;
using Forms = std::set<std::string>;

// Reads "42 sofa, couch". `taken` gathers the forms of all the question's answers.
Answer ReadAnswer(const ContentFile& file, const ContentFile::Line& line, std::string_view field,
                  const Spelling& spelling, Forms& taken) {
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

// What may be an English word in its other number. Some of these are no words, which does no harm.
std::vector<std::string> OtherNumbersOf(std::string_view form) {
  constexpr std::pair<std::string_view, std::string_view> Endings[] = {
      {"", "s"}, {"y", "ies"}, {"x", "xes"}, {"h", "hes"}, {"ss", "sses"}, {"us", "uses"}, {"f", "ves"},
  };
  std::vector<std::string> others;
  auto replace = [&](std::string_view ending, std::string_view by) {
    if (form.ends_with(ending)) others.push_back(fmt::format("{}{}", form.substr(0, form.size() - ending.size()), by));
  };
  for (auto [singular, plural] : Endings) {
    replace(singular, plural);
    replace(plural, singular);
  }
  return others;
}

// The game forgives a wrong letter only in longer words, so it would refuse "eggs" for "egg" and "cherries" for
// "cherry".
void AddSingularsAndPlurals(Answer& answer, Forms& taken) {
  auto forms = *answer.RespostasAlternativas;
  forms.push_back(answer.Resposta.RespostaNormalizada);
  for (const auto& form : forms)
    for (const auto& other : OtherNumbersOf(form))
      if (taken.insert(other).second) answer.RespostasAlternativas->push_back(other);
}

Wire::ConsensusModel ReadQuestion(const ContentFile& file, const ContentFile::Line& line, const Spelling& spelling) {
  Wire::ConsensusModel question{.Pergunta = line.Fields.front()};
  auto& answers = question.Respostas;
  Forms taken;
  double shares = 0;
  for (const auto& field : line.Fields | std::views::drop(1)) {
    answers.push_back(ReadAnswer(file, line, field, spelling, taken));
    shares += answers.back().Porcentagem;
  }
  if (answers.size() < FewestAnswers || answers.size() > MostAnswers)
    file.Fail(line, fmt::format("a question has {} to {} answers", FewestAnswers, MostAnswers));
  if (shares > 100) file.Fail(line, "the shares add up to more than 100");

  if (spelling.Culture.Name == "en")
    for (auto& answer : answers) AddSingularsAndPlurals(answer, taken);
  return question;
}

}

Questions::Questions(const std::filesystem::path& languageFolder) {
  auto spelling = SpellingOf(languageFolder);
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) All.push_back(ReadQuestion(file, line, spelling));
}

}
