#pragma once
#include "server/games/secretword/Categories.h"
#include "server/puzzles/Game.h"

namespace Server::SecretWord {

struct Secret {
  const Category* Theme = nullptr;
  std::string Key;
  bool operator==(const Secret&) const = default;
};

// The secrets of a language, by day. The hard puzzles, which allow fewer guesses, have the themes with the fewest
// members. The themes take turns in an order that changes, and each time a theme has another secret.
class Plan {
public:
  explicit Plan(const std::filesystem::path& languageFolder);

  Secret For(const Order&) const;

  const SecretWord::Categories Categories;

private:
  Secret Unlimited(int number, Day today) const;
  // The days between this one and the nearest daily puzzle that has the theme or the secret.
  int RestAround(Day, const std::function<bool(const Secret&)>& isMeant) const;

  std::vector<Secret> regular_, hard_;  // whole rounds of the themes; the last is followed by the first
};

}
