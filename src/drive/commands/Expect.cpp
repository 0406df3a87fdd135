/*
 * Registers the command that waits until a named value equals the given text. A name is looked up
 * first among the numbers read from services and the server, then among the nodes on screen, where
 * a toggle reads as on or off and another node as its text. The comparison is of text, so a number
 * must be written as std::to_string prints it.
 */
#include "drive/Commands.h"
#include "drive/Play.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/widgets/controls/SlidingToggle.h"
#include "server/PuzzleServer.h"

namespace Drive {

namespace {

// Without a current level a default model stands in, so xp and level still give a number.
Wire::PlayerLevelModel LevelOf(Play& play) {
  return play.Service<Levels::PlayerLevelService>().CurrentPlayerLevel().value_or(Wire::PlayerLevelModel());
}

int StreakOf(Play& play) {
  auto flame = play.Service<Flame::FlameService>().GetFlameState();
  return flame ? flame->Streak : 0;
}

const std::map<std::string, int (*)(Play&)> Numbers = {
    {"coins", [](Play& play) { return play.Service<Coins::WalletService>().Coins(); }},
    {"xp", [](Play& play) { return LevelOf(play).TotalXp; }},
    {"level", [](Play& play) { return LevelOf(play).Level; }},
    {"streak", StreakOf},
    {"accounts", [](Play& play) { return play.Server().CountAccounts(); }},
};

std::optional<std::string> ValueOf(Play& play, const std::string& name) {
  if (auto number = Numbers.find(name); number != Numbers.end()) return std::to_string(number->second(play));
  auto* node = Finder::Reachable(name);  // a dialog may have a node of the same name as the screen below it
  if (!node) node = Finder::Seen(name);
  if (!node) return {};
  if (auto* toggle = node->Find<SlidingToggle>()) return toggle->IsOn() ? "on" : "off";
  return Finder::TextOf(*node);
}

void Expect(Play& play, const Operands& words) {
  if (words[1] != "=") Fail("It is written: expect NAME = VALUE");
  auto& name = words[0];
  auto expected = Joined(words, 2);
  // A name that isn't found has no value, which equals no text, so the wait also covers a node
  // that has yet to appear.
  if (play.WaitFor([&] { return ValueOf(play, name) == expected; })) return;

  auto value = ValueOf(play, name);
  if (!value) Fail("There is no \"{}\" to be seen.", name);
  Fail("{} is \"{}\".", name, *value);
}

const RegisterCommands Registered{{"expect NAME = VALUE...", Expect}};

}

}
