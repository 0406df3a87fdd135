#include "drive/Play.h"

#include "drive/gallery/Gallery.h"
#include "pelto/settings/ResponseKey.h"
#include "platform/scene/Camera.h"
#include "platform/time/WallClock.h"

namespace Drive {

using Pelto::ApiResponseStatus;

namespace {

std::filesystem::path NewFolder() {
  auto name = (std::filesystem::temp_directory_path() / "mirel-play-XXXXXX").string();
  if (!::mkdtemp(name.data())) throw std::system_error(errno, std::generic_category(), name);
  return name;
}

Mirel::ProgramOptions OptionsFrom(const Arguments& arguments) {
  auto options = arguments.GameOptions();
  if (!arguments.Has("--data")) options.Data = NewFolder();
  if (auto date = arguments.Date()) WallClock::MoveTo(*date);
  return options;
}

Server::ServerSettings SettingsFor(const Mirel::ProgramOptions& options, std::optional<DateTime> date) {
  auto key = Pelto::LoadResponseKey(Pelto::ResponseKeyFile(options.Data), "http://127.0.0.1");
  return {.Data = options.Data / "server", .Assets = options.Assets, .Date = date, .CipherKey = key};
}

Server::Fault Refused(ApiResponseStatus status) {
  return [body = fmt::format(R"({{"Ok": false, "Status": {}, "Msg": null, "Record": null}})", int(status))](
             Server::HttpAnswer& answer) { answer.Body = body; };
}

const std::map<std::string, Server::Fault> Faults = {
    {"slow", Server::Slow},
    {"hold", Server::Held},
    {"fail", Server::Failed},
    {"cut", Server::Cut},
    {"garble", Server::Garbled},
    {"empty", Server::Empty},
    {"mistype", Server::WrongType},
    {"close", Refused(ApiResponseStatus::Maintenance)},
    {"disown", Refused(ApiResponseStatus::AuthenticationError)},
};

}

Play::Play(const Arguments& arguments)
    : LeavesNothing(!arguments.Has("--data")),
      Options(OptionsFrom(arguments)),
      Server(SettingsFor(Options, arguments.Date())) {
  if (!Server.Start()) throw std::runtime_error("The server can't start.");
  Options.ServerUrl = Server.Url();
  Game.emplace(Options);
  Hand.emplace(*Game);

  Hand->Add("server", [this](auto& words) { return SetServer(words.at(0), words.size() > 1 ? words[1] : ""); });
  Hand->Add("gallery", [this](auto&) {
    Game->Running.Scenes.Define("Gallery", [](Node& scene) {
      scene.AddChild("Camera").Add<Camera>();
      Builder(scene).Sheet().Add(GalleryTemplate);
    });
    Game->Running.StartOver([this] { Game->Running.Scenes.Load("Gallery"); });
    return true;
  });
  Hand->AddValue("accounts", [players = Options.Data / "server/players"] {
    std::filesystem::directory_iterator files(players), end;
    return std::to_string(std::distance(files, end));
  });
}

Play::~Play() {
  Game.reset();
  Server.Stop();
  if (LeavesNothing) std::filesystem::remove_all(Options.Data);
}

bool Play::SetServer(const std::string& how, const std::string& call) {
  if (how == "on") return Server.Faults.Mend(), Server.Start();
  if (how == "off") return Server.Stop(), true;
  auto fault = Faults.find(how);
  if (fault == Faults.end()) return false;
  Server.Faults.Add(fault->second, call);
  return true;
}

}
