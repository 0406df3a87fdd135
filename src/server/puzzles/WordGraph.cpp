/*
 * Links words that differ in one letter by grouping them under patterns with that letter blanked
 * out.
 */
#include "server/puzzles/WordGraph.h"

namespace Server {

WordGraph::WordGraph(std::span<const Letters> words) : steps_(words.size()) {
  std::unordered_map<Letters, std::vector<int>> byPattern;  // "b_ld" has the words "bald" and "bold"
  for (int word = 0; word < std::ssize(words); ++word)
    for (int place = 0; place < words[word].Count(); ++place) {
      auto pattern = words[word];
      pattern[place] = '_';
      auto& alike = byPattern[pattern];
      // Each word meets only the earlier ones of its pattern, so both directions are added here.
      for (int other : alike) {
        steps_[word].push_back({.Word = other, .Place = place});
        steps_[other].push_back({.Word = word, .Place = place});
      }
      // Added after the loop, so that a word isn't linked to itself.
      alike.push_back(word);
    }
}

}
