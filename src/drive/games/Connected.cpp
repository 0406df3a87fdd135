/*
 * Registers how Connected is played: a count of the groups not yet found, a right move and a wrong
 * move. Both moves go through Submit, which taps a run of words, submits them and waits until the
 * attempt has been judged.
 */
#include "drive/GamePlayer.h"
#include "mirel/games/connected/ConnectedStates.h"

namespace Drive {

namespace {

using namespace Mirel::Connected;

ConnectedPuzzleScene& SceneIn(Node& scene) { return *scene.FindBelow<ConnectedPuzzleScene>(); }

int GroupsLeft(Node& scene) {
  auto& puzzle = SceneIn(scene).Puzzle();
  return puzzle.Finished() ? 0 : int(std::ranges::count(puzzle.AllGroups(), false, &ConnectedGroup::Found));
}

std::vector<ConnectedWord> WordsInPlay(Node& scene) {
  auto words = SceneIn(scene).Puzzle().AllWords();
  std::erase_if(words, std::mem_fn(&ConnectedWord::Found));
  // Sorting makes the words of a group neighbours. If GroupSize is 4, starting at word 0 takes one
  // whole group, while starting at word 1 takes three of its words and one of the next group.
  std::ranges::stable_sort(words, {}, &ConnectedWord::GroupNumber);
  return words;
}

void Submit(Play& play, Node& scene, std::size_t firstWord) {
  auto words = WordsInPlay(scene);
  if (std::ranges::count(words, ConnectedWordState::Selected, &ConnectedWord::State)) play.Tap("Clear");
  for (auto& word : words | std::views::drop(firstWord) | std::views::take(ConnectedPuzzle::GroupSize))
    play.Tap(Mirel::Play::Board::TileName(word.Index, 0));
  play.Tap("Submit");

  auto& states = SceneIn(scene).States;
  void(play.WaitFor([&] { return !states.CurrentState<ConnectedValidateAttemptState>(); }));
}

void SubmitGroup(Play& play, Node& scene) { Submit(play, scene, /*firstWord=*/0); }
void SubmitMixture(Play& play, Node& scene) { Submit(play, scene, /*firstWord=*/1); }

const RegisterGamePlayer Registered{{"connected", "ConnectedPuzzle", GroupsLeft, SubmitGroup, SubmitMixture}};

}

}
