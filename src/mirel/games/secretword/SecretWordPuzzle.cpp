/*
 * Finds a typed word in the category's list and measures how many places it lies from the secret
 * word. SetupCategory has to run before InitPuzzle, which already looks up the secret word in the
 * category. AttemptWord gets its answer from GetWordAttempt, which changes nothing, and passes
 * only new words to Accept, where the attempts, the nearest distances and Finished are updated
 * together. Those nearest distances then lead back to the guesses that limit the possible first
 * letters and tell how much of the secret word a reveal can skip.
 */
#include "mirel/games/secretword/SecretWordPuzzle.h"

#include "platform/log/Log.h"
#include "platform/text/Culture.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::SecretWord {

namespace {

// Up to these distances a guess is on the way or near, in percent of the list's length.
constexpr int OnTheWayPercent = 25, NearPercent = 10;

// An empty word gives 0, so a side without a guess adds nothing to the known letters.
int CommonPrefix(const Letters& a, const Letters& b) { return int(std::ranges::mismatch(a, b).in1 - a.begin()); }

// Counts code points, so that a letter of several bytes isn't cut in two.
std::string Prefix(std::string_view text, int letters) { return ToUtf8(ToCodePoints(text).substr(0, letters)); }

GuessPosition PositionOf(int distance) {
  if (distance == 0) return GuessPosition::Center;
  return distance < 0 ? GuessPosition::Above : GuessPosition::Below;
}

}

void SecretWordPuzzle::SetupCategory(std::shared_ptr<const SecretWordCategory> category) {
  // Distances already stored count places in the old list, so a puzzle can't move to a list with
  // another Id. The same Id may come again with another object.
  if (CategoriaInitialized() && IdCategoria != category->Id)
    throw std::logic_error(
        fmt::format("Categoria era {}, mas agora é {}", IdCategoria.ToString(), category->Id.ToString()));
  IdCategoria = category->Id;
  Category = std::move(category);
}

void SecretWordPuzzle::InitPuzzle(const Wire::SecretWordConfigModel& config) {
  if (PalavraSecretaIndex() < 0)
    Log::Error("SecretWord com palavra secreta inválida. PuzzleId: {} PalavraSecreta Normalizada: {}",
               PuzzleId.ToString(), PalavraSecreta.N);
  BaseMaximumMistakeAmount = config.MaxMoves;
  ChangeMoreMistakes(config.MoreMoves);
  MinSimilarityPercentage = config.MinSimilarityPercentage;
  ShowPossibleLetters = config.ShowPossibleLetters;
  TotalWordsInCategory = int(Category->Words.size());
  // The limit of mistakes may have changed since the puzzle was stored.
  Finished = Victory() || (HasPlayerInteraction() && MistakesUsedUp());
}

SecretWordAttemptResult SecretWordPuzzle::AttemptWord(std::string_view typed) {
  if (Finished) throw std::logic_error("Game is already finished!");
  auto result = GetWordAttempt(CultureInfo().Lower(typed));
  // Invalid and repeated words leave the puzzle as it was, so they cost no move.
  if (result.GuessStatus == GuessStatus::Valid || result.GuessStatus == GuessStatus::Correct) Accept(result);
  return result;
}

// After a reveal the line begins with the revealed letters. Some players go on with the rest of a word, others type it
// whole. If the secret word can be meant, it is.
int SecretWordPuzzle::IndexMeantBy(const std::string& line) const {
  // With "ca" revealed, a player who types the whole word "casa" after it has the line "cacasa".
  // The line itself isn't found, but without the revealed letters it is "casa". A player who only
  // adds "sa" is found by the line itself.
  auto revealed = GetRevealedLetters();
  auto typed = line.starts_with(revealed) ? line.substr(revealed.size()) : line;
  auto corrected = [this](const std::string& text) {
    return MinSimilarityPercentage == 0 ? text : Category->Corrected(text, PalavraSecreta.N, MinSimilarityPercentage);
  };

  int meant = -1;
  for (auto& text : {line, typed, corrected(line), corrected(typed)}) {
    int index = Category->Find(text);
    // The first match stands, and only the secret word can replace it: if the line finds word 12
    // and a later form finds the secret word at 40, the result is 40.
    if (index >= 0 && (meant < 0 || index == PalavraSecretaIndex())) meant = index;
  }
  return meant;
}

SecretWordAttemptResult SecretWordPuzzle::GetWordAttempt(const std::string& line) const {
  int index = IndexMeantBy(line);
  if (index < 0) return {};

  // Each distance belongs to exactly one place in the list, so an earlier attempt with the same
  // distance is the same word. For the secret word at 40, word 30 gives -10.
  int distance = index - PalavraSecretaIndex();
  auto status = distance == 0 ? GuessStatus::Correct : GuessStatus::Valid;
  return {.Guess = Category->Words[index].W,
          .GuessNormalized = Category->Words[index].N,
          .DistanceStatus = GetDistanceStatus(distance),
          .Distance = distance,
          .GuessPosition = PositionOf(distance),
          .GuessStatus = GuessAt(distance).empty() ? status : GuessStatus::Repeated};
}

DistanceStatus SecretWordPuzzle::GetDistanceStatus(int distance) const {
  // Multiplying avoids the rounding of a division. In a list of 200 words, distance 20 is still
  // Near, 21 to 50 is OnTheWay and 51 is Far.
  auto isBeyond = [&](int percent) { return std::abs(distance) * 100 > percent * TotalWordsInCategory; };
  if (distance == 0) return DistanceStatus::Correct;
  if (isBeyond(OnTheWayPercent)) return DistanceStatus::Far;
  return isBeyond(NearPercent) ? DistanceStatus::OnTheWay : DistanceStatus::Near;
}

void SecretWordPuzzle::Accept(const SecretWordAttemptResult& result) {
  // The attempt must be stored before Finished is computed, because Victory looks at the last one.
  AttemptsResults.push_back(result);
  if (result.Distance > 0) LowestPositive = std::min(LowestPositive, result.Distance);
  if (result.Distance < 0) LowestNegative = std::max(LowestNegative, result.Distance);
  if (result.Distance != 0) AddNumeroDeErros();
  if (StartsWithSameLetter(PalavraSecreta.N, result.GuessNormalized)) FirstLetterRevealed = true;
  Finished = Victory() || MistakesUsedUp();
}

void SecretWordPuzzle::AddAnotherMove() {
  if (Victory()) throw std::logic_error("Jogo já teve vitória!");
  if (!MistakesUsedUp()) throw std::logic_error("Jogo ainda tem tentativas disponiveis!");
  AcceptMoreMistakes();
  // Finished is stored, not derived, so a higher limit alone wouldn't let AttemptWord run again.
  Finished = false;
}

std::string SecretWordPuzzle::PowerUpRevealLetter() {
  Letters secret(PalavraSecreta.N);
  // Letters shared with a nearest guess count as known. For "carta" between "cama" and "casa" that
  // is 2, so the reveal gives "car". Spaces are passed over, as revealing one would tell the
  // player nothing.
  int known = std::max(
      {RevealedLetters, CommonPrefix(secret, GuessAt(LowestNegative)), CommonPrefix(secret, GuessAt(LowestPositive))});
  while (known < secret.Count() && secret[known] == U' ') known++;

  RevealedLetters = std::min(known + 1, secret.Count());
  HasLetterToReveal = RevealedLetters < secret.Count();
  AllLettersRevealed = !HasLetterToReveal;
  FirstLetterRevealed = true;
  PowerUpUsed++;
  return GetRevealedLetters();
}

std::string SecretWordPuzzle::GetRevealedLetters() const { return Prefix(PalavraSecreta.N, RevealedLetters); }

// After two reveals only the revealed letter is possible, before that every letter between the nearest guesses.
bool SecretWordPuzzle::CanBeginWith(std::string_view letter) const {
  auto& culture = CultureInfo();
  auto orderTo = [&](std::string_view word) {
    return culture.Compare(culture.Lower(letter), culture.Lower(Prefix(word, 1)));
  };
  if (PowerUpUsed == 1 || PowerUpUsed == 2) return orderTo(PalavraSecreta.N) == 0;

  // Both ends are included, since other words can share a first letter: between "cama" and "mesa",
  // c to m stay possible.
  auto before = GuessAt(LowestNegative), after = GuessAt(LowestPositive);
  return (before.empty() || orderTo(before) >= 0) && (after.empty() || orderTo(after) <= 0);
}

std::string SecretWordPuzzle::ShownAs(const std::string& normalized) const {
  int index = Category ? Category->IndexOf(normalized) : -1;
  return index < 0 ? normalized : Category->Words[index].W;
}

// The initial limits of LowestPositive and LowestNegative match no attempt, so a side without a
// guess yields an empty text.
std::string SecretWordPuzzle::GuessAt(int distance) const {
  auto found = std::ranges::find(AttemptsResults, distance, &SecretWordAttemptResult::Distance);
  return found == AttemptsResults.end() ? "" : found->GuessNormalized;
}

}
