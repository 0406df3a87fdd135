#pragma once
#include "server/games/secretword/Categories.h"
#include "server/puzzles/Game.h"

namespace Server::SecretWord {

struct Secret {
  const Category* Theme = nullptr;
  std::string Key;
  bool operator==(const Secret&) const = default;
};

// Hard puzzles allow fewer guesses, so they get the themes with the fewest members.
class Plan {
public:
  explicit Plan(const std::filesystem::path& languageFolder);

  Secret For(const Order&) const;

  const SecretWord::Categories Categories;

private:
  Secret Unlimited(int number, Day today) const;
  // Returns the number of days between this day and the nearest daily puzzle with the theme or the secret.
  int RestAround(Day, const std::function<bool(const Secret&)>& isMeant) const;

  std::vector<Secret> regular_, hard_;  // whole rounds of the themes; after the last secret they begin again
};

}
