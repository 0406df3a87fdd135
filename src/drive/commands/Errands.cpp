/*
 * Carries out whole errands in the game, such as going home, opening a puzzle and playing it up to
 * a given point. A Wayfinder clears the way between screens and before each move, and the
 * GamePlayer of the puzzle's game makes the moves. A puzzle counts as over once its scene is gone
 * or has no moves left, so AwaitTurn must have returned true before a move uses the scene.
 */
#include "drive/Commands.h"
#include "drive/GamePlayer.h"
#include "drive/Wayfinder.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/values/GameFacts.h"
#include "platform/input/HitTest.h"
#include "server/PuzzleServer.h"

namespace Drive {

namespace {

constexpr const char* HomeScene = "Tab";
constexpr const char* HomeTabButton = "HomeTab";
constexpr const char* CalendarNoticeButton = "CalendarIncentiveModal/Confirm";
constexpr double DialogsComeWithin = 1.5;  // seconds after a screen has appeared, within which it may open a dialog

// IsUncovered accepts a panel within the scene's own canvas, so this also looks for PanelLayer
// above whatever lies in the middle. If nothing lies there, the tabs are bare.
bool AreTabsBare() {
  if (!IsUncovered(HomeScene)) return false;
  for (const Node* node = TopmostAt(Engine::Current().ScreenSize * 0.5f); node; node = node->Parent())
    if (node->Name == "PanelLayer") return false;
  return true;
}

void GoHome(Play& play) {
  if (Engine::Current().IsPaused()) play.SetPaused(false);
  if (Finder::ActiveScene() == "Gallery") play.Restart();

  auto reachTabs = [&] { Wayfinder(play).Reach("home", AreTabsBare, DialogsComeWithin); };
  reachTabs();
  for (auto* cover : {"DropdownOverlay", "CardsCover"})
    if (Finder::Reachable(cover)) play.Tap(cover);
  if (!Finder::Reachable(HomeTabButton)) return;
  play.Tap(HomeTabButton);
  reachTabs();
}

const GamePlayer& PlayerOf(const std::string& name) {
  auto players = AllGamePlayers();
  auto found = std::ranges::find(players, name, &GamePlayer::Name);
  if (found == players.end()) Fail("The driver can't play \"{}\".", name);
  return *found;
}

Node* SceneOf(const GamePlayer& game) { return Engine::Current().Scenes.Find(std::string(game.Scene)); }

bool IsOver(const GamePlayer& game) {
  auto* scene = SceneOf(game);
  return !scene || game.MovesLeft(*scene) == 0;
}

void OpenFromHome(Play& play, const GamePlayer& game, const std::string& button) {
  play.Tap(std::string(game.Name));
  // A game with only one kind of puzzle opens without asking which one.
  auto offered = [&] { return Finder::Reachable(button); };
  auto notice = [] { return Finder::Reachable(CalendarNoticeButton); };
  // The calendar notice can come before the choice of puzzle. It is confirmed first, and the
  // choice then gets another 5 seconds.
  if (play.WaitFor([&] { return offered() || notice() || SceneOf(game); }, /*seconds=*/5) && notice())
    play.Tap(CalendarNoticeButton);
  if (play.WaitFor([&] { return offered() || SceneOf(game); }, /*seconds=*/5) && offered())
    play.Tap(button);
  else if (button != "Regular")
    Fail("No {} puzzle is offered.", button);

  Wayfinder way(play);
  // While the home screen is uncovered, the board is taken to be on its way, and a press could
  // open something else.
  way.MustWait = [] { return IsUncovered(HomeScene); };
  way.Reach("the board", [&] { return IsUncovered(game.Scene); }, DialogsComeWithin);
}

const GamePlayer& OpenGame(Play& play) {
  auto players = AllGamePlayers();
  auto find = [&] { return std::ranges::find_if_not(players, IsOver); };
  if (!play.WaitFor([&] { return find() != players.end(); })) Fail("No puzzle is being played.");
  return *find();
}

// Returns false if the puzzle is over.
bool AwaitTurn(Play& play, const GamePlayer& game) {
  // The end of the puzzle is a goal too, because the board may not come back after the last move.
  // Without it, the way to the board would be sought in vain.
  Wayfinder(play).Reach("the board", [&] { return IsOver(game) || IsUncovered(game.Scene); }, /*staysSeconds=*/0);
  return !IsOver(game);
}

void PlayToTheEnd(Play& play, const GamePlayer& game, void (*move)(Play&, Node&)) {
  constexpr int MostMoves = 500;
  for (int moves = 0; AwaitTurn(play, game); moves++) {
    // Ends a puzzle that makes no progress: 500 moves are made, and the step fails if it is then
    // still the player's turn.
    if (moves == MostMoves) Fail("The puzzle isn't over after {} moves.", moves);
    move(play, *SceneOf(game));
  }
}

// Hard puzzles need a level and one completed puzzle of the game.
void UnlockHardMode(Play& play, const GamePlayer& game) {
  auto games = Mirel::AllGameFacts();
  auto facts = std::ranges::find(games, game.Name, &Mirel::GameFacts::Name);
  if (facts == games.end()) return;

  auto& statistics = play.Service<Puzzle::GameStatisticsService>().CurrentStatistics;
  if (statistics.GetGameStatistic(facts->Type)->GamesPlayed == 0) {
    OpenFromHome(play, game, "Unlimited");
    PlayToTheEnd(play, game, game.GoodMove);
    if (!play.WaitFor([&] { return !SceneOf(game); })) Fail("The first puzzle, which opens hard mode, has no result.");
    play.Restart();
    GoHome(play);
  }

  int needed = play.Service<Config::ConfigService>().Config().Global.HardMode.LevelToUnlock;
  if (play.Service<Levels::PlayerLevelService>().CurrentPlayerLevel().value().Level >= needed) return;
  // The level changes on the server, so the game is started again to load it.
  play.Server().RaiseLevel(needed);
  play.Restart();
  GoHome(play);
}

void Open(Play& play, const Operands& words) {
  static const std::map<std::string, std::string> buttons = {
      {"regular", "Regular"}, {"hard", "Hard"}, {"unlimited", "Unlimited"}};
  auto& game = PlayerOf(words[0]);
  auto button = buttons.find(words.size() > 1 ? words[1] : "regular");
  if (button == buttons.end()) Fail("A puzzle is regular, hard or unlimited.");

  GoHome(play);
  // Unlocking leaves the game at home, where OpenFromHome must begin.
  if (button->first == "hard") UnlockHardMode(play, game);
  OpenFromHome(play, game, button->second);
}

void Solve(Play& play, const Operands& words) {
  auto& game = OpenGame(play);
  if (words.empty()) return PlayToTheEnd(play, game, game.GoodMove);

  for (int made = 0; made < NumberOf(words[0]); made++) {
    // If each move uses up one, `solve 3` with 3 moves left makes two and fails at the third.
    // AwaitTurn comes first, because SceneOf is null once the scene is gone.
    if (!AwaitTurn(play, game) || game.MovesLeft(*SceneOf(game)) == 1) Fail("Move {} would end the puzzle.", made + 1);
    game.GoodMove(play, *SceneOf(game));
  }
}

void SolveAllBut(Play& play, const Operands& words) {
  auto& game = OpenGame(play);
  // With 5 moves left, `solve-all-but 2` moves at 5, 4 and 3 and stops at 2. If no more than 2 are
  // left at the start, it makes no move.
  while (AwaitTurn(play, game) && game.MovesLeft(*SceneOf(game)) > NumberOf(words[0]))
    game.GoodMove(play, *SceneOf(game));
}

void Lose(Play& play, const Operands&) {
  auto& game = OpenGame(play);
  if (!game.BadMove) Fail("{} can't be lost.", game.Name);
  PlayToTheEnd(play, game, game.BadMove);
}

const RegisterCommands Registered{
    {"home", [](Play& play, auto&) { GoHome(play); }},
    {"open GAME [regular|hard|unlimited]", Open},
    {"solve [N]", Solve},
    {"solve-all-but N", SolveAllBut},
    {"lose", Lose},
};

}

}
