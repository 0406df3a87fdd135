/*
 * Runs boot steps through their phases with a listener that notes what it hears, and checks
 * progress, retries, final failures and parallel steps. Steps are added to a phase first, then the
 * phases are started in order. Most steps finish at once, so the notes can be read right after
 * Start without running a frame; where a step or a retry has to wait, the test opens it by
 * completing a Completion.
 */
#include "pelto/boot/Boot.h"

#include "platform/frame/Engine.h"
#include "tests/LoggedExceptions.h"

namespace Pelto {

namespace {

// Boot refuses a launch without this step, and the class name is part of the name it reports, so
// it can't be renamed freely.
class DatabaseMigrationsService : public IBootable {
public:
  ServiceResponse<> Migrate() { return Success(); }
};

// Does as it is told.
class TestService : public IBootable {
public:
  void Act() { Actions++; }
  // Uses up the prepared failures from the front and succeeds once none is left. One failure
  // therefore means one retry.
  Task<ServiceResponse<int>> Ask() {
    auto answer = Answers.empty() ? Success(1) : ServiceResponse<int>(Answers.front());
    if (!Answers.empty()) Answers.erase(Answers.begin());
    return Ready(answer);
  }
  // Not a coroutine, so the exception leaves the call itself and not a task.
  Task<> Break() { throw std::runtime_error("broken"); }
  Task<> Wait() { return Gate.Wait(); }

  int Actions = 0;
  std::vector<Failure> Answers;
  Completion<> Gate;
};

struct Listener final : IBootListener {
  Task<> OnBootableStarted(const BootObject& step, BootState) override { return Note("start " + step.Method); }
  Task<> OnBootableCompleted(const BootObject& step, BootState, bool success, int progress) override {
    return Note(fmt::format("{} {} {}%", success ? "done" : "failed", step.Method, progress));
  }
  void OnBootFinished(const std::vector<const BootObject*>& all, TimeSpan) override {
    Notes.push_back(fmt::format("finished {}", all.size()));
  }
  // Boot stays here until the test completes Retry, and then repeats the failed step.
  Task<> OnBootError(const ServiceResponse<>&, BootState) override {
    Notes.push_back("alert");
    return Retry.Wait();
  }
  void OnBootFatalError(const BootObject& step, std::exception_ptr) override {
    Notes.push_back("fatal " + step.Method);
  }

  Task<> Note(std::string what) {
    // Starts are left out to keep the expected lists short.
    if (!what.starts_with("start")) Notes.push_back(what);
    return Ready();
  }

  std::vector<std::string> Notes;
  Completion<> Retry;
};

struct BootTest : ::testing::Test {
  // Each test begins with this step, so the percentages count one step more than the test adds.
  BootTest() { Steps.Add(BootState::Launch, BootStep<&DatabaseMigrationsService::Migrate>(Migrations)); }

  template <auto Method, class Kind = BootObject>
  void Add(BootState phase) {
    Steps.Add(phase, BootStep<Method, Kind>(Service));
  }
  void Start(BootState phase) { Steps.Start(phase, Hears).Detach(); }

  Engine Running;
  DatabaseMigrationsService Migrations;
  TestService Service;
  Listener Hears;
  Boot Steps;
};

}

TEST_F(BootTest, GoesThroughItsPhases) {
  Add<&TestService::Act>(BootState::Launch);
  Add<&TestService::Ask>(BootState::PosConsent);
  // PreConsent has no steps, but it has to be passed through all the same.
  for (auto phase : {BootState::Launch, BootState::PreConsent, BootState::PosConsent}) Start(phase);
  // Three steps give 1/3 and 2/3, cut down to 33 and 66. The table further down holds the progress
  // at which each step begins, hence 0, 33 and 66.
  EXPECT_EQ(Hears.Notes, (std::vector<std::string>{"done Migrate 33%", "done Act 66%", "done Ask 100%", "finished 3"}));
  EXPECT_TRUE(Steps.Finished());
  EXPECT_EQ(Steps.GetBootPercentages(),
            (std::vector<std::pair<std::string, int>>{
                {"DatabaseMigrationsService.Migrate", 0}, {"TestService.Act", 33}, {"TestService.Ask", 66}}));
}

TEST_F(BootTest, TriesAgainWhatFailed) {
  Service.Answers = {Failure(PeltoSupportCode::Unknown)};
  Add<&TestService::Ask>(BootState::Launch);
  Start(BootState::Launch);
  // A failed step adds nothing: one of two is done, so it stays at 50%.
  EXPECT_EQ(Hears.Notes, (std::vector<std::string>{"done Migrate 50%", "failed Ask 50%", "alert"}));

  Hears.Retry.Complete();
  EXPECT_EQ(Hears.Notes.back(), "done Ask 100%");
}

TEST_F(BootTest, EndsForGood) {
  AllowException("TestService.Break");
  auto closed = Failure(PeltoSupportCode::Unknown);
  // With this description the failure is final: no alert is raised and no retry is offered.
  closed.ErrorDescription = "Maintenance";
  Service.Answers = {closed};
  Add<&TestService::Ask>(BootState::Launch);
  Start(BootState::Launch);
  EXPECT_EQ(Hears.Notes.back(), "failed Ask 50%") << "the server's own notice says why";

  Boot other;
  other.Add(BootState::Launch, BootStep<&DatabaseMigrationsService::Migrate>(Migrations));
  other.Add(BootState::Launch, BootStep<&TestService::Break>(Service));
  other.Add(BootState::Launch, BootStep<&TestService::Act>(Service));
  other.Start(BootState::Launch, Hears).Detach();
  EXPECT_EQ(Hears.Notes.back(), "fatal Break");
  // A step that throws ends the boot, so Act after it must not have run.
  EXPECT_EQ(Service.Actions, 0);
}

TEST_F(BootTest, GoesOnBesideWhatTakesItsTime) {
  Add<&TestService::Wait, ParallelBootObject>(BootState::PosConsent);
  Add<&TestService::Act>(BootState::PosConsent);
  for (auto phase : {BootState::Launch, BootState::PreConsent, BootState::PosConsent}) Start(phase);
  // The parallel step counts towards the three, but the boot doesn't wait for it.
  EXPECT_EQ(Hears.Notes.back(), "finished 3");
  // The last in the list is Wait, although Act was added after it.
  EXPECT_EQ(Steps.AllBootObjects().back()->State, ProgressState::InProgress);
  EXPECT_TRUE(Steps.IsServiceParallel("TestService"));

  Service.Gate.Complete();
  EXPECT_EQ(Steps.AllBootObjects().back()->State, ProgressState::Completed);
}

TEST_F(BootTest, RefusesAnotherOrder) {
  EXPECT_THROW((void)Steps.GetBootPercentages(), std::logic_error) << "there is nothing to tell yet";
  // Rethrows here what the task ended with, where the fixture's Start would merely detach it.
  EXPECT_THROW(Steps.Start(BootState::PreConsent, Hears).await_resume(), std::logic_error);

  Boot unmigrated;
  unmigrated.Add(BootState::Launch, BootStep<&TestService::Act>(Service));
  EXPECT_THROW(unmigrated.Start(BootState::Launch, Hears).await_resume(), std::logic_error);
  EXPECT_EQ(Service.Actions, 0);
}

}
