/*
 * Chooses the secret of each puzzle. The themes are sorted by size, and each half is dealt into a
 * list that covers at least a year; a daily puzzle looks up its slot number there. Unlimited
 * puzzles choose from all themes, and for each theme and key they work out how near today it is in
 * the daily lists.
 */
#include "server/games/secretword/Plan.h"

#include "server/puzzles/Cycle.h"

namespace Server::SecretWord {

namespace {

constexpr int LeastDays = 366;
constexpr std::size_t Neighbours = 5;  // this many neighbouring themes are shuffled in each round

std::vector<std::string> SecretsOf(const Category& theme) {
  auto secrets = theme.Secrets;
  // The title alone seeds the shuffle. Deal relies on getting the same order in each round, so
  // that round 0 takes the first key and round 1 the second.
  Random(theme.Title).Shuffle(secrets);
  return secrets;
}

std::vector<Secret> Deal(std::span<const Category*> themes) {
  Random random("secret words");
  random.Shuffle(themes);
  std::vector<Secret> secrets;
  // A round is never cut short: 50 themes need 8 rounds and give 400 secrets.
  for (std::size_t round = 0; secrets.size() < LeastDays; ++round) {
    // The groups hold the same themes in each round, so a theme moves by at most four places. With
    // 20 themes, it returns after 16 days at the earliest.
    for (std::size_t first = 0; first < themes.size(); first += Neighbours) {
      auto neighbours = themes.subspan(first, std::min(Neighbours, themes.size() - first));
      random.Shuffle(neighbours);
    }
    for (const auto* theme : themes) {
      auto keys = SecretsOf(*theme);
      secrets.push_back({theme, keys[round % keys.size()]});
    }
  }
  return secrets;
}

}

Plan::Plan(const std::filesystem::path& languageFolder) : Categories(languageFolder) {
  std::vector<const Category*> themes;
  for (const auto& theme : Categories.All) themes.push_back(&theme);
  std::ranges::stable_sort(themes, {}, [](const Category* theme) { return theme->Members.size(); });
  auto half = themes.size() / 2;
  // With a single theme, half is 0, and both modes share that theme.
  hard_ = Deal(std::span(themes).first(std::max<std::size_t>(half, 1)));
  regular_ = Deal(std::span(themes).subspan(half));
}

Secret Plan::For(const Order& order) const {
  if (order.Slot.Mode == Mode::Unlimited) return Unlimited(order.Slot.Number, order.Today);
  const auto& secrets = order.Slot.Mode == Mode::Hard ? hard_ : regular_;
  return secrets[order.Slot.Number % secrets.size()];
}

Secret Plan::Unlimited(int number, Day today) const {
  int count = int(Categories.All.size()), round = std::max(count / 5, 1);
  auto restOfTheme = [&](int index) {
    return RestAround(today, [&](const Secret& secret) { return secret.Theme == &Categories.All[index]; });
  };
  const auto& theme = Categories.All[UnlimitedTurn(number, round, count, restOfTheme)];

  auto keys = SecretsOf(theme);
  auto restOfKey = [&](int index) {
    return RestAround(today, [&](const Secret& secret) { return secret == Secret(&theme, keys[index]); });
  };
  int secrets = int(keys.size());
  // The turn of the key moves on once in `round` puzzles: with 20 themes, round is 4, and the
  // numbers 8 to 11 all have key turn 2.
  return {&theme, keys[UnlimitedTurn(number / round, secrets / 2, secrets, restOfKey)]};
}

int Plan::RestAround(Day day, const std::function<bool(const Secret&)>& isMeant) const {
  // Adding a multiple of both sizes changes neither remainder, and it keeps start - rest from
  // falling below zero.
  int start = int(regular_.size() * hard_.size()) + day;  // the index at which both plans are at `day`
  auto isOn = [&](int other) {
    return isMeant(regular_[other % regular_.size()]) || isMeant(hard_[other % hard_.size()]);
  };
  // Looks forwards and backwards at once. The result is 0 if today's puzzle matches, and LeastDays
  // if nothing nearer does.
  int rest = 0;
  while (rest < LeastDays && !isOn(start + rest) && !isOn(start - rest)) ++rest;
  return rest;
}

}
