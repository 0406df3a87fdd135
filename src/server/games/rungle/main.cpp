// ladder-clues FOLDER: prints every word that Rungle can ask for in a language's folder, such as assets/server/en, with
// its clues and with the other words that a player could make at that step. Compare each clue with these words. If it
// also fits one of them, a player could lose a mistake with a right answer, so change the clue in "clues/4.txt".
#include "platform/log/Log.h"
#include "server/games/rungle/Ladders.h"

using namespace Server;
using namespace Server::Rungle;

int main(int count, char** arguments) try {
  if (count != 2) throw std::invalid_argument("ladder-clues FOLDER");
  Ladders ladders(std::filesystem::canonical(arguments[1]));
  for (int word = 0; word < std::ssize(ladders.Words); ++word) {
    std::vector<std::string> rivals;
    for (int rival : ladders.RivalsOf(word)) rivals.push_back(ladders.Words[rival].ToString());
    if (rivals.empty()) continue;
    fmt::print("{}: {}\n    {}\n", ladders.Words[word].ToString(), fmt::join(ladders.CluesOf(word), " | "),
               fmt::join(rivals, " "));
  }
  return 0;
} catch (const std::exception& error) {
  Log::Error("{}", error.what());
  return 1;
}
