/*
 * Drags a mouse pointer over puzzle boards and presses keys, to check what counts as a move, a
 * marked word or a typed letter. Tests read the live puzzle through its scene, turn tiles into
 * pixels and pass these to Drag, which can run other actions while the button is still held down.
 */
#include "drive/Finder.h"
#include "drive/Play.h"
#include "mirel/games/hashtag/HashtagPuzzleScene.h"
#include "mirel/games/search/SearchPuzzleScene.h"
#include "platform/frame/Engine.h"

namespace Drive {

namespace {

using namespace Mirel;

constexpr Vec2 OutsideTheWindow{-300, 900};

// Goes beyond scripts: it reads the puzzle, and keeps a press while other things happen.
struct DraggingTest : testing::Test {
  void Do(std::initializer_list<std::string> lines) {
    for (const auto& line : lines) ASSERT_TRUE(Game.Do(line)) << line;
  }
  template <class Scene>
  auto& PuzzleOf() {
    return Engine::Current().Tree.Root().FindBelow<Scene>()->Puzzle();
  }
  Vec2 PixelOf(int x, int y) { return Game.Aim("Board/" + Mirel::Play::Board::TileName(x, y)); }

  // Presses the first point, visits the others, and lets go after `meanwhile`.
  void Drag(std::vector<Vec2> path, const std::function<void()>& meanwhile = [] {}) {
    auto& input = Engine::Current().Input;
    input.Press(0, PointerDevice::Mouse, path.front());
    for (auto pixel : path) {
      input.Move(0, PointerDevice::Mouse, pixel);
      // Frames run at each point so that the game sees the pointer there, rather than jumping from
      // the first point to the last.
      Game.Frames(3);
    }
    // The pointer rests on the last point by now, and the release below happens at the same place.
    meanwhile();
    input.Release(0, PointerDevice::Mouse, path.back());
    Game.Seconds(1);
  }
  void Pause() { Do({"pause", "resume"}); }

  Drive::Play Game{Arguments({"drive", "--content", "tests/drive/content", "--size", "270x480"})};
};

}

TEST_F(DraggingTest, OnlyADropOnAnotherLooseTileIsAMoveInHashtag) {
  Do({"open hashtag"});
  // Looked up at each call, because the kill below replaces the scene and a kept reference would
  // dangle.
  auto puzzle = [this]() -> auto& { return PuzzleOf<Hashtag::HashtagPuzzleScene>(); };
  std::vector<Vec2> loose, correct;
  for (auto& tile : puzzle().Tiles) (tile.IsCorrect() ? correct : loose).push_back(PixelOf(tile.Column, tile.Line));
  int moves = puzzle().Moves();

  // None of these five is a move: a drop outside, one on a correct tile, one begun on a correct
  // tile, a return to the start, and a drag interrupted by a pause.
  Drag({loose[0], OutsideTheWindow});
  Drag({loose[0], correct[0]});
  Drag({correct[0], loose[0]});
  Drag({loose[0], loose[1], loose[0]});
  Drag({loose[0], loose[1]}, [this] { Pause(); });
  EXPECT_EQ(puzzle().Moves(), moves);

  // Moves counts those that are left, so this one swap lowers it by 1. Leaving the window on the
  // way doesn't matter, only where the drag ends.
  Drag({loose[0], OutsideTheWindow, loose[1]}, [&] {
    Game.Back();
    Engine::Current().Input.Press(7, PointerDevice::Touch, loose[2]);
    Engine::Current().Input.Release(7, PointerDevice::Touch, correct[0]);
  });
  EXPECT_EQ(puzzle().Moves(), moves - 1) << "neither the back key nor a second finger ends a drag";

  // A copy, which outlives the killed game and can be compared with the tiles restored from the
  // disk.
  auto before = puzzle().Tiles;
  Do({"kill", "open hashtag"});
  auto look = [](auto& tile) { return std::tuple(tile.Cell(), tile.Value, tile.State); };
  EXPECT_TRUE(std::ranges::equal(puzzle().Tiles, before, {}, look, look));
}

TEST_F(DraggingTest, ASearchSelectionCountsWhereItIsLetGo) {
  Do({"open search"});
  auto& word = PuzzleOf<Search::SearchPuzzleScene>().PuzzleCorrectWords.front();
  Vec2 first = PixelOf(word.FirstTile().Linha, word.FirstTile().Coluna);
  Vec2 last = PixelOf(word.LastTile().Linha, word.LastTile().Coluna);

  Drag({first, last}, [this] { Pause(); });
  Drag({first, last, first});
  // Both ends lie three tiles from (2, 2), one along each axis, so only the direction changes. The
  // half second lets the drawn snake catch up before its end is measured.
  Drag({PixelOf(2, 2), PixelOf(5, 2), PixelOf(2, 5)}, [this] {
    Game.Seconds(0.5);
    auto drawnEnd = Finder::PixelOf(
        *Engine::Current().Tree.Root().FindBelow<Search::SearchSelectionSnakeController>()->Owner().Children().front());
    EXPECT_LT((drawnEnd - PixelOf(2, 5)).Length(), 1) << "the snake turns although its length stays the same";
  });
  Do({"gone Snake", "gone Words/Found"});

  // Beside the last letter, but nearest to it of the tiles that are in line.
  Vec2 step = (last - first) / float(word.Tiles().size() - 1);
  // Turning the step by a right angle moves the end sideways: a step of (20, 0) adds (0, -14). At
  // 0.7 of a tile the pointer is over a neighbour, and the selection must still snap to the word.
  Drag({first, OutsideTheWindow, last + Vec2{step.Y, -step.X} * 0.7f});
  Do({"see Snake", "gone Snake#2", "see Words/Found"});
}

TEST_F(DraggingTest, NothingIsTypedWhileTheListOfASecretWordIsDragged) {
  Do({"open secretword", "type li"});
  auto list = Game.Aim("Board");
  // The same letter is refused during the drag and accepted after it, so it is the held press that
  // blocks typing.
  Drag({list, list + Vec2{0, 40}}, [this] { Do({"type g", "expect Guess = Li"}); });
  Do({"type g", "expect Guess = Lig"});
}

TEST_F(DraggingTest, TheArrowKeysMarkAWordOfASearch) {
  Do({"open search"});
  auto& word = PuzzleOf<Search::SearchPuzzleScene>().PuzzleCorrectWords.front();
  // Linha runs horizontally and Coluna vertically here: from (0, 0) to Linha 2 and Coluna 1 this
  // presses Right twice and Down once.
  auto walk = [this](Search::SearchTilePosition from, Search::SearchTilePosition to) {
    for (int step = 0; step < std::abs(to.Linha - from.Linha); step++)
      Game.PressKey(to.Linha > from.Linha ? Key::Right : Key::Left);
    for (int step = 0; step < std::abs(to.Coluna - from.Coluna); step++)
      Game.PressKey(to.Coluna > from.Coluna ? Key::Down : Key::Up);
  };
  Do({"gone Cursor", "key Right", "key Left", "key Up", "see Tile-0-0/Cursor"});
  // The back key drops only the begun selection and keeps the cursor, while opening the hint
  // dialog clears both.
  Do({"key Space", "see Snake", "back", "gone Snake", "see Cursor"});
  Do({"key Space", "see Snake", "tap Hint", "tap Close", "gone PowerupConfirmModal", "gone Snake", "gone Cursor"});

  Do({"frames 30", "key Enter", "see Tile-0-0/Cursor"});
  walk({0, 0}, word.FirstTile());
  Do({"key Enter"});
  walk(word.FirstTile(), word.LastTile());
  Do({"key Space", "see Words/Found"});
}

TEST_F(DraggingTest, HintsAloneFindTheLastWordOfASearch) {
  Do({"home", "coins 2000", "restart", "open search", "solve 9"});
  auto letters = PuzzleOf<Search::SearchPuzzleScene>().PuzzleCorrectWords.back().Tiles().size();
  // Each letter of the last word takes one hint. The dialog has to be gone before the next tap can
  // reach the Hint button.
  for (std::size_t hint = 0; hint < letters; hint++) Do({"tap Hint", "tap Pay", "gone PowerupConfirmModal"});
  Do({"wait PuzzleComplete", "expect Result = Solved!"});
}

}
