/*
 * Types, taps, erases and reveals in small crosswords and compares the grid and the cursor with
 * what is expected. After plays a string of moves in a 3 by 3 grid, and Shown and Cursor turn the
 * outcome into text. Much of the rest is about letters that stand already, where a typed letter
 * may be a new one or repeat one in the grid, and only later letters may tell. Seeded random runs
 * look for play that leaves a wrong letter behind, and the last tests cover how entries are
 * numbered, placed and split into words.
 */
#include "mirel/games/crossword/SmallCrossword.h"
#include "pelto/json/NodraConverter.h"
#include "platform/text/Culture.h"

namespace Mirel::Crossword {

namespace {

// A letter is typed, < erases, ] and [ go to the next and the last entry, ? reveals, + switches auto-check on, and a
// digit taps that tile, counted row by row from 1.
CrosswordPuzzle After(std::string_view moves) {
  // The columns are entries too: COW, ARE and TED. The cursor starts on tile 1, across.
  auto puzzle = SmallCrossword({"CAT", "ORE", "WED"});
  for (char move : moves) {
    if (std::isalpha(move)) puzzle.HandleInput(std::string(1, move));
    // Tile 6 gives 5 % 3 = 2 and 5 / 3 = 1, the last tile of the middle row.
    if (std::isdigit(move)) puzzle.HandleTileSelection({(move - '1') % 3, (move - '1') / 3});
    if (move == '<') puzzle.HandleEraseInput();
    if (move == ']') puzzle.SelectNextCifra();
    if (move == '[') puzzle.SelectPreviousCifra();
    if (move == '?') puzzle.RevealTile();
    if (move == '+') puzzle.ToggleAutoCheck(true);
  }
  return puzzle;
}

// Validated letters are capitals.
std::string Shown(const CrosswordPuzzle& puzzle) {
  std::string rows;
  for (auto& tile : puzzle.Tiles) {
    // A space goes before each row but the first.
    if (!rows.empty() && tile.Coordinates.X == 0) rows += ' ';
    rows += tile.Empty() ? "." : tile.Validated ? tile.AssignedLetter : ToCultureLower(tile.AssignedLetter);
  }
  return rows;
}

std::string Cursor(const CrosswordPuzzle& puzzle) {
  auto [x, y] = puzzle.SelectedTile().Coordinates;
  // Counts tiles from 1 like the digits in After, but by the puzzle's own width: X 0 and Y 1 are
  // tile 6 in a grid five wide.
  return fmt::format("{} {}", y * puzzle.Width + x + 1, puzzle.SelectedCifra().IsAcross() ? "across" : "down");
}

}

// Entries follow each other across first, then down, and wrap around at both ends, so [ at the
// start leads to 3 down. A typed letter moves on to the next empty tile of the word: in 2at1x the
// x goes from tile 1 straight to 4. In a word that was full already it moves just one tile, as in
// xyz1c.
TEST(CrosswordPuzzle, Moves) {
  struct {
    // Erasing passes over validated letters: in c?< the revealed A stays and the c before it goes.
    // A complete, right word isn't erased either, so cat< only steps back to tile 3. Auto-check
    // looks at both directions: +c4o7w types in rows but validates COW downwards.
    const char *Moves, *Grid, *Cursor;
  } cases[] = {
      // Choosing
      {"1", "... ... ...", "1 down"},
      {"15", "... ... ...", "5 down"},
      {"[", "... ... ...", "3 down"},
      {"4ore1]", "... ore ...", "7 across"},
      // Typing
      {"cat", "cat ... ...", "4 across"},
      {"2x1c", "cx. ... ...", "3 across"},
      {"3t", "..t ... ...", "4 across"},
      {"2at1x", "xat ... ...", "4 across"},
      {"xyz1xyz", "xyz ... ...", "4 across"},
      {"cx1c", "cx. ... ...", "3 across"},
      {"c3c2x", "cxc ... ...", "4 across"},
      {"xyz1c", "cyz ... ...", "2 across"},
      {"xatorewed", "xat ore wed", "1 down"},
      {"9d1xatorewed", "xat ore wed", "1 down"},
      // Erasing
      {"ca<", "c.. ... ...", "2 across"},
      {"cat2<", "c.t ... ...", "2 across"},
      {"cat<", "cat ... ...", "3 across"},
      {"cat7<", "cat ... ...", "6 across"},
      {"2a1c<", "c.. ... ...", "2 across"},
      {"4o1cax<t", "cat o.. ...", "5 across"},
      {"<", "... ... ...", "9 down"},
      {"c?<", ".A. ... ...", "1 across"},
      {"+cat<", "CAT ... ...", "9 down"},
      // Checking
      {"+cax", "cax ... ...", "4 across"},
      {"catxre+", "CAT xre ...", "7 across"},
      {"+c4o7w", "C.. O.. W..", "8 across"},
      {"+cat1x", "CAT ... ...", "4 across"},
      // Revealing
      {"x1?", "C.. ... ...", "2 across"},
      {"ca?", "caT ... ...", "4 across"},
      {"?1?", "C.. ... ...", "1 across"},
      {"+ca?", "CAT ... ...", "4 across"},
      // Solved
      {"catorewedx<?", "cat ore wed", "1 down"},
  };
  for (auto [moves, grid, cursor] : cases) {
    auto puzzle = After(moves);
    EXPECT_EQ(Shown(puzzle), grid) << moves;
    EXPECT_EQ(Cursor(puzzle), cursor) << moves;
  }
}

// A player may type the whole word or just the letters that are missing, and both have to end in
// the same grid. It is hardest where the word repeats itself: after AN____ the letters AN may be
// the two that stand or the next two of ANANAS.
TEST(CrosswordPuzzle, TakesTheWholeWordOrItsMissingLetters) {
  struct {
    std::string Shown, Whole, Missing;
  } cases[] = {
      {"A___", "AXLE", "XLE"}, {"__NOI", "HANOI", "HA"}, {"A____", "AARDE", "ARDE"},
      {"E__", "EEN", "EN"},    {"_E_", "EEN", "EN"},     {"AN____", "ANANAS", "ANAS"},
  };
  for (auto& [shown, whole, missing] : cases)
    for (auto& typed : {whole, missing}) {
      // The second word is only there to catch the QQ typed at the end. They show that the cursor
      // left the first word at the right moment, neither a letter early nor late.
      auto puzzle = SmallCrossword({whole, std::string(whole.size(), 'Z')});
      for (std::size_t i = 0; i < shown.size(); i++)
        if (shown[i] != '_') puzzle.Tiles[i].Reveal();
      // The tiles were revealed directly, without moving the cursor. Leaving the word and coming
      // back selects it anew with those letters in place.
      puzzle.SelectNextCifra();
      puzzle.SelectPreviousCifra();
      for (char letter : typed + "QQ") puzzle.HandleInput({&letter, 1});
      EXPECT_EQ(ToCultureUpper(Shown(puzzle)), whole + " QQ" + std::string(whole.size() - 2, '.')) << shown << typed;
    }
}

// '.' is a pause, and '>' is Enter, which goes on to the next word unless the last letter has just done so.
TEST(CrosswordPuzzle, TakesLettersThatStandAlready) {
  // FAR completes the word because the M stands already, so the cursor goes on. An M that follows
  // at once may be the end of FARM or the start of MICE: FARMIC and FARMMIC both give MIC, and
  // FARMGO gives GO. After a pause the M belongs to the next word, whatever that is. Wrong words
  // are read the same way, as ALARM is for ALONE.
  struct {
    const char *Answer, *Shown, *Next;
    // Counts from 0, unlike the number in Cursor.
    int Tile;
    const char *Keys, *Rows, *Cursor;
  } cases[] = {
      {"ALIEN", "AL___", "MOUSE", 3, "L", "AL.L. .....", "5 across"},
      {"ALIEN", "AL___", "MOUSE", 2, "L", "ALL.. .....", "4 across"},
      {"ALONE", "AL___", "MOUSE", 2, "ARM", "ALARM .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "ALARM", "ALARM .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "ALONE", "ALONE .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "ONE", "ALONE .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "OLO", "ALOLO .....", "6 across"},
      {"FARM", "___M", "MICE", 0, "FAR.MIC", "FARM MIC.", "8 across"},
      {"FARM", "___M", "GOAT", 0, "FAR.M", "FARM M...", "6 across"},
      {"FARM", "___M", "MICE", 0, "FARMMIC", "FARM MIC.", "8 across"},
      {"FARM", "___M", "MICE", 0, "FARMIC", "FARM MIC.", "8 across"},
      {"FARM", "___M", "GOAT", 0, "FARMGO", "FARM GO..", "7 across"},
      {"FARM", "___M", "GOAT", 0, "FARM", "FARM ....", "5 across"},
      {"FARM", "___M", "GOAT", 0, "FARM>", "FARM ....", "5 across"},
      {"FARM", "____", "GOAT", 0, "FARM>", "FARM ....", "5 across"},
      {"FARM", "____", "GOAT", 0, "FARM.>", "FARM ....", "5 down"},
      {"FARM", "___M", "MICE", 0, "FARQ<MMIC", "FARM MIC.", "8 across"},
      {"FARM", "FA__", "MICE", 2, "FO<<ARM", "FARM ....", "5 across"},
      {"ALONE", "AL___", "MOUSE", 2, "AL?NE", "ALONE .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "AL?ALONE", "ALONE .....", "6 across"},
      {"FEAT", "____", "GOAT", 0, "F?AT", "FEAT ....", "5 across"},
      {"FEAT", "____", "GOAT", 0, "F?EAT", "FEAT ....", "5 across"},
      {"FEAT", "____", "GOAT", 0, "F?FEAT", "FEAT ....", "5 across"},
      {"SLASH", "_LA__", "MOUSE", 0, "?LASH", "SLASH .....", "6 across"},
      {"SLASH", "_LA__", "MOUSE", 0, "?SLASH", "SLASH .....", "6 across"},
      {"SLASH", "_LA__", "MOUSE", 0, "?SH", "SLASH .....", "6 across"},
      {"FARM", "F_RM", "GOAT", 1, "?R", "FARM R...", "6 across"},
      {"EATEN", "EA__N", "EMITS", 2, "EA?ENEMI", "EATEN EMI..", "9 across"},
      {"ATLAS", "AT__S", "MOUSE", 2, "?ATLASMOU", "ATLAS MOU..", "9 across"},
      {"AARDE", "_A___", "MOUSE", 0, "?AARDE", "AARDE .....", "6 across"},
      {"TOTAL", "___A_", "MOUSE", 0, "T?TAL", "TOTAL .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "AX<LONE", "ALONE .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "AX<RM", "ALARM .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "AL<ALONE", "ALONE .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "ALERT<<<<ALONE", "ALONE .....", "6 across"},
      {"ALONE", "AL___", "MOUSE", 2, "ERT<<<<ONE", "ALONE .....", "6 across"},
      {"ALONE", "_____", "MOUSE", 0, "ALONX<ALONE", "ALONE .....", "6 across"},
      {"ALONE", "_____", "MOUSE", 0, "ALONX<E", "ALONE .....", "6 across"},
      {"AARDE", "AA___", "MOUSE", 2, "AA<AARDE", "AARDE .....", "6 across"},
      {"ANODE", "__O__", "MOUSE", 0, "ANX<ANODE", "ANODE .....", "6 across"},
      {"ANODE", "__O__", "MOUSE", 0, "ANX<ODE", "ANODE .....", "6 across"},
      {"ANODE", "__O__", "MOUSE", 0, "ANX<DE", "ANODE .....", "6 across"},
      {"ONION", "ONIO_", "MOUSE", 4, "ONIONMOU", "ONION MOU..", "9 across"},
      {"ONION", "ONIO_", "MOUSE", 4, "NMOU", "ONION MOU..", "9 across"},
      {"FARM", "FARM", "MICE", 4, "F", "FARM F...", "6 across"},
  };
  for (auto& [answer, shown, next, tile, keys, rows, cursor] : cases)
    for (bool cameBack : {false, true}) {
      auto puzzle = SmallCrossword({answer, next});
      // Reveals letters in the first row only; the second word starts out empty.
      for (int i = 0; i < puzzle.Width; i++)
        if (shown[i] != '_') puzzle.Tiles[i].Reveal();
      Coordinates place{tile % puzzle.Width, tile / puzzle.Width};
      puzzle.HandleTileSelection(place);
      // Tapping the selected tile turns the direction. A new puzzle has tile 0 selected, so the
      // first tap there turns it down and this one turns it back across.
      if (!puzzle.SelectedCifra().IsAcross()) puzzle.HandleTileSelection(place);
      // A puzzle that was stored and read back has to take the same keys in the same way, so each
      // case runs with and without the round trip.
      if (cameBack) puzzle = *NodraConverter().ToObject<CrosswordPuzzle>(NodraConverter().ToNodra(puzzle));
      puzzle.SetupPuzzle(/*autoCheckOn=*/false);

      for (char key : std::string_view(keys)) {
        if (std::isalpha(key)) puzzle.HandleInput({&key, 1});
        if (key == '<') puzzle.HandleEraseInput();
        if (key == '?') puzzle.RevealTile();
        // The result doesn't matter here, but the call has an effect: in FARM> the Enter is
        // absorbed, while in FARM.> the pause has used that up and Enter moves on to the first
        // down entry, whose first empty tile is 5.
        if (key == '.') puzzle.EndCifraBefore();
        if (key == '>' && !puzzle.EndCifraBefore()) puzzle.SelectNextCifra();
      }
      EXPECT_EQ(ToCultureUpper(Shown(puzzle)), rows) << shown << ' ' << keys;
      EXPECT_EQ(Cursor(puzzle), cursor) << shown << ' ' << keys;
    }
}

// Bombs can open a letter in the middle of a word that is half typed. The player may then type the
// word from its start, go on from LO, or fill in just the gaps, and LOTUS has to come out each
// time.
TEST(CrosswordPuzzle, TakesTheWordInAnyWayAfterABomb) {
  for (unsigned seed = 0; seed < 20; seed++)
    for (std::string shown : {"LO___", "LOL__"})  // the second L repeats the first
      for (std::string typed : {"LOTUS", "TUS", "missing"}) {
        std::mt19937 random(seed);
        auto puzzle = SmallCrossword({"LOTUS", "MOUSE"});
        for (int i : {0, 1}) puzzle.Tiles[i].Reveal();
        puzzle.HandleTileSelection({2, 0});
        // Typed and not revealed, so this L is wrong in its place, but it may also be the start of
        // LOTUS typed from the beginning.
        if (shown[2] == 'L') puzzle.HandleInput("L");
        puzzle.LetterBomb(/*bombSize=*/2, random);
        // Two letters over two rows put one into the first, so just one of T, U and S stands now
        // and the other two are left to type.
        if (typed == "missing") typed = puzzle.Tiles[2].Validated ? "US" : puzzle.Tiles[3].Validated ? "TS" : "TU";
        for (char letter : typed) puzzle.HandleInput({&letter, 1});
        EXPECT_TRUE(puzzle.Correct(puzzle.Cifras[0])) << shown << ' ' << typed << ' ' << Shown(puzzle);
        // Covers the second row as well, where a letter that ran over from the first word would
        // show up.
        EXPECT_TRUE(std::ranges::none_of(puzzle.Tiles, &Tile::WronglyAssigned)) << shown << ' ' << typed;
      }
}

// Across and down hold the same four words here, so each letter typed also belongs to a crossing
// word. Words fill up out of turn, and the cursor often enters one that is partly or wholly there.
TEST(CrosswordPuzzle, SpoilsNoWordOfAFastTypist) {
  for (unsigned seed = 0; seed < 200; seed++) {
    std::mt19937 random(seed);
    // Odd seeds type each word from its first letter, even ones only the empty tiles from the
    // cursor on.
    bool typesWholeWords = seed % 2;
    auto puzzle = SmallCrossword({"CARD", "AREA", "REAR", "DART"});
    while (!puzzle.PuzzleFinished()) {
      if (random() % 4 == 0) puzzle.SelectNextCifra();
      // Taken before typing, because the last letter of a word moves the selection on.
      const Cifra& word = puzzle.SelectedCifra();
      for (int i = typesWholeWords ? 0 : puzzle.SelectedTileIndex(); i < word.Length(); i++)
        if (auto& tile = puzzle.TileOf(word, i); typesWholeWords || tile.Empty())
          puzzle.HandleInput(std::string(tile.CorrectLetter));
      ASSERT_TRUE(std::ranges::none_of(puzzle.Tiles, &Tile::WronglyAssigned)) << word.Answer << ' ' << seed;
    }
  }
}

// The x in the corner spoils both CAT and COW, which leaves four of the six entries right. With
// auto-check on, the same full grid is no longer reported as complete but wrong.
TEST(CrosswordPuzzle, Outcomes) {
  struct {
    const char* Moves;
    bool Solved, FullButWrong;
    std::size_t RightEntries;
  } cases[] = {
      {"cat", false, false, 1},
      {"catorewed", true, false, 6},
      {"xatorewed", false, true, 4},
      {"xatorewed+", false, false, 4},
  };
  for (auto [moves, solved, fullButWrong, rightEntries] : cases) {
    auto puzzle = After(moves);
    EXPECT_EQ(puzzle.PuzzleFinished(), solved) << moves;
    EXPECT_EQ(puzzle.IsCompletedButNotFinished(), fullButWrong) << moves;
    EXPECT_EQ(puzzle.GetCorrectCifrasId().size(), rightEntries) << moves;
  }
}

TEST(CrosswordPuzzle, AHardOneIsNeverChecked) {
  auto puzzle = After("ca");
  puzzle.PuzzlePlayMode = PuzzlePlayMode::DailyHard;
  // Asks for auto-check, which this mode overrules: CAT is complete and right after the next
  // letter, yet it stays unvalidated.
  puzzle.SetupPuzzle(true);
  EXPECT_FALSE(puzzle.HandleInput("t").NewCifraValidated);
  EXPECT_EQ(Shown(puzzle), "cat ... ...");
}

TEST(CrosswordPuzzle, CountsInTheStatisticsOfItsDifficulty) {
  auto puzzle = SmallCrossword({"AT", "NO"});
  puzzle.Difficulty = Wire::CrosswordDifficulty::Hard;
  EXPECT_EQ(puzzle.StatisticType(), CrosswordStatisticType::Hard);
  puzzle.Difficulty = {};
  // The default value belongs to no statistic, so it is refused rather than counted under another
  // difficulty.
  EXPECT_THROW(puzzle.StatisticType(), std::out_of_range);
}

// Empty tiles come before wrong letters, and right ones are left alone. After xxxore a bomb of 4
// opens the three gaps in the last row and then one x. After catorewe only one gap is left, so a
// bomb of 5 opens a single tile.
TEST(CrosswordPuzzle, TheBombSpreadsItsLettersAndFillsGapsFirst) {
  struct {
    const char* Moves;
    int Size;
    std::array<int, 3> RevealedByRow;
  } cases[] = {
      {"", 3, {1, 1, 1}},          {"cat", 4, {0, 2, 2}},      {"xxxore", 4, {1, 0, 3}},
      {"xxxxxxxxx", 3, {1, 1, 1}}, {"catorewe", 5, {0, 0, 1}}, {"", 0, {0, 0, 0}},
  };
  std::mt19937 random;
  for (auto [moves, size, expected] : cases)
    for (int attempt = 0; attempt < 20; attempt++) {
      auto puzzle = After(moves);
      puzzle.LetterBomb(size, random);
      std::array<int, 3> revealed{};
      // Auto-check is off in these moves, so a validated tile can only come from the bomb.
      for (auto& tile : puzzle.Tiles) revealed[tile.Coordinates.Y] += tile.Validated;
      ASSERT_EQ(revealed, expected) << moves;
    }
}

// The steps build on each other in one puzzle. From tile 2 the cursor passes the block on 3 and
// lands on 4. The first step down only turns the direction, the second moves to 4 + 5 = 9, and the
// third stays there at the edge.
TEST(CrosswordPuzzle, ArrowsTurnFirstAndJumpOverBlocks) {
  auto puzzle = SmallCrossword({"AT#BE", "NO#YE"});
  struct {
    CifraDirection Direction;
    int Step;
    const char* Cursor;
  } steps[] = {
      {CifraDirection::Across, -1, "1 across"}, {CifraDirection::Across, +1, "2 across"},
      {CifraDirection::Across, +1, "4 across"}, {CifraDirection::Down, +1, "4 down"},
      {CifraDirection::Down, +1, "9 down"},     {CifraDirection::Down, +1, "9 down"},
  };
  for (auto [direction, step, cursor] : steps) {
    puzzle.MoveCursor(direction, step);
    EXPECT_EQ(Cursor(puzzle), cursor);
  }
}

TEST(CrosswordGrid, OrdersAndNumbersItsEntries) {
  CrosswordGrid grid = SmallCrossword({"#AT", "ORE", "WE#"});
  std::string entries;
  for (auto& cifra : grid.Cifras) entries += fmt::format("{}{} ", grid.NumberOf(cifra), cifra.Answer);
  // Down entries follow their columns and not their numbers, so 3OW comes before 1ARE. A and O
  // each start two entries, which share a number.
  EXPECT_EQ(entries, "1AT 3ORE 4WE 3OW 1ARE 2TE ");
}

TEST(CrosswordGrid, RefusesEntriesThatDontFit) {
  using enum Wire::DirectionModel;
  // The grid is two tiles wide and high: the first place lies outside it, and from the second the
  // N would fall beyond its edge.
  for (Wire::PositionModel place : {Wire::PositionModel{-1, 1, Horizontal}, {1, 1, Horizontal}, {0, 0, Vertical}}) {
    Wire::CrosswordModel model{.Dimensao = {2, 2}};
    model.Cifras = {{.RespostaNormalizada = "at"}, {.RespostaNormalizada = "an", .Position = place}};
    EXPECT_THROW(CrosswordGrid::From(model, Culture::Invariant()), std::logic_error);
  }
}

TEST(Cifra, KnowsWhereWordsStart) {
  struct {
    const char* Answer;
    // Counts letters only, without spaces, hyphens or apostrophes, and leaves out the first word:
    // LEFT-HAND SIDE gives 4 for the H and 8 for the S.
    std::vector<int> Starts;
  } cases[] = {{"ICE CREAM", {3}}, {"DON’T", {}}, {"LEFT-HAND SIDE", {4, 8}}, {"ROCK 'N' ROLL", {4, 5}}};
  for (auto& [answer, starts] : cases) EXPECT_EQ(Cifra{.Answer = answer}.GetIndexesDeFimDePalavra(), starts) << answer;
}

}
