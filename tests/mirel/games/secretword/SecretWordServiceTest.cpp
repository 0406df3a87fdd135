/*
 * Opens puzzles through the service, each time with a one-word list as the server's reply, and
 * checks which list the puzzle ends up with. The tests then count the lists in the store, so the
 * order of the openings matters.
 */
#include "mirel/games/secretword/SecretWordService.h"

#include "tests/mirel/Online.h"

namespace Mirel::SecretWord {

namespace {

struct Store : SecretWordService {
  using SecretWordService::ChangeStore, SecretWordService::DoPostOpen, SecretWordService::SecretWordService;
};

struct SecretWordCategories : Online {
  // Gives the word that the puzzle's list has, when the server's has that one.
  std::string Open(std::shared_ptr<SecretWordPuzzle> puzzle, std::string word) {
    World.Wait(Service->DoPostOpen(puzzle, {.Palavras = {{word, word}}}));
    return puzzle->Category->Words.at(0).N;
  }
  int CountStored() {
    int count = 0;
    World.Wait(Service->ChangeStore([&](Session& work) { count = work.GetRepository<SecretWordCategory>().Count(); }));
    return count;
  }

  std::shared_ptr<Store> Service = std::make_shared<Store>(World.Utils);
  std::shared_ptr<SecretWordPuzzle> Begun = std::make_shared<SecretWordPuzzle>();
};

}

TEST_F(SecretWordCategories, APuzzleKeepsItsListUnlessThatIsLost) {
  EXPECT_EQ(Open(Begun, "first"), "first");
  EXPECT_EQ(Open(Begun, "second"), "first");
  // A random id matches no stored list, so the third one is taken. The count of 1 shows that the
  // lost list does not stay behind.
  Begun->IdCategoria = Guid::Random();
  EXPECT_EQ(Open(Begun, "third"), "third");
  EXPECT_EQ(CountStored(), 1);
}

TEST_F(SecretWordCategories, AListGoesWhenItsPuzzleIsGone) {
  Open(Begun, "first");
  Open(std::make_shared<SecretWordPuzzle>(), "second");
  EXPECT_EQ(CountStored(), 2);
  World.Wait(Service->ChangeStore([&](Session& work) { work.Remove(Begun); }));
  // This opening adds a list and drops the one whose puzzle was removed: 2 + 1 - 1 = 2.
  Open(std::make_shared<SecretWordPuzzle>(), "third");
  EXPECT_EQ(CountStored(), 2);
}

}
