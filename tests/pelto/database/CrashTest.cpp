/*
 * Kills a process again and again while it writes to a database, and checks that what it reported
 * as saved is still there. The child process saves one day per session and sends the day through a
 * pipe only after Complete succeeded. The parent reads some reports, kills the child at a varying
 * moment, then opens the same folder itself. The folder is kept between crashes, so each new child
 * also has to go on from what the last one left.
 */
#include <sys/wait.h>
#include <unistd.h>

#include "tests/pelto/database/Diary.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto::Example {

// A program that writes its diary, day after day, and says which days are saved. It keeps the last week.
[[noreturn]] static void WriteDiary(const std::filesystem::path& folder, int says) {
  Database diary(folder);
  for (;;) {
    auto session = diary.CreateSession();
    auto notes = session.GetRepository<Note>().ListAll();
    int day = notes.empty() ? 1 : notes.back()->Day + 1;
    session.Save(NewNote(day, std::string(size_t(day) % 7 * 1000, 'x')));
    // The list was read before the new note was saved, so seven old notes and one new one make
    // eight, and the oldest goes.
    if (notes.size() == 7) session.Remove(notes.front());

    auto mood = session.GetRepository<Mood>().FirstOrDefault();
    if (!mood) mood = std::make_shared<Mood>();
    mood->Stars = day;
    session.Save(mood);
    if (!session.Complete() || write(says, &day, sizeof day) != sizeof day) _exit(1);
  }
}

// Gives the last day that was reported as saved.
static int KillWhileWriting(const std::filesystem::path& folder, int reports, int moment) {
  int channel[2];
  if (pipe(channel) != 0) return -1;
  auto child = fork();
  if (child == 0) WriteDiary(folder, channel[1]);
  // Without this the parent would hold the pipe open itself, and the last read loop would never
  // see its end.
  close(channel[1]);

  int day = 0, last = 0;
  for (int i = 0; i < reports && read(channel[0], &day, sizeof day) == sizeof day; ++i) last = day;
  // The counter is volatile so that the compiler can't drop the empty loop.
  for (volatile int i = 0; i < moment; i = i + 1) {}
  kill(child, SIGKILL);
  while (read(channel[0], &day, sizeof day) == sizeof day) last = day;
  close(channel[0]);
  waitpid(child, nullptr, 0);
  return last;
}

// CRASHES=500 makes it a long run.
TEST(Crash, LosesNothingThatWasSaved) {
  TemporaryFolder folder;
  const char* wanted = std::getenv("CRASHES");
  int crashes = wanted ? std::atoi(wanted) : 40;
  std::mt19937 random(7);

  for (int crash = 0; crash < crashes; ++crash) {
    int saved = KillWhileWriting(folder.Path, int(random() % 4), int(random() % 3'000'000));

    Database diary(folder.Path);
    auto session = diary.CreateSession();
    auto notes = session.GetRepository<Note>().ListAll();
    // The child may have saved one more day than it reported. With saved = 10 the store holds days
    // 4 to 10, or 5 to 11, so only 5 to 10 are certain.
    for (int day = std::max(1, saved - 5); day <= saved; ++day)
      ASSERT_EQ(std::ranges::count(notes, day, &Note::Day), 1) << "crash " << crash << ", day " << day;
    auto mood = session.GetRepository<Mood>().FirstOrDefault();
    ASSERT_GE(mood ? mood->Stars : 0, saved);
  }
}

}
