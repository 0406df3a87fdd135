/*
 * Reads a stored sample of each puzzle class into an object, writes it out again and expects the
 * same members with the same values. A table pairs each class with its sample, and the members
 * that the classes share are kept once, in Common, and added before reading. No game is played
 * here: the samples are small, and their words and counts don't have to make up a puzzle that
 * could be solved.
 */
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "mirel/games/crossword/CrosswordPuzzle.h"
#include "mirel/games/cryptogram/CryptogramPuzzle.h"
#include "mirel/games/hashtag/HashtagPuzzle.h"
#include "mirel/games/password/PasswordPuzzle.h"
#include "mirel/games/permuto/PermutoPuzzle.h"
#include "mirel/games/rungle/RunglePuzzle.h"
#include "mirel/games/search/SearchPuzzle.h"
#include "mirel/games/secretword/SecretWordPuzzle.h"
#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "mirel/games/tangle/TanglePuzzle.h"
#include "mirel/games/wordchain/WordChainPuzzle.h"
#include "pelto/json/NodraConverter.h"

namespace Mirel {

namespace {

// What all of them have.
constexpr const char* Common = R"({
  "Id": "00000000-0000-0000-0000-000000000001", "PuzzleId": "00000000-0000-0000-0000-000000000002",
  "Assinatura": "00000000-0000-0000-0000-000000000003", "Date": "2026-12-16T00:00:00", "Language": "en",
  "Country": "us", "PuzzlePlayMode": 2, "LastTimeOpened": "2026-12-16T12:00:00Z", "GaveUp": false,
  "ElapsedTime": "00:01:05"})";

// Goes from text to object and back to JSON. The class is a template argument while the sample is
// a plain text, so the instances for different classes have the same signature and fit into one
// table.
template <class Puzzle>
void ExpectKept(const char* sample) {
  // The checks are the same for each class, so a failure is told apart by the name under which the
  // puzzle is stored.
  SCOPED_TRACE(Puzzle::StoreName);
  auto document = Json::parse(sample);
  // Adds the shared members at the top level, where they would replace members of the same name.
  // Nested objects are left alone: an entry of a crossword keeps its own Id, although Common has
  // an Id as well.
  document.update(Json::parse(Common));

  NodraConverter converter;
  auto puzzle = converter.ToObject<Puzzle>(document);
  // Tells why the sample couldn't be read, and returns before the empty result is dereferenced.
  // That ends the check of this class, not the whole test.
  ASSERT_TRUE(puzzle) << puzzle.error().ToString();
  using InAnyOrder = nlohmann::json;
  // The default JSON type of nlohmann sorts its members, so their order doesn't matter, while the
  // order within a list still does. The comparison works both ways. If Seed were renamed, the old
  // name would be missing from the output and the new one would be too much, and either is enough
  // to fail. A member that is new in a class and gets written also fails until the sample has it.
  // Numbers are compared by value, so 30 would match the 30.0 of ExtraTime.
  EXPECT_EQ(InAnyOrder(converter.ToNodra(*puzzle)), InAnyOrder(document));
}

}

// A begun puzzle outlives a new version of the game only if its members keep their names.
TEST(StoredPuzzles, AreReadAndWrittenAsTheyWere) {
  // One class with its sample. The class itself appears just in the function, which is the
  // instance of ExpectKept made for it.
  struct Case {
    // Has the name of the template above, but is a pointer to one instance of it, so the table
    // needs no common base class for the puzzles.
    void (*ExpectKept)(const char* sample);
    // Holds what the class has beyond Common. Names are written exactly as they are stored,
    // including a leading underscore and the mixed languages, because those are what a saved
    // puzzle is read by.
    const char* Sample;
  };
  // A renamed member should be carried over for puzzles already saved, not just renamed in its
  // sample. The mini crossword takes the sample of the first entry, so the large crossword has to
  // stay first or the index has to change. Empty lists are written out too, as the comparison
  // expects them back. Some values show how a type is stored: an enum as its number, a span of
  // time as "00:00:05", an empty letter as the character zero, and the positions in PositionStates
  // as text, since JSON has no other keys. The words of a connected puzzle stand in full both in
  // _allWords and in _boardGrid.
  static const Case cases[] = {
      {ExpectKept<Crossword::CrosswordPuzzle>, R"({
         "Width": 1, "Height": 1, "Size": 10, "Difficulty": 10, "GridId": "00000000-0000-0000-0000-000000000004",
         "_cifras": [{"Id": "00000000-0000-0000-0000-000000000005", "CifraId": "00000000-0000-0000-0000-000000000006",
           "Hint": "The first letter", "Answer": "a", "NormalizedAnswer": "A", "SelectedTileIndex": 0,
           "Transform": {"Coordinates": {"x": 0, "y": 0}, "Direction": 1}}],
         "_tiles": [{"CorrectLetter": "A", "AssignedLetter": "B", "Validated": false, "Coordinates": {"x": 0, "y": 0},
           "Number": 1, "ShowLeftArrows": false, "ShowTopArrows": false}],
         "AnalyticsStatistics": {"Id": "00000000-0000-0000-0000-000000000007",
           "CifrasAnalyticsStatistics": [{"CifraId": "00000000-0000-0000-0000-000000000006",
             "TimeSpentOnCifra": "00:00:05", "SolveOrder": 0, "PowerUpsUseCount": 0, "Skips": 1, "WrongGuesses": 1}],
           "StartedDateTimeOffset": "2026-12-16T12:00:00+00:00", "FinishedDateTimeOffset": "0001-01-01T00:00:00+00:00",
           "TimesAppLostFocus": 0},
         "CompletedButNotFinishedEventSent": true, "SelectedCifraIndex": 0, "AutoCheckUnlocked": false, "UsouPowerUp": false,
         "UsouValidacao": true})"},
      {ExpectKept<Crossword::CrosswordPuzzleMini>, cases[0].Sample},
      {ExpectKept<Sudoku::SudokuPuzzle>, R"({
         "_cells": [{"Position": {"X": 0, "Y": 0, "CellGroup": 1}, "State": 3, "CorrectSymbolIndex": 4,
           "AttemptedSymbolIndex": -1, "_anotacao": [2, 4]}],
         "SubGridSize": 3, "NumerosPreenchidos": 2, "NumerosAnotados": 2, "NumerosValidados": 1, "UsouDicas": true,
         "_limiteDeErros": 2, "_numeroDeErros": 1, "MoreMistakes": 2})"},
      {ExpectKept<Permuto::PermutoPuzzle>, R"({
         "CorrectWords": [{"NormalizedWord": "a", "Word": "à", "FirstTilePosition": {"X": 0, "Y": 0}, "Orientation": 2}],
         "Tiles": [{"Letter": "a", "Position": {"X": 0, "Y": 0}, "Filled": false}],
         "Seed": "at", "Letters": [{"Letter": "t"}, {"Letter": "a"}], "FoundBonusWords": [{"W": "at", "N": "at"}],
         "InputInvalidWords": {"ta": 2}, "WordAttemptsList": [], "CompletedInOrder": false, "Color": 2, "PowerUpUsed": 1,
         "BonusWordClickNumber": 3, "TilePaidFor": true})"},
      {ExpectKept<Connected::ConnectedPuzzle>, R"({
         "Initialized": true, "AllWordsRevealed": false, "AllGroupsRevealed": true, "LastRevealedWordIndex": -1,
         "MoreMovesValue": 2, "MoreMovesBought": 2, "BaseMaximumMistakeAmount": 4, "CurrentMistakes": 1, "PowerUpsUsed": 1,
         "_attemptHistory": [0], "_foundGroupIds": [],
         "_allGroups": [{"Number": 1, "Color": 3, "Theme": "Fruit", "_words": ["Fig"], "Found": false, "Revealed": true}],
         "_allWords": [{"Index": 0, "Word": "Fig", "StartingX": 1, "StartingY": 2, "CurrentX": 0, "CurrentY": 0,
           "GroupNumber": 1, "GroupColor": 3, "State": 0, "Revealed": false}],
         "_selectedWords": [],
         "_boardGrid": [[{"Index": 0, "Word": "Fig", "StartingX": 1, "StartingY": 2, "CurrentX": 0, "CurrentY": 0,
           "GroupNumber": 1, "GroupColor": 3, "State": 0, "Revealed": false}]]})"},
      {ExpectKept<Search::SearchPuzzle>, R"({
         "PuzzleBoard": [{"Letter": "a", "Linha": 0, "Coluna": 0}],
         "PuzzleCorrectWords": [{"Word": "A", "NormalizedWord": "a", "TilePositions": [{"Linha": 0, "Coluna": 0}],
           "PalavraEncontrada": true, "Color": 4, "ValidationColor": 0, "HintsUsed": 0}],
         "Theme": "Letters", "HintsUsed": 0, "LastColor": 4, "WordAttemptsList": ["a"], "FoundInOrder": true})"},
      {ExpectKept<Cryptogram::CryptogramPuzzle>, R"({
         "Author": "Anyone", "AuthorTitle": "a passer-by", "Initialized": true, "AutoFill": true, "CurrentMistakes": 1,
         "BaseMaximumMistakeAmount": 3, "MoreAttemptsValue": 2, "MoreAttemptsBought": 0, "RevealedLetters": 1,
         "_selectedLetterIndex": 0,
         "_allLetters": [
           {"Index": 0, "Character": "O", "CharacterNormalized": "o", "Type": 1, "LockState": 0, "BeginLocked": false,
             "Revealed": false, "FullRevealed": false, "CryptoNumber": 7},
           {"Index": 1, "Character": "h", "CharacterNormalized": "h", "Type": 1, "LockState": 0, "BeginLocked": false,
             "Revealed": true, "FullRevealed": true, "CryptoNumber": 4}],
         "HighlightLetters": [{"Index": 1, "Character": "h", "CharacterNormalized": "h", "Type": 1, "LockState": 0,
           "BeginLocked": false, "Revealed": true, "FullRevealed": true, "CryptoNumber": 4}],
         "GreyLetters": [{"Index": 1, "Character": "h", "CharacterNormalized": "h", "Type": 1, "LockState": 0,
           "BeginLocked": false, "Revealed": true, "FullRevealed": true, "CryptoNumber": 4}],
         "AllWhiteLetters": [
           {"Index": 0, "Character": "O", "CharacterNormalized": "o", "Type": 1, "LockState": 0, "BeginLocked": false,
             "Revealed": false, "FullRevealed": false, "CryptoNumber": 7},
           {"Index": 1, "Character": "h", "CharacterNormalized": "h", "Type": 1, "LockState": 0, "BeginLocked": false,
             "Revealed": true, "FullRevealed": true, "CryptoNumber": 4}]})"},
      {ExpectKept<WordChain::WordChainPuzzle>, R"({
         "WordsList": [{"W": "A", "N": "a", "Revealed": false, "UnavailableLettersDisabled": true, "WordIndex": 0,
           "_spacing": [" "], "_tiles": [{"W": "A", "N": "A", "InputLetter": "B", "Type": 2, "IsRevealed": false, "X": 0,
             "Y": 0, "IsInputWord": true}]}],
         "ExpressionsList": [{"FirstPart": "A", "SecondPart": "team"}], "MoreAttemptsBought": 2, "MoreAttemptsValue": 2,
         "RevealedLetters": 0, "LettersToShowByMistake": 1, "CurrentMistakes": 1, "BaseMaximumMistakeAmount": 3,
         "CurrentWordIndexSelected": 0, "OnlyPowerUps": true,
         "CurrentTile": {"W": "A", "N": "A", "InputLetter": "B", "Type": 2, "IsRevealed": false, "X": 0, "Y": 0,
           "IsInputWord": true}})"},
      {ExpectKept<SecretWord::SecretWordPuzzle>, R"({
         "_attemptResults": [{"Guess": "Fig", "GuessNormalized": "fig", "DistanceStatus": 3, "Distance": -2,
           "GuessPosition": 0, "GuessStatus": 0}],
         "Tema": "Fruit", "PalavraSecreta": {"N": "plum", "W": "Plum"}, "IdCategoria": "00000000-0000-0000-0000-000000000004",
         "TotalWordsInCategory": 50, "CurrentAttempt": 1, "LowestPositive": 2147483647, "LowestNegative": -2,
         "Finished": false, "PowerUpUsed": 1, "RevealedLetters": 1, "FirstLetterRevealed": true, "AllLettersRevealed": false,
         "HasLetterToReveal": true, "BaseMaximumAttemptsAmount": 10, "MoreMovesValue": 3, "MoreMovesBought": 0,
         "MinSimilarityPercentage": 0.75, "ShowPossibleLetters": true})"},
      {ExpectKept<Consensus::ConsensusPuzzle>, R"({
         "_respostas": [{"Resposta": {"Rn": "ice", "R": "Ice"}, "Percent": 12.5, "RespostasAlternativas": ["ices"],
           "LengthRevealed": 1, "Revealed": false, "Index": 0, "HardMode": false}],
         "Theme": "What is cold?", "FoundWrongWordsList": ["fire"], "AttemptedWords": [], "CurrentAttempt": 1,
         "CurrentMistakes": 1, "UsouAttempt": true, "PowerUpsUsed": 0, "BaseMaximumMistakeAmount": 5,
         "MoreAttemptsValue": 2, "MoreAttemptsBought": 0, "MinSimilarityPercentage": 0.8, "LettersToShowByCorrectAnswer": 1,
         "LettersToShowByMistake": 1, "LettersPaidFor": 3})"},
      {ExpectKept<Password::PasswordPuzzle>, R"({
         "NormalizedWord": "eat", "DisplayWord": "eat", "CurrentAttempt": 2, "Finished": false, "PowerUpsUsed": 0,
         "LastAttemptNumber": 7,
         "_attemptResults": [{"Word": "tee", "ValidationResultType": 0, "InvalidChar": "\u0000", "Position": 0, "Param": 0,
           "LetterStates": [{"Letter": "t", "State": 1}, {"Letter": "e", "State": 1}, {"Letter": "e", "State": 0}]}],
         "_DoesNotExistLetters": [], "_CorrectLetters": [], "_WrongPlacedLetters": ["t", "e"],
         "_CurrentAttemptLetters": ["e", "\u0000", "\u0000"],
         "PasswordLetters": [
           {"Letter": "e", "PositionStates": {"0": 1}, "AmountFound": true, "WrongPositionsAttempted": [1, 2]},
           {"Letter": "a", "PositionStates": {"1": 0}, "AmountFound": false, "WrongPositionsAttempted": []},
           {"Letter": "t", "PositionStates": {"2": 1}, "AmountFound": false, "WrongPositionsAttempted": [0]}]})"},
      {ExpectKept<Hashtag::HashtagPuzzle>, R"({
         "_words": [{"Orientation": 2, "BoardPosition": 1, "Word": "plant"}],
         "_scrambledWords": [{"Orientation": 2, "BoardPosition": 1, "Word": "lpant"}],
         "_moves": 11, "Finished": false, "Tiles": [{"Line": 1, "Column": 0, "Value": "l", "State": 1}],
         "StartingMoves": 12, "MoreMoves": 5, "InitializedMoves": true, "PowerUpsUsed": 0})"},
      {ExpectKept<Tangle::TanglePuzzle>, R"({
         "StartingWord": "at", "FinishingWord": "in", "Finished": false, "HasRequestedSuggestion": false, "PowerUpsUsed": 1,
         "BestTrackRevealedIndex": 1,
         "_wordsAttempted": [{"ValidationState": 0, "LetterChangedIndex": 0, "Word": "it", "_letters": [
           {"Letter": "i", "CurrentChanged": true, "State": 0}, {"Letter": "t", "CurrentChanged": false, "State": 1}]}],
         "_optimalPath": [{"ValidationState": 0, "LetterChangedIndex": 1, "Word": "in", "_letters": [
           {"Letter": "i", "CurrentChanged": false, "State": 0}, {"Letter": "n", "CurrentChanged": true, "State": 0}]}]})"},
      {ExpectKept<Rungle::RunglePuzzle>, R"({
         "Tamanho": 2, "StarterWord": "at", "SkipAmount": 0, "ShowingHint": false, "WordsCompleted": 1, "PuzzleStarted": true,
         "_fases": [{"Numero": 1, "Dica": "That thing", "Resposta": "it", "LetraTrocadaIndice": 0, "LetraTrocada": "i"},
                    {"Numero": 2, "Dica": "Not out", "Resposta": "in", "LetraTrocadaIndice": 1, "LetraTrocada": "n"}],
         "FaseAtual": {"Numero": 2, "Dica": "Not out", "Resposta": "in", "LetraTrocadaIndice": 1, "LetraTrocada": "n"},
         "CurrentWord": "it", "ExtraTime": 30.0, "IsMistakesMode": true, "MoreMovesValue": 2, "MoreMovesBought": 2,
         "BaseMaximumMistakes": 3, "CurrentMistakes": 3, "PowerUpsUsed": 1, "UsedHints": false, "_vitoria": false})"},
  };
  // Each class is tried, even after one has failed, so a single run lists all that no longer
  // match.
  for (auto [expectKept, sample] : cases) expectKept(sample);
}

}
