/*
 * Answers the game's HTTP requests for API calls, pages, badges and videos. Respond sends each
 * question through Route, lets Faults change the answer, and has Encode compress and encipher API
 * answers last. The constructor only puts the parts together; Start opens the API, binds the port
 * and then listens. The functions that change or count players go through api_->Run to reach the
 * database.
 */
#include "server/PuzzleServer.h"

#include "pelto/api/Crypto.h"
#include "platform/data/Gzip.h"
#include "platform/time/WallClock.h"
#include "server/account/Players.h"
#include "server/api/Api.h"
#include "server/coins/Wallet.h"
#include "server/levels/Experience.h"

namespace Server {

namespace {

// Removes the slashes at the start, because some callers send "//api/player/login".
std::string_view WithoutFirstSlashes(std::string_view path) {
  // If there are only slashes, the search gives npos, which min turns into the size, so that
  // substr returns an empty text instead of throwing.
  return path.substr(std::min(path.find_first_not_of('/'), path.size()));
}

}

// Members are built in the order of the header: settings_ must come first because the others read
// it, and listener_ last because its callback uses them.
PuzzleServer::PuzzleServer(ServerSettings settings)
    : settings_(std::move(settings)),
      cipher_(settings_.CipherKey ? std::make_unique<Crypto>(*settings_.CipherKey) : nullptr),
      shipped_(settings_.Assets / "server"),
      content_(settings_.Content.value_or(settings_.Assets) / "server"),
      pages_(shipped_),
      api_(std::make_unique<Api>(settings_.Folder / "server.db", content_, pages_)),
      listener_([this](const HttpQuestion& question) { return Respond(question); }) {
  if (settings_.DeveloperCalls) api_->Register(settings_.DeveloperCalls);
  if (settings_.Date) SetDate(*settings_.Date);
  api_->PlayerFolder = settings_.PlayerFolder;
}

PuzzleServer::~PuzzleServer() { Stop(); }

bool PuzzleServer::Start() {
  if (listener_.IsOpen()) return true;
  api_->Open();
  auto port = listener_.Bind(settings_.Port);
  if (!port) return false;
  // Keeps the port that was found, so that a Start after Stop asks for the same one. The pages
  // need their address before the first question can arrive, hence Listen comes last.
  settings_.Port = *port;
  pages_.Host = fmt::format("http://127.0.0.1:{}", *port);
  listener_.Listen();
  return true;
}

void PuzzleServer::Stop() {
  Faults.Mend();  // releases the answers that are held back
  listener_.Close();
}

void PuzzleServer::SetDate(DateTime today) { api_->ClockShift = today.Date() - WallClock::Today(); }

bool PuzzleServer::Configure(std::string_view path, std::string_view value) {
  bool fits = false;
  api_->Run([&](const Call&) { fits = api_->Overrides.Set(path, value); });
  return fits;
}

void PuzzleServer::RaiseLevel(int level) {
  api_->Run([&](const Call& call) {
    for (const auto& player : Players(call.Database).All()) Experience(player).RaiseTo(level);
  });
}

void PuzzleServer::SetCoins(int coins) {
  api_->Run([&](const Call& call) {
    for (const auto& player : Players(call.Database).All()) {
      Wallet wallet(player);
      // Adds the difference: for a target of 100, a wallet with 130 gets -30.
      wallet.Add(coins - wallet.Contents().ValorConsolidado);
    }
  });
}

int PuzzleServer::CountAccounts() {
  int count = 0;
  api_->Run([&](const Call& call) { count = int(Players(call.Database).All().size()); });
  return count;
}

HttpAnswer PuzzleServer::Respond(const HttpQuestion& question) {
  auto path = WithoutFirstSlashes(question.Path);
  auto answer = Route(question, path);
  // Must come before Encode, so that faults work on the plain text. An answer whose status is no
  // longer 200 then stays unencoded.
  Faults.Spoil(path.starts_with("api/") ? path.substr(4) : path, answer);
  if (path.starts_with("api/")) Encode(answer);
  return answer;
}

HttpAnswer PuzzleServer::Route(const HttpQuestion& question, std::string_view path) {
  if (path == "generate_204") return {.Status = 204};
  if (path.starts_with("api/")) return {.Body = api_->Answer(path.substr(4), question.Body)};
  if (path.starts_with("pages/")) return pages_.GetPage(path.substr(6));
  if (path.starts_with("badges/")) return pages_.GetBadge(path.substr(7));
  if (path.starts_with("videos/")) return pages_.GetVideo(path.substr(7));
  return {.Status = 404, .Body = "This is the puzzle server. Its calls are below /api/.", .Type = "text/plain"};
}

void PuzzleServer::Encode(HttpAnswer& answer) const {
  if (answer.Status != 200 || answer.Body.empty()) return;
  // Compression goes first, because enciphered bytes hardly shrink. Encoding names the steps in
  // the order applied, "gzip crypto", so a reader undoes them from the right.
  if (settings_.Compress) {
    answer.Body = Gzip(answer.Body);
    answer.Encoding = "gzip";
  }
  if (cipher_) {
    answer.Body = cipher_->Encrypt(answer.Body);
    answer.Encoding += answer.Encoding.empty() ? "crypto" : " crypto";
  }
}

}
