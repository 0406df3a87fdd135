// hard-chains FOLDER: prints the hard chains of a year for a language's folder, such as assets/server/en. Read them,
// and look for other known pairs that also lead from the first word to the last. Add these pairs to "wordchain.txt",
// and other chains are chosen.
#include "platform/log/Log.h"
#include "server/games/wordchain/Chains.h"

using namespace Server::WordChain;

int main(int count, char** arguments) try {
  if (count != 2) throw std::invalid_argument("hard-chains FOLDER");
  for (const auto& chain : Chains(std::filesystem::canonical(arguments[1])).Hard())
    fmt::print("{}\n", fmt::join(chain, " - "));
  return 0;
} catch (const std::exception& error) {
  Platform::Log::Error("{}", error.what());
  return 1;
}
