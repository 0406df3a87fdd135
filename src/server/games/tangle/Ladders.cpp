/*
 * Finds ladders between words by a breadth-first search. Climb explores the words around a start,
 * picks a goal at the right distance, and follows the search back to get the way. A word is known
 * by its index in Words, which the graph, the kinds and the search results share.
 */
#include "server/games/tangle/Ladders.h"

#include "server/content/Dictionary.h"

namespace Server::Tangle {

using enum WordKind;

Ladders::Ladders(const std::filesystem::path& languageFolder) : Ladders(languageFolder, Dictionary(languageFolder)) {}

Ladders::Ladders(const std::filesystem::path& languageFolder, const Dictionary& dictionary)
    : Words(dictionary.TypedWords(Length)), graph_(Words), kinds_(Words.size()) {
  // The search by halves needs Words to be sorted and to contain each answer.
  for (const auto& answer : Answers(languageFolder, dictionary).Of(Length, {Common, Form}))
    kinds_[std::ranges::lower_bound(Words, answer.Word) - Words.begin()] = answer.Kind;

  auto isFamiliar = [&](WordGraph::Step step) { return kinds_[step.Word].has_value(); };
  for (int word = 0; word < std::ssize(Words); ++word)
    if (kinds_[word] == Common && std::ranges::count_if(graph_.StepsFrom(word), isFamiliar) >= 3)
      Starts.push_back(word);
}

std::optional<std::vector<WordGraph::Step>> Ladders::Climb(int start, Demand demand, Slot slot, Random& random) const {
  constexpr int Days = 31;
  // The sum of the two indexes decides when a pair is used. Shares 0 to 30 are regular and 31 to
  // 61 hard: a hard slot 40 has share 9 + 31 = 40, so start 100 may go with the words 2, 64 and
  // 126.
  int share = slot.Number % Days + (slot.Mode == Mode::Hard ? Days : 0);
  auto reach = Explore(start, demand.Steps);
  std::vector<int> goals;
  for (int word = 0; word < std::ssize(Words); ++word) {
    if ((start + word) % (2 * Days) != share) continue;
    if (kinds_[word] != Common || reach[word].Steps != demand.Steps || reach[word].FamiliarWays < demand.FamiliarWays)
      continue;
    // All letters must differ, place by place.
    if (std::ranges::equal(Words[start], Words[word], std::not_equal_to())) goals.push_back(word);
  }
  if (goals.empty()) return {};
  return WayTo(random.Pick(goals), reach, random);
}

std::vector<Ladders::Reach> Ladders::Explore(int start, int steps) const {
  std::vector<Reach> reach(Words.size());
  reach[start] = {.Steps = 0, .FamiliarWays = 1};
  std::vector<int> queue{start};
  // The queue is in order of distance, so the search can stop at the first word that is `steps`
  // away. Words beyond it keep -1.
  for (std::size_t next = 0; next < queue.size() && reach[queue[next]].Steps < steps; ++next) {
    auto from = reach[queue[next]];
    for (auto step : graph_.StepsFrom(queue[next])) {
      auto& to = reach[step.Word];
      if (to.Steps < 0) {
        to.Steps = from.Steps + 1;
        queue.push_back(step.Word);
      }
      // Adds up the ways through each neighbour that is one step nearer: neighbours with 1 and 2
      // ways give 3. All nearer words are done before a word is taken from the queue, so its count
      // is then final. Unfamiliar words stay at 0.
      if (to.Steps == from.Steps + 1 && kinds_[step.Word]) to.FamiliarWays += from.FamiliarWays;
    }
  }
  return reach;
}

// Follows the way back from the word. It uses a plural or a past form only if there is no other way.
std::vector<WordGraph::Step> Ladders::WayTo(int word, std::span<const Reach> reach, Random& random) const {
  std::vector<WordGraph::Step> way(reach[word].Steps);
  // Fills the way from its end. For four steps, rung 3 gets the goal, and the word before it must
  // be 3 steps from the start. The goal needs at least one familiar way, or no word would be left
  // to go back to.
  for (int rung = int(way.size()) - 1; rung >= 0; --rung) {
    auto back = graph_.StepsFrom(word);
    std::erase_if(back,
                  [&](auto step) { return reach[step.Word].Steps != rung || reach[step.Word].FamiliarWays == 0; });
    random.Shuffle(back);
    // min returns the first of equal candidates, so the shuffle before it decides between them.
    auto step = std::ranges::min(back, {}, [&](auto candidate) { return kinds_[candidate.Word]; });
    way[rung] = {.Word = word, .Place = step.Place};
    word = step.Word;
  }
  return way;
}

}
