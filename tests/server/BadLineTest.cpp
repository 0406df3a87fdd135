/*
 * Checks what a guest sees when a server's answers are spoiled or held back on purpose, when the
 * server stops, and when answers are compressed or enciphered. Faults are added to a running
 * server and last until Mend. A guest gets null for an answer that is missing or can't be read, so
 * most kinds of damage look alike to it.
 */
#include "tests/server/Guest.h"

namespace Server {

// Whatever happens to an answer happens to the one that was named, until it is mended.
TEST_F(WithServer, SpoilsAnswersOnPurpose) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest guest(server);

  auto good = guest.Ask("language/list");
  for (auto fault : {Failed, Cut, Garbled, Empty}) {
    server.Faults.Add(fault, "language/list");
    EXPECT_EQ(guest.Ask("language/list"), nullptr);
    // The fault names one path, so a call to another must come through whole.
    EXPECT_EQ(guest.Ask("country/list")["Ok"], true);
  }
  server.Faults.Add(WrongType);
  EXPECT_TRUE(guest.Ask("country/list")["Record"].is_string());
  server.Faults.Mend();
  EXPECT_EQ(guest.Ask("language/list"), good);
}

TEST_F(WithServer, HoldsAnswersBackUntilMended) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  std::atomic<bool> held = false, answered = false;
  server.Faults.Add([&](HttpAnswer& answer) {
    Held(answer);
    held = true;
    held.notify_one();
  });

  std::jthread asking([&] {
    Guest(server).Ask("language/list");
    answered = true;
  });
  // Waits until the server has really got the call. Without this the next check could pass merely
  // because the thread hadn't asked yet.
  held.wait(false);
  EXPECT_FALSE(answered);
  // Must come before the join, which would otherwise wait for an answer that is still held back.
  server.Faults.Mend();
  asking.join();
  EXPECT_TRUE(answered);
}

TEST_F(WithServer, IsBackWhereItWas) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest guest(server);
  server.Stop();
  EXPECT_EQ(guest.Ask("language/list"), nullptr);
  ASSERT_TRUE(server.Start());
  EXPECT_EQ(guest.Ask("language/list")["Ok"], true);

  auto same = Settings;
  // The last colon stands before the port: of host:8080 the rest is 8080.
  same.Port = std::stoi(server.Url().substr(server.Url().rfind(':') + 1));
  EXPECT_FALSE(PuzzleServer(same).Start()) << "the port is taken";
}

TEST_F(WithServer, CompressesThenEnciphers) {
  for (bool compress : {false, true})
    for (auto key : {std::optional<Guid>(), std::optional(Guid::Random())}) {
      Settings.Compress = compress;
      Settings.CipherKey = key;
      PuzzleServer server(Settings);
      ASSERT_TRUE(server.Start());
      Guest guest(server);
      // The guest needs the server's own key; with none on either side the answer is read as it
      // comes.
      guest.CipherKey = key;
      EXPECT_EQ(guest.Ask("country/list")["Ok"], true) << compress << key.has_value();
    }
}

}
