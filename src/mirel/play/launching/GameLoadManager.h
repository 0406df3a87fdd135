#pragma once
#include "mirel/services/puzzle/PuzzleService.h"
#include "mirel/services/values/OriginScreen.h"
#include "pelto/app/IApplication.h"

namespace Mirel::Play {

struct PuzzleSceneData;

// The one way into a puzzle, or to the result of one that was played. It takes one request at a time and drops others.
// From the home screen the puzzle is opened above it; from the completion screen it takes that one's place.
//
// Each screen that launches puzzles has its own: `loader_ = Owner().Add<GameLoadManager>(GetApplication())`.
class GameLoadManager : public Component {
public:
  explicit GameLoadManager(IApplication& application) : application_(application) {}

  struct DailyRequest {
    PuzzleType Type{};
    DateTime Date;
    PuzzleDifficulty Difficulty{};
    PuzzleStatus Status{};  // a completed puzzle opens its result
    int DailyFinished = 0;  // so many puzzles of that day are finished
  };
  void RequestLoadDailyPuzzle(DailyRequest, OriginScreen);
  void RequestLoadUnlimitedPuzzle(PuzzleType, OriginScreen);
  void RequestLoadPlayTestPuzzle(PuzzleType, OriginScreen);

  // After a daily puzzle comes the same day's other difficulty, after any other the next unlimited one.
  bool HasNextPuzzle(const BasePuzzle& finished) const;
  PuzzleStatus GetNextPuzzleStatus(const BasePuzzle& finished) const;
  void RequestNextPuzzle(const BasePuzzle& finished, OriginScreen, int dailyFinished);

private:
  template <class Service>
  Service& GetService() const {
    return application_->GetService<Service>();
  }
  bool IsBusy() const { return request_ && !request_->Done(); }

  Task<> LoadDailyPuzzleGameplay(DailyRequest, OriginScreen);
  Task<ServiceResponse<PuzzleSceneData>> FetchDaily(DailyRequest);
  Task<> LoadDailyPuzzleResult(DailyRequest);
  Task<> LoadOtherPuzzleGameplay(PuzzleType, PuzzlePlayMode, OriginScreen);
  void LaunchPuzzleGameplay(PuzzleSceneData, OriginScreen);

  Ref<IApplication> application_;
  std::optional<Task<>> request_;
};

}
