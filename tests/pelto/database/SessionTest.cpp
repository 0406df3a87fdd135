/*
 * Checks what a session promises: changes are collected and reach the store only with Complete, in
 * fixed places, and within a session a document is one object. The fixture's Save and Days each
 * open a session of their own, so Days shows what is really stored and not what another session is
 * planning. Further tests cover contradicting calls, derived classes, a save that fails and
 * several threads at once.
 */
#include "tests/pelto/database/Diary.h"
#include "tests/platform/TemporaryFolder.h"

namespace Pelto::Example {

struct SessionTest : testing::Test {
  TemporaryFolder Folder;
  // Declared after Folder, because members are made in this order and the path comes from it.
  Database Diary{Folder / "dm"};

  void Save(std::initializer_list<std::shared_ptr<Note>> notes) {
    auto session = Diary.CreateSession();
    for (const auto& note : notes) session.Save(note);
    ASSERT_TRUE(session.Complete());
  }

  // With -1 nothing is skipped and the number isn't limited, while a limit of 0 gives no notes at
  // all.
  std::vector<int> Days(int skip = -1, int limit = -1) {
    auto session = Diary.CreateSession();
    std::vector<int> days;
    for (const auto& note : session.GetRepository<Note>().Where(nullptr, skip, limit)) days.push_back(note->Day);
    return days;
  }
};

TEST_F(SessionTest, DocumentsKeepTheirPlaces) {
  Save({NewNote(1), NewNote(2), NewNote(3), NewNote(4)});

  auto session = Diary.CreateSession();
  auto notes = session.GetRepository<Note>();
  auto second = notes.FirstOrDefault([](const Note& note) { return note.Day == 2; });
  second->Day = 20;
  session.Save(NewNote(5));
  session.Save(second);
  session.Remove(notes.FirstOrDefault());
  EXPECT_EQ(Days(), (std::vector{1, 2, 3, 4}));  // nothing is written yet
  ASSERT_TRUE(session.Complete());

  // The changed note stays in second place, which is now the first since note 1 is gone. Note 5
  // goes to the end, although it was saved before the other changes.
  EXPECT_EQ(Days(), (std::vector{20, 3, 4, 5}));
  EXPECT_EQ(Days(1, 2), (std::vector{3, 4}));
  EXPECT_EQ(Days(-1, 0), std::vector<int>());
}

TEST_F(SessionTest, ADocumentIsOneObject) {
  Save({NewNote(1), NewNote(2)});
  auto session = Diary.CreateSession();
  auto notes = session.GetRepository<Note>();
  auto note = notes.FirstOrDefault();
  // Compares pointers: both queries have to give the same object, not two equal ones.
  EXPECT_EQ(notes.ListAll()[0], note);

  note->Day = 10;
  session.Save(note);
  // Saving the same object twice is allowed and makes no second document.
  session.Save(note);
  EXPECT_EQ(notes.FirstOrDefault(), note);

  session.Remove(notes.ListAll()[1]);
  EXPECT_EQ(notes.ListAll(), std::vector{note});
  // Count still tells what is stored, while ListAll already leaves out the removed note.
  EXPECT_EQ(notes.Count(), 2);
}

TEST_F(SessionTest, RefusesContradictions) {
  Save({NewNote(1), NewNote(2)});
  auto session = Diary.CreateSession();
  auto notes = session.GetRepository<Note>().ListAll();

  session.Save(notes[0]);
  EXPECT_THROW(session.Remove(notes[0]), std::logic_error);
  session.Remove(notes[1]);
  EXPECT_THROW(session.Save(notes[1]), std::logic_error);

  EXPECT_TRUE(session.Complete());
  // Complete ends the session, and even a call that was fine before is refused from then on.
  EXPECT_THROW(session.Save(notes[0]), std::logic_error);
  EXPECT_THROW((void)session.Complete(), std::logic_error);
}

struct Postcard : Note {
  static constexpr std::string_view StoreName = "Tav.Example.Domain.Postcard";

  // A virtual function is needed for the real class to be found through a pointer to Postcard.
  virtual ~Postcard() = default;
  std::string Town;
};
BOOST_DESCRIBE_STRUCT(Postcard, (Note), (Town))

struct SeaPostcard : Postcard {
  static constexpr std::string_view StoreName = "Tav.Example.Domain.SeaPostcard";
};
BOOST_DESCRIBE_STRUCT(SeaPostcard, (Postcard), ())

TEST_F(SessionTest, TheClassOfTheObjectChoosesTheStore) {
  Diary.RegisterType<SeaPostcard>();
  auto session = Diary.CreateSession();
  // The pointer says Postcard and the object is a SeaPostcard. The object has to decide, so the
  // first store stays empty.
  std::shared_ptr<Postcard> card = std::make_shared<SeaPostcard>();
  card->Town = "Ostend";
  session.Save(card);
  ASSERT_TRUE(session.Complete());

  auto next = Diary.CreateSession();
  EXPECT_EQ(next.GetRepository<Postcard>().Count(), 0);
  EXPECT_EQ(next.GetRepository<SeaPostcard>().FirstOrDefault()->Town, "Ostend");
}

// A save that can't be written is told, and what was there stays.
TEST_F(SessionTest, AFailedSaveIsAValue) {
  Save({NewNote(1)});
  // A folder with the name of the store's file makes it impossible to write that file.
  std::filesystem::create_directory(Diary.RootPath / Diary.CollectionName(Mood::StoreName));

  auto session = Diary.CreateSession();
  session.Save(std::make_shared<Mood>());
  EXPECT_FALSE(session.Complete());
  EXPECT_EQ(Days(), std::vector{1});
}

TEST_F(SessionTest, ThreadsShareTheStores) {
  std::vector<std::jthread> threads;
  for (int thread = 0; thread < 4; ++thread)
    threads.emplace_back([&, thread] {
      for (int i = 0; i < 10; ++i) Save({NewNote(thread * 10 + i)});
    });
  // The destructor of a jthread joins it, so from here on the forty notes are written.
  threads.clear();
  auto days = Days();
  // The threads take turns in no fixed order, so the days are sorted before the last one is
  // compared.
  std::ranges::sort(days);
  EXPECT_EQ(days.size(), 40u);
  EXPECT_EQ(days.back(), 39);
}

}
