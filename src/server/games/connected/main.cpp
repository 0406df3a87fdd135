// hard-boards FOLDER COUNT: adds hard boards of Connected to a language's folder, such as assets/server/en, and prints
// them. Read them before you commit them: which words of a group would also fit another of the four? Add those to the
// last list of that group in "connected.txt". "->" stands before the groups that a word is known to fit.
#include "platform/files/Files.h"
#include "platform/log/Log.h"
#include "platform/text/Numbers.h"
#include "server/games/connected/HardBoards.h"

using namespace Server;
using namespace Server::Connected;

namespace {

std::string Describe(const std::string& word, const Group& own, const Foursome& foursome) {
  std::string description = word;
  for (const auto* group : foursome)
    if (group != &own && group->Fits(word)) description += fmt::format(" -> {}", group->Theme);
  return description;
}

void Print(const Foursome& foursome) {
  for (const auto* group : foursome) {
    std::vector<std::string> words;
    for (const auto& word : group->Words) words.push_back(Describe(word, *group, foursome));
    fmt::print("{}: {}\n", group->Theme, fmt::join(words, ", "));
  }
  fmt::print("\n");
}

}

int main(int count, char** arguments) try {
  auto wanted = count > 2 ? ReadNumber<int>(arguments[2]).value_or(0) : 0;
  if (wanted < 1) throw std::invalid_argument("hard-boards FOLDER COUNT");
  auto folder = std::filesystem::canonical(arguments[1]);
  Groups groups(folder);
  HardBoards boards(folder, groups);

  Files files(folder);
  auto text = files.ReadText(HardBoards::File).value();
  Random random(text);
  for (int made = 0; made < wanted; ++made) {
    if (!boards.Extend(groups, random)) throw std::runtime_error("The groups that have no board yet make no other");
    Print(boards.All.back());
    text += fmt::format("{}\n", fmt::join(boards.All.back() | std::views::transform(&Group::Theme), " | "));
    if (auto written = files.WriteText(HardBoards::File, text); !written)
      throw std::system_error(written.error(), std::string(HardBoards::File));
  }
  return 0;
} catch (const std::exception& error) {
  Log::Error("{}", error.what());
  return 1;
}
