/*
 * Reads a language's hard chains from its file and makes new ones by random walks along the pairs
 * in `Links`. Either way a chain joins `All` only if no second path of three pairs leads from its
 * first word to its last.
 */
#include "server/games/wordchain/HardChains.h"

#include "server/content/ContentFile.h"
#include "server/content/Language.h"

namespace Server::WordChain {

namespace {

// Between words that are further apart, players always find another way.
constexpr std::size_t Length = 4;
constexpr int MostUsesOfAPair = 3;
constexpr int PartnersAsked = 4;  // of each word; the most familiar ones come first
constexpr int TriesToExtend = 20'000;

// Tries each path with two words in between. Words may repeat here, so a path that comes back to
// `first` counts as a way too.
int CountWays(const Links& links, const std::string& first, const std::string& last) {
  int ways = 0;
  for (const auto& second : links.After(first))
    for (const auto& third : links.After(second)) ways += links.Has(third, last);
  return ways;
}

bool Uses(const Chain& chain, const std::string& first, const std::string& second) {
  return !std::ranges::search(chain, std::array{first, second}).empty();
}

}

HardChains::HardChains(const std::filesystem::path& languageFolder, const Links& links) {
  auto spelling = SpellingOf(languageFolder);
  ContentFile file(languageFolder / File);
  for (const auto& line : file.Lines) {
    Chain chain;
    for (auto word : line.Fields) chain.push_back(spelling.Typed(word).ToString());
    if (chain.size() != Length) file.Fail(line, fmt::format("a hard chain has {} words", Length));
    // The length is checked first, since this loop indexes the chain up to `Length - 1`.
    for (std::size_t link = 1; link < Length; ++link)
      if (!links.Has(chain[link - 1], chain[link]))
        file.Fail(line, fmt::format("{} lacks \"{}\" after \"{}\"", Links::File, chain[link], chain[link - 1]));
    if (CountWays(links, chain.front(), chain.back()) == 1) All.push_back(chain);
  }
  if (All.empty()) throw ContentError(fmt::format("{}: there is no chain", File));
}

bool HardChains::Extend(const Links& links, Random& random) {
  Chain words(links.Words().begin(), links.Words().end());
  // Each try starts from a new random word. A walk that breaks off leaves a short chain, which the
  // length check below discards.
  for (int tried = 0; tried < TriesToExtend; ++tried) {
    Chain chain{random.Pick(words)};
    while (chain.size() < Length) {
      auto partners = links.Asked(chain.back());
      if (partners.empty()) break;
      // Of nine partners the first four are drawn from, of two both. The check above ensures that
      // there is at least one.
      const auto& next = random.Pick(partners.first(std::min<std::size_t>(partners.size(), PartnersAsked)));
      auto isLikeThis = [&](const Chain& other) { return Uses(other, chain.back(), next); };
      // A pair that three chains in `All` already use isn't taken a fourth time.
      if (std::ranges::count(chain, next) > 0 || std::ranges::count_if(All, isLikeThis) >= MostUsesOfAPair) break;
      chain.push_back(next);
    }
    if (chain.size() < Length || CountWays(links, chain.front(), chain.back()) > 1) continue;
    All.push_back(chain);
    return true;
  }
  return false;
}

}
