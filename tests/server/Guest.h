#pragma once
#include "pelto/api/ApiResponseModel.h"
#include "pelto/json/NodraConverter.h"
#include "platform/time/WallClock.h"
#include "server/PuzzleServer.h"
#include "tests/platform/TemporaryFolder.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

// Speaks to a running server as the game does, over the network.
struct Guest {
  explicit Guest(const PuzzleServer& server) : Guest(server.Url()) {}
  explicit Guest(std::string url) : Url(std::move(url)) {}

  // The whole envelope; null when no whole answer came.
  Json Ask(std::string_view path, Json fields = Json::object()) const;
  Json Post(std::string_view path, std::string body) const;
  std::optional<std::string> Get(std::string url) const;

  // The record, read as strictly as the game reads it.
  template <class Record>
  Record Ask(const Wire::UriCode& call, Json fields = Json::object()) const {
    auto answer = Ask(call.Uri, std::move(fields));
    EXPECT_EQ(answer["Ok"], true) << call.Uri << answer;
    auto record = NodraConverter(NodraSettings::ModelSettings()).ToObject<Record>(answer["Record"]);
    EXPECT_TRUE(record) << call.Uri << ": " << record.error().ToString();
    return record.value_or(Record());
  }

  std::string Url;
  std::string Language = "en";
  std::optional<Guid> Token, CipherKey;
};

struct WithServer : testing::Test {
  // It is noon: what is won at night or early in the morning counts for missions of its own.
  WithServer() { WallClock::Advance(TimeSpan::FromHours(12) - WallClock::Now().TimeOfDay()); }

  TemporaryFolder Folder;
  ServerSettings Settings{.Folder = Folder.Path, .Assets = ASSETS};
};

}
