// chain-steps FOLDER: prints the steps that regular chains of WordChain can use in a language's folder, such as
// assets/server/en, and that nobody has read yet. The folder's "wordchain-read.txt" lists those that were read.
#include "platform/log/Log.h"
#include "server/content/ContentFile.h"
#include "server/games/wordchain/Links.h"

using namespace Server;
using namespace Server::WordChain;

int main(int count, char** arguments) try {
  if (count != 2) throw std::invalid_argument("chain-steps FOLDER");
  auto folder = std::filesystem::canonical(arguments[1]);
  std::map<std::string, std::set<std::string, std::less<>>> read;
  for (const auto& line : ContentFile(folder / "wordchain-read.txt").Lines)
    for (auto clue : ContentFile::Split(line.Fields.back(), ',')) read[line.Fields.front()].emplace(clue);

  Links links(folder);
  for (const auto& word : links.Words()) {
    std::set<std::string> clues;
    for (const auto& next : links.Asked(word))
      if (!links.After(next).empty() && links.Rivals(word, next).empty()) clues.insert(ClueOf(next));
    for (const auto& clue : read[links.Shown(word)]) clues.erase(clue);
    if (!clues.empty()) fmt::print("{} | {}\n", links.Shown(word), fmt::join(clues, ", "));
  }
  return 0;
} catch (const std::exception& error) {
  Log::Error("{}", error.what());
  return 1;
}
