#pragma once
#include <filesystem>
#include <map>
#include <span>
#include <string>
#include <vector>

#include "server/Server.h"

namespace Server::WordChain {

using Chain = std::vector<std::string>;
using Expression = std::pair<std::string, std::string>;

// Returns what a regular puzzle shows of a word: its first letter and its length, such as "r6".
std::string ClueOf(const std::string& word);

// The pairs of words that form an expression in a language. The words are in their typed spelling.
class Links {
public:
  static constexpr std::string_view File = "wordchain.txt";

  explicit Links(const std::filesystem::path& languageFolder);

  auto Words() const { return std::views::keys(shown_); }
  std::span<const std::string> After(const std::string& word) const;
  // Returns only the words that a puzzle may ask for. The others are right answers too, but come to fewer minds.
  std::span<const std::string> Asked(const std::string& word) const;
  bool Has(const std::string& first, const std::string& second) const;
  // Returns the other words that can follow `first` and have the same clue as `second`, themselves or as their
  // expression has them.
  std::vector<std::string> Rivals(const std::string& first, const std::string& second) const;

  // Returns the word with its accents. An expression may add to its words or change them, as in "casa de" and "campo".
  const std::string& Shown(const std::string& word) const { return shown_.at(word); }
  const Expression& ExpressionOf(const std::string& first, const std::string& second) const;

private:
  std::map<std::string, std::vector<std::string>> followers_;
  std::map<std::string, std::size_t> asked_;  // how many of a word's followers are asked for
  std::map<std::string, std::string> shown_;
  std::map<Chain, Expression> expressions_;
};

}
