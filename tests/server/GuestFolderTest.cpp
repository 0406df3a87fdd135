/*
 * Checks how a folder joins the game of another one, its host, and when it is refused. Join
 * returns the address of the host's server, and Host the folder that was joined, or nothing. A
 * refusal is an exception, whose text the tests examine through WhyNot. Folders are renamed,
 * removed and copied over each other along the way, so each step depends on those before it.
 */
#include "server/GuestFolder.h"

#include "platform/data/Digest.h"
#include "platform/files/FolderLock.h"
#include "server/LocalServer.h"
#include "tests/platform/TemporaryFolder.h"

namespace Server {

namespace {

// A game that runs with this folder.
struct Host {
  explicit Host(const std::filesystem::path& data) : Server(ASSETS, data), Lock(data) {}

  // Members are made in this order and destroyed in reverse: the lock is taken after the server is
  // made and released before it goes.
  LocalServer Server;
  FolderLock Lock;
};

// Returns the reason for a refusal, or an empty text if Join succeeded, in which case the guest
// has really joined.
std::string WhyNot(const std::filesystem::path& guest, const std::filesystem::path& host) {
  try {
    GuestFolder(guest).Join(host);
    return "";
  } catch (const std::exception& error) { return error.what(); }
}

}

// No player is led to a server that doesn't know him.
TEST(GuestFolder, StaysWithItsHost) {
  TemporaryFolder home;
  auto hers = home / "hers", his = home / "his", moved = home / "moved", guest = home / "guest", other = home / "other";
  // Held by a pointer, so that the test can end this game and start it again from another folder.
  auto host = std::make_unique<Host>(hers);
  LocalServer stranger(ASSETS, his);

  EXPECT_EQ(GuestFolder(guest).Join(hers), host->Server.Url);
  // Each line makes a GuestFolder anew, so the host must have been noted in the folder and not
  // just in the object.
  EXPECT_EQ(GuestFolder(guest).Host(), hers);
  EXPECT_EQ(GuestFolder(other).Join(guest), host->Server.Url) << "a guest's guest has the same host";

  struct {
    std::filesystem::path guest, host;
    const char* why;
  } refused[] = {
      {his, hers, "has a game of its own"},
      {hers, hers, "has a game of its own"},
      {guest, his, "belongs to another game"},
      {guest, home / "nowhere", "There is no game in"},
  };
  for (auto& [folder, asked, why] : refused) EXPECT_TRUE(WhyNot(folder, asked).contains(why)) << WhyNot(folder, asked);
  // None of the refusals has changed which game the guest belongs to.
  EXPECT_EQ(GuestFolder(guest).Host(), hers);

  // An empty file in this place is enough for Join to refuse the folder, so documents is removed
  // again before the next step.
  auto documents = guest / "pelto/dm";
  std::filesystem::create_directories(documents);
  std::ofstream(documents / Md5("Tav.Mirel.Domain.Settings")).flush();
  EXPECT_TRUE(WhyNot(guest, hers).contains("is missing. It says which of this game's players you are"));
  std::filesystem::remove_all(documents);

  // The host goes through three states: stopped, gone from its place, and running in a new one.
  // Only the last lets the guest in, by the new path.
  host.reset();
  EXPECT_TRUE(WhyNot(guest, hers).contains("isn't running"));
  std::filesystem::rename(hers, moved);
  EXPECT_TRUE(WhyNot(guest, hers).contains("if it was moved"));
  host = std::make_unique<Host>(moved);
  EXPECT_EQ(GuestFolder(guest).Join(moved), host->Server.Url);
  {
    // Another game at the old path isn't taken for the host, though the guest once joined by that
    // very path.
    LocalServer inItsOldPlace(ASSETS, hers);
    EXPECT_TRUE(WhyNot(guest, hers).contains("belongs to another game"));
  }
  std::filesystem::remove_all(hers);
  // This folder joined the same host earlier and now stands where the host used to be. Joining
  // itself is refused with a hint, while the host's new path is accepted.
  std::filesystem::rename(other, hers);
  EXPECT_TRUE(WhyNot(hers, hers).contains("in this place before")) << WhyNot(hers, hers);
  EXPECT_EQ(GuestFolder(hers).Join(moved), host->Server.Url);
}

// Who puts a copy back over another game's folder mixes the files of both.
TEST(GuestFolder, GoesWithThePlayerWhoWasPutBack) {
  TemporaryFolder home;
  auto hers = home / "hers", his = home / "his", guest = home / "guest", copy = home / "copy";
  Host host(hers);
  GuestFolder(guest).Join(hers);
  // Copied while the guest has a host and no game of its own.
  std::filesystem::copy(guest, copy, std::filesystem::copy_options::recursive);
  { LocalServer own(ASSETS, his); }

  // Files that exist only in the target survive such a copy, so the guest's folder now holds its
  // old files along with the other game's.
  auto over = std::filesystem::copy_options::recursive | std::filesystem::copy_options::overwrite_existing;
  std::filesystem::copy(his, guest, over);
  EXPECT_FALSE(GuestFolder(guest).Host()) << "he has a game of his own";
  // The other way round the folder becomes a guest's again, although files of its own game remain:
  // what was put back last decides.
  std::filesystem::copy(copy, his, over);
  EXPECT_EQ(GuestFolder(his).Host(), hers);
  EXPECT_EQ(GuestFolder(his).Join(hers), host.Server.Url);

  // Here the guest's files land in the host's own folder, which must not become a guest of itself.
  std::filesystem::copy(copy, hers, over);
  EXPECT_FALSE(GuestFolder(hers).Host()) << "the game that he joined is here";
}

}
