/*
 * Plays whole games through their input and checks that keys, letters and taps reach the right
 * cell, however closely they follow each other. A test opens a puzzle with script lines given to
 * Do, feeds it through such lines or straight through the Engine's Input, and then reads the
 * puzzle's model, which PuzzleOf finds in the scene tree. How many frames pass between two inputs
 * is part of what is tested, so the tests advance the frames themselves, and a changed wait can
 * turn a test into a different one.
 */
#include "drive/Play.h"
#include "mirel/games/connected/ConnectedPuzzleScene.h"
#include "mirel/games/crossword/CrosswordPuzzleScene.h"
#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"
#include "mirel/games/password/PasswordPuzzleScene.h"
#include "mirel/games/rungle/RunglePuzzleScene.h"
#include "mirel/games/sudoku/SudokuPuzzleScene.h"
#include "mirel/games/wordchain/WordChainPuzzleScene.h"
#include "platform/frame/Engine.h"
#include "platform/text/Culture.h"

namespace Drive {

namespace {

using namespace Mirel;

// Types faster than anyone can see what a letter did.
struct TypingTest : testing::Test {
  // A line that fails ends this helper but not the test that called it, as ASSERT_TRUE only
  // returns from the function it stands in. The rest of the list is skipped, and the test goes on
  // as failed.
  void Do(std::initializer_list<std::string> lines) {
    for (const auto& line : lines) ASSERT_TRUE(Game.Do(line)) << line;
  }
  // The scene must be open already, since the result of the search is dereferenced as it comes. A
  // test that leaves a puzzle and opens it again has to ask again.
  template <class Scene>
  auto& PuzzleOf() {
    return Engine::Current().Tree.Root().FindBelow<Scene>()->Puzzle();
  }
  // Sends one char at a time, so the signs have to be ASCII. Three frames between letters make a
  // burst, and the second after the last one separates this burst from the next.
  void Type(std::string_view signs) {
    for (char sign : signs) {
      Engine::Current().Input.Type({&sign, 1});
      Game.Frames(3);
    }
    Game.Seconds(1);
  }
  // Leaves the letters that are certainly wrong: "123456789" without "5" is "12346789".
  static std::string Without(std::string signs, std::string_view right) {
    std::erase_if(signs, [&](char sign) { return right.contains(sign); });
    return signs;
  }

  // GoogleTest builds a fixture for each test, so each one starts with a game of its own.
  Drive::Play Game{Arguments({"drive", "--size", "270x480"})};
};

}

TEST_F(TypingTest, OneBurstIsOneMistake) {
  Do({"open sudoku"});
  auto& sudoku = PuzzleOf<Sudoku::SudokuPuzzleScene>();
  // The first cell that isn't solved yet. It is kept by reference, so that Correct() below tells
  // what typing has done to it.
  auto& cell = *std::ranges::find(sudoku.Cells, false, &Sudoku::SudokuCell::Correct);
  Do({"tap " + Mirel::Play::Board::TileName(cell.Position.X, cell.Position.Y)});
  // The index counts from 0 and the keys from 1: index 4 is typed as 5, and the other eight digits
  // are the wrong ones.
  auto right = std::to_string(cell.CorrectSymbolIndex + 1), wrong = Without("123456789", right);
  Type(wrong);
  EXPECT_EQ(sudoku.NumeroDeErros(), 1);
  Type(wrong + right);  // the right number counts at once
  EXPECT_EQ(sudoku.NumeroDeErros(), 2);
  EXPECT_TRUE(cell.Correct());

  Do({"open cryptogram"});
  auto& cryptogram = PuzzleOf<Cryptogram::CryptogramPuzzleScene>();
  // At least eight wrong letters remain, whichever is the right one, and together they may cost
  // one mistake.
  Type(Without("etaoinshr", cryptogram.GetSelectedLetter().CharacterNormalized));
  EXPECT_EQ(cryptogram.CurrentMistakes, 1);
}

TEST_F(TypingTest, AWrongLetterHoldsUpNoOtherCell) {
  Do({"open cryptogram"});
  auto& puzzle = PuzzleOf<Cryptogram::CryptogramPuzzleScene>();
  // No frame is asked for between the inputs below and the checks, so the model must take the
  // letter, the move and the next letter at once.
  auto& input = Engine::Current().Input;
  input.Type(Without("QJ", puzzle.GetSelectedLetter().CharacterNormalized));
  input.KeyDown({.Which = Key::Right});
  // Taken after the arrow key, so this is the letter that the selection has moved to.
  auto& next = puzzle.GetSelectedLetter();
  input.Type(next.CharacterNormalized);
  EXPECT_TRUE(next.Revealed);
  EXPECT_EQ(puzzle.CurrentMistakes, 1);
}

// Every key comes in the next frame, whatever the board still shows.
TEST_F(TypingTest, NobodyHasToWaitForTheBoard) {
  // Splits the word by code points instead of bytes, so a letter outside ASCII is sent whole,
  // which Type above can't do.
  auto type = [&](const std::string& word) {
    for (char32_t sign : Letters(word)) {
      Engine::Current().Input.Type(Letters(std::u32string{sign}).ToString());
      Game.Frames(1);
    }
    Engine::Current().Input.KeyDown({.Which = Key::Enter});
    Game.Frames(1);
  };

  Do({"open wordchain"});
  auto& chain = PuzzleOf<WordChain::WordChainPuzzleScene>();
  // The words are copied before the first key, because typing changes which of them are revealed.
  // Those that are revealed from the start aren't typed.
  std::vector<std::string> words;
  for (auto& word : chain.WordsList)
    if (!word.Revealed) words.push_back(word.N);
  for (auto& word : words) type(word);
  Do({"wait PuzzleComplete"});

  Do({"open password"});
  auto& password = PuzzleOf<Password::PasswordPuzzleScene>();
  auto answer = password.CorrectWord().ToString();
  auto others = password.ValidWords();
  // Without the answer among them, the first two guesses are sure to be wrong, and the third has
  // to solve the puzzle.
  std::erase(others, answer);
  for (auto& word : {others.at(0), others.at(1), answer}) type(word);
  Do({"wait PuzzleComplete", "expect Result = \"Solved!\""});
}

TEST_F(TypingTest, WhateverFollowsTheTutorialIsForTheBoard) {
  // The tap goes to a place near the edge, not to a named element. The first and the last letter
  // are looked for, so none may be lost while the tutorial goes away.
  Do({"home", "tap password", "tap Regular", "see Tutorial", "tap 50%,3%"});
  Type("crane");
  Do({"see Tile-0-0/C", "see Tile-4-0/E"});
}

TEST_F(TypingTest, TheEnterThatClosesAWindowIsNotForTheBoard) {
  Do({"open password", "type crane", "tap Help", "see Tutorial"});
  while (Game.Do("see Tutorial")) Do({"key Enter", "frames 30"});
  Do({"see Tile-0-0/C"});
  EXPECT_EQ(PuzzleOf<Password::PasswordPuzzleScene>().AttemptNumber(), 0);
}

// The last letter of a word leads on to the next one, and so does Enter.
TEST_F(TypingTest, EachWordOfACrosswordMayEndWithEnter) {
  Do({"open mini"});
  auto& mini = PuzzleOf<Crossword::CrosswordPuzzleScene>();
  for (auto& cifra : mini.Cifras) {
    // The entries across are enough to fill the grid. After the last letter of each the selection
    // has moved on by itself, so the Enter that follows must not skip an entry, or later words
    // would land in the wrong tiles.
    if (!cifra.IsAcross()) continue;
    for (int index = 0; index < cifra.Length(); index++) Type(mini.TileOf(cifra, index).CorrectLetter);
    Do({"key Enter"});
  }
  Do({"wait PuzzleComplete"});
}

TEST_F(TypingTest, AfterARefusedWordTheNextOneCanBeTyped) {
  // First a whole new word takes the place of the refused one. Then Backspace comes first, and the
  // X in the first tile shows that it took away a letter and not the whole word.
  Do({"open password", "type xxxxx", "key Enter", "type crane", "see Tile-0-0/C", "see Tile-4-0/E"});
  Do({"home", "open password unlimited", "type xxxxx", "key Enter", "key Backspace", "type y", "see Tile-0-0/X"});
}

// Arrow keys and Space, one in each frame.
TEST_F(TypingTest, TheFrameWaitsForMovingTiles) {
  // With times at 0 nothing is pressed, which is the case when the next word lies in the same
  // column or row.
  auto press = [&](Key key, int times = 1) {
    for (; times > 0; times--) {
      Engine::Current().Input.KeyDown({.Which = key});
      Game.Frames(1);
    }
  };

  Do({"open connected"});
  auto& connected = PuzzleOf<Connected::ConnectedPuzzleScene>();
  // Where the cursor is taken to be, counted from the left and from the top. The first press of
  // Right isn't counted, so the steps start from column 0.
  int x = 0, row = 0;
  press(Key::Right);
  for (int group : {1, 2, 3, 4}) {
    for (auto& word : connected.AllWords()) {
      if (word.GroupNumber != group) continue;
      // CurrentY counts from the bottom and the cursor's row from the top: with a GroupSize of 4,
      // CurrentY 3 is row 0.
      int wordRow = Connected::ConnectedPuzzle::GroupSize - 1 - word.CurrentY;
      press(word.CurrentX > x ? Key::Right : Key::Left, std::abs(word.CurrentX - x));
      press(wordRow > row ? Key::Down : Key::Up, std::abs(wordRow - row));
      x = word.CurrentX, row = wordRow;
      Engine::Current().Input.Type(" ");
      Game.Frames(1);
    }
    press(Key::Enter);
    // The places of the remaining words are read anew for the next group, so the group has to be
    // found before the loop goes on.
    ASSERT_TRUE(Game.WaitFor([&] { return connected.GroupOf(group).Found; }));
    // After group 1 a cursor in row 0 counts as being in row 1, while one in row 3 stays there.
    row = std::max(row, group);  // the group has moved to the top
  }
  Do({"wait PuzzleComplete", "expect Result = \"Solved!\""});

  // One tile is exchanged with the next, and back again.
  Do({"open hashtag"});
  // Three arrows lead to a tile. Enter, Up, Enter exchanges it with the one above, and Enter,
  // Down, Enter brings it back, so two moves are spent.
  for (auto key :
       {Key::Right, Key::Down, Key::Right, Key::Enter, Key::Up, Key::Enter, Key::Enter, Key::Down, Key::Enter})
    press(key);
  Do({"expect Moves = \"Moves left: 10\""});
}

// The player aimed before it moved.
TEST_F(TypingTest, APressOnAMovingCardIsForTheOneThatLayThere) {
  Do({"open connected"});
  auto& words = PuzzleOf<Connected::ConnectedPuzzleScene>().AllWords();
  // Copies that keep the old places, while words refers to the live list. Comparing the two shows
  // which card has moved.
  std::vector<Connected::ConnectedWord> others;
  std::map<int, Vec2> pixels;
  for (auto& word : words) {
    auto tile = Mirel::Play::Board::TileName(word.Index, 0);
    // Aimed at before Enter is pressed, so these are the pixels where the cards lay at first.
    pixels[word.Index] = Game.Aim(tile);
    word.GroupNumber == 1 ? Do({"tap " + tile}) : others.push_back(word);
  }
  Engine::Current().Input.KeyDown({.Which = Key::Enter});
  Game.Seconds(0.85f);

  auto place = [](auto& word) { return std::pair(word.CurrentX, word.CurrentY); };
  // Looks up the live word by its Index, which therefore has to be its place in the list too.
  auto moving = std::ranges::find_if(others, [&](auto& word) { return place(word) != place(words[word.Index]); });
  ASSERT_NE(moving, others.end());
  // The pixel is the old one, but the card that lay there must be selected, not one that has
  // arrived since.
  Game.TapAt(pixels[moving->Index]);
  Game.Seconds(1);
  EXPECT_EQ(words[moving->Index].State, Connected::ConnectedWordState::Selected);
}

TEST_F(TypingTest, TheHeaderListensWhileTheBoardIsBusy) {
  for (auto* button : {"Help", "Gear"}) {
    Do({"open password unlimited", "type crane"});
    // The button is located first, so that nothing but the tap follows Enter while the board is
    // busy with the word.
    Vec2 pixel = Game.Aim(button);
    Engine::Current().Input.KeyDown({.Which = Key::Enter});
    Game.TapAt(pixel);
    Do({button == std::string("Help") ? "see Tutorial" : "see MoreSettings", "home"});
  }
}

// A cat on the keyboard doesn't cost a whole grid.
TEST_F(TypingTest, AHeldBackspaceEmptiesOneWord) {
  Do({"open mini"});
  auto& mini = PuzzleOf<Crossword::CrosswordPuzzleScene>();
  auto letters = [&] { return std::ranges::count(mini.Tiles, false, &Crossword::Tile::Empty); };
  Type(std::string(30, 'x'));
  auto typed = letters();
  // The first event is a real press and the other 29 are repeats, as from a key that is held down.
  for (int i = 0; i < 30; i++) Engine::Current().Input.KeyDown({.Which = Key::Backspace, .Repeats = i > 0});
  EXPECT_LT(letters(), typed);
  // At most the letters of one entry may be gone, and the check before it makes sure that some
  // are.
  EXPECT_GE(letters(), typed - mini.SelectedCifra().Length());
}

// Only the new letter is asked for, but many type the whole word.
TEST_F(TypingTest, AWholeWordClimbsRungle) {
  Do({"open rungle"});
  auto& puzzle = PuzzleOf<Rungle::RunglePuzzleScene>();
  // The remainder keeps the tile within the word: with 5 letters, a changed letter at 4 and 2
  // tiles aside, tile 6 becomes tile 1.
  auto select = [&](int tile) { Do({"tap " + Mirel::Play::Board::TileName(tile % puzzle.Tamanho, 0)}); };
  // The word is typed from the tile of the changed letter and from one and two tiles beside it,
  // and must count each time.
  for (int tilesAside : {0, 1, 2}) {
    int words = puzzle.WordsCompleted;
    select(puzzle.FaseAtual().LetraTrocadaIndice + tilesAside);
    Type(puzzle.FaseAtual().Resposta);
    EXPECT_EQ(puzzle.WordsCompleted, words + 1);
  }
  EXPECT_EQ(puzzle.CurrentMistakes, 0);

  select(0);
  Type(Without("aeiourstln", puzzle.FaseAtual().Resposta));
  EXPECT_EQ(puzzle.CurrentMistakes, 1);
  // Types the first letter of the answer if the changed letter stands further on, and nothing if
  // it is the first itself. Either way one more mistake is the most it may cost.
  Type(puzzle.FaseAtual().Resposta.substr(0, puzzle.FaseAtual().LetraTrocadaIndice ? 1 : 0));
  EXPECT_LE(puzzle.CurrentMistakes, 2);
}

TEST_F(TypingTest, AnEntryThatThePlayerThoughtAboutAndLeftIsSkipped) {
  Do({"open crossword"});
  auto& statistics = PuzzleOf<Crossword::CrosswordPuzzleScene>().AnalyticsStatistics;
  // Three seconds on an entry count as thinking about it. The two quick taps afterwards leave
  // entries at once and must not add a skip.
  Game.Seconds(3);
  Do({"tap NextClue"});
  EXPECT_EQ(statistics.TotalSkips(), 1);
  Do({"tap NextClue", "tap NextClue"});
  EXPECT_EQ(statistics.TotalSkips(), 1);
}

// The tooltip tells how others did. It closes, and the letter that closed it counts.
TEST_F(TypingTest, NobodyHasToWaitForTheTooltip) {
  // The settings are changed before the restart, so the game starts with them.
  Do({"config AbTests.ShowCompletionPercentage = true", "config Puzzle.DailyPuzzleStatisticsMininimoJogos = 0",
      "restart", "home", "tap password", "tap Regular", "tap Close", "see StatisticsTooltip"});
  Engine::Current().Input.KeyDown({});
  Type("a");
  Do({"expect Tile-0-0/Letter = A"});
}

// The letters were typed after the player had left, and the board was still busy.
TEST_F(TypingTest, LeavingForgetsWhatIsTypedAfterIt) {
  Do({"open wordchain"});
  auto& input = Engine::Current().Input;
  auto press = [&](Key key) {
    input.KeyDown({.Which = key});
    input.KeyUp(key);
    Game.Frames(1);
  };
  // The word and its Enter come without a frame between them, and Escape one frame later. The word
  // must still count, but not the letters after Escape.
  input.Type(PuzzleOf<WordChain::WordChainPuzzleScene>().GetCurrentWord().N);
  press(Key::Enter);
  press(Key::Escape);
  input.Type("xxxxxxxxxxxx");
  press(Key::Enter);
  Do({"wait Tab", "open wordchain"});
  // The puzzle has been opened a second time, so it is fetched from the new scene. The solved word
  // must have been kept, without a mistake from the x's.
  auto& puzzle = PuzzleOf<WordChain::WordChainPuzzleScene>();
  EXPECT_TRUE(puzzle.WordsList[1].Revealed);
  EXPECT_EQ(puzzle.CurrentMistakes, 0);
}

}
