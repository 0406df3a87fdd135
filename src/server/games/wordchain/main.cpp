// hard-chains FOLDER COUNT: adds hard chains of WordChain to a language's folder, such as assets/server/en, and prints
// their first and last words. Before you commit them, let somebody who hasn't seen the file look for all ways from one
// to the other. If a known pair is missing in "wordchain.txt", add it; the chain is then left out.
#include "platform/files/Files.h"
#include "platform/log/Log.h"
#include "platform/text/Numbers.h"
#include "server/games/wordchain/HardChains.h"

using namespace Server;
using namespace Server::WordChain;

int main(int count, char** arguments) try {
  auto wanted = count > 2 ? ReadNumber<int>(arguments[2]).value_or(0) : 0;
  if (wanted < 1) throw std::invalid_argument("hard-chains FOLDER COUNT");
  auto folder = std::filesystem::canonical(arguments[1]);
  Links links(folder);
  HardChains chains(folder, links);

  Files files(folder);
  auto text = files.ReadText(HardChains::File).value();
  Random random(text);
  for (int made = 0; made < wanted; ++made) {
    if (!chains.Extend(links, random)) throw std::runtime_error("The pairs make no other chain");
    auto shown = [&](const std::string& word) { return links.Shown(word); };
    auto& chain = chains.All.back();
    fmt::print("{} ... {}\n", shown(chain.front()), shown(chain.back()));
    text += fmt::format("{}\n", fmt::join(chain | std::views::transform(shown), " | "));
  }
  if (auto written = files.WriteText(HardChains::File, text); !written)
    throw std::system_error(written.error(), std::string(HardChains::File));
  return 0;
} catch (const std::exception& error) {
  Log::Error("{}", error.what());
  return 1;
}
