#pragma once
#include "mirel/services/puzzle/PuzzleService.h"
#include "mirel/services/values/OriginScreen.h"
#include "pelto/app/IApplication.h"

namespace Mirel::Play {

struct PuzzleSceneData;

// Opens a puzzle, or the result of a completed one. Requests are ignored while another one is running.
class GameLoadManager : public Component {
public:
  explicit GameLoadManager(IApplication& application) : application_(application) {}

  struct DailyRequest {
    PuzzleType Type{};
    DateTime Date;
    PuzzleDifficulty Difficulty{};
    PuzzleStatus Status{};  // a completed puzzle opens its result
    int DailyFinished = 0;  // how many puzzles of that day are finished
  };
  void RequestLoadDailyPuzzle(DailyRequest, OriginScreen);
  void RequestLoadUnlimitedPuzzle(PuzzleType, OriginScreen);
  void RequestLoadPlayTestPuzzle(PuzzleType, OriginScreen);

  // A daily puzzle is followed by the same day's other difficulty, and any other by the next unlimited one.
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
