#include "server/games/consensus/Questions.h"

#include <charconv>
#include <set>

#include "platform/text/Letters.h"
#include "server/content/ContentFile.h"

namespace Server::Consensus {

namespace {

constexpr int FewestAnswers = 4, MostAnswers = 8;
constexpr int LongestGuess = 30;

using Answer = Wire::ConsensusResposta;
using Forms = std::set<std::string>;

bool CanBeTyped(const Letters& form) {
  auto hasKey = [](char32_t character) { return IsLetter(character) || character == U' '; };
  return !form.Empty() && form.Count() <= LongestGuess && std::ranges::all_of(form, hasKey);
}

// Reads "42 sofa, couch". `taken` gathers the forms of all the question's answers.
Answer ReadAnswer(const ContentFile& file, const ContentFile::Line& line, std::string_view field, Forms& taken) {
  int share = 0;
  const char* end = field.data() + field.size();
  const char* rest = std::from_chars(field.data(), end, share).ptr;
  if (share <= 0) file.Fail(line, fmt::format("\"{}\" has no share", field));

  std::vector<std::string> forms;
  for (auto form : ContentFile::Split({rest, end}, ',')) {
    if (!CanBeTyped(form)) file.Fail(line, fmt::format("\"{}\" can't be typed", form));
    if (!taken.emplace(form).second) file.Fail(line, fmt::format("\"{}\" is there twice", form));
    forms.emplace_back(form);
  }
  return {
      .Resposta = {.Resposta = forms.front(), .RespostaNormalizada = forms.front()},
      .RespostasAlternativas = std::vector(forms.begin() + 1, forms.end()),
      .Porcentagem = double(share),
  };
}

// What may be the word in its other number. Some of these are no words, which does no harm.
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

Wire::ConsensusModel ReadQuestion(const ContentFile& file, const ContentFile::Line& line) {
  Wire::ConsensusModel question{.Pergunta = line.Fields.front()};
  auto& answers = question.Respostas;
  Forms taken;
  double shares = 0;
  for (const auto& field : line.Fields | std::views::drop(1)) {
    answers.push_back(ReadAnswer(file, line, field, taken));
    shares += answers.back().Porcentagem;
  }
  if (answers.size() < FewestAnswers || answers.size() > MostAnswers)
    file.Fail(line, fmt::format("a question has {} to {} answers", FewestAnswers, MostAnswers));
  if (shares > 100) file.Fail(line, "the shares add up to more than 100");

  for (auto& answer : answers) AddSingularsAndPlurals(answer, taken);
  return question;
}

}

Questions::Questions(const std::filesystem::path& languageFolder) {
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) All.push_back(ReadQuestion(file, line));
}

}
