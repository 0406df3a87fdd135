/*
 * Registers commands that change the conditions the game runs in: the clock, pauses and restarts,
 * the network and the server's answers, settings, coins and level, or the gallery in place of the
 * game. Failures come from two places. The network can be cut off or delayed, while the server can
 * spoil its answers, and "server on" has to mend both. Commands that change a player first make
 * sure that an account exists.
 */
#include "drive/Commands.h"
#include "drive/Play.h"
#include "drive/gallery/Gallery.h"
#include "platform/device/NotificationCenter.h"
#include "platform/scene/Camera.h"
#include "platform/time/WallClock.h"
#include "server/PuzzleServer.h"

namespace Drive {

namespace {

// Moves the clock by a step such as "+1d", "-2h", "+30m" or "+45s". The server reads the same clock.
void MoveDate(Play& play, const Operands& words) {
  static const std::map<char, int> secondsIn = {{'d', 86400}, {'h', 3600}, {'m', 60}, {'s', 1}};
  auto& step = words[0];
  // The sign is tested apart from the number, as it only chooses the direction in which the clock
  // moves.
  bool hasSign = step.starts_with('+') || step.starts_with('-');
  if (!hasSign || !secondsIn.contains(step.back())) Fail("A step in time looks like this: +1d, -2h, +30m, +45s.");

  // The last letter gives the unit and what lies between sign and letter the number. For "+30m"
  // that is substr(1, 2), so 30 times 60, or 1800 seconds.
  auto length = TimeSpan::FromSeconds(secondsIn.at(step.back())) * NumberOf(step.substr(1, step.size() - 2));
  WallClock::Advance(step.starts_with('+') ? length : -length);
  // The step may have jumped over the time of some notifications, so those now due are shown
  // before the next frame.
  NotificationCenter::Current().ShowWhatIsDue();
  play.Frames(1);
}

// Replaces the body alone and leaves the rest of the answer as it was, so the refusal is told by
// the Status inside the body. The text is made once and kept in the function. Doubled braces stand
// for single ones in the format.
Server::Fault Refused(ApiResponseStatus status) {
  return [body = fmt::format(R"({{"Ok": false, "Status": {}, "Msg": null, "Record": null}})", int(status))](
             Server::HttpAnswer& answer) { answer.Body = body; };
}

const std::map<std::string, Server::Fault> Faults = {
    {"fail", Server::Failed},
    {"cut", Server::Cut},
    {"garble", Server::Garbled},
    {"empty", Server::Empty},
    {"mistype", Server::WrongType},
    {"close", Refused(ApiResponseStatus::Maintenance)},
    {"disown", Refused(ApiResponseStatus::AuthenticationError)},
};

// An infinite delay doesn't run out by itself, so a held call waits until something else ends it.
const std::map<std::string, double> Delays = {{"slow", 2}, {"hold", std::numeric_limits<double>::infinity()}};

// "on" ends all failures.
void SetServer(Play& play, const Operands& words) {
  auto& how = words[0];
  auto call = Joined(words, 1);
  // The whole network goes, so a call named behind "off" has no effect.
  if (how == "off") return play.Network.Disconnect();
  if (Delays.contains(how)) return play.Network.Delay(call, Delays.at(how));
  if (Faults.contains(how)) return play.Server().Faults.Add(Faults.at(how), call);
  // Tested last, when all known failures have been ruled out, so a misspelt word is reported and
  // doesn't mend anything.
  if (how != "on") Fail("The server can't \"{}\".", how);

  play.Network.Mend();
  play.Server().Faults.Mend();
}

// The game gets the setting at its next start.
void Configure(Play& play, const Operands& words) {
  if (words[1] != "=") Fail("It is written: config PATH = VALUE");
  if (!play.Server().Configure(words[0], Joined(words, 2))) Fail("{} is no setting, or takes no such value.", words[0]);
}

// Fails if the server has no account yet, to which it could give coins or a level.
Server::PuzzleServer& ServerWithPlayers(Play& play) {
  if (play.Server().CountAccounts() == 0) Fail("Nobody has begun to play yet: that takes `home`.");
  return play.Server();
}

void ShowGallery(Play&, const Operands&) {
  auto& engine = Engine::Current();
  engine.Scenes.Define("Gallery", [](Node& scene) {
    scene.AddChild("Camera").Add<Camera>();
    Builder(scene).Sheet().Add(GalleryTemplate);
  });
  // The scene is defined above, before the start that loads it by name.
  engine.StartOver([&engine] { engine.Scenes.Load("Gallery"); });
}

const RegisterCommands Registered{
    {"frames N", [](Play& play, auto& words) { play.Frames(NumberOf(words[0])); }},
    {"pause", [](Play& play, auto&) { play.SetPaused(true); }},
    {"resume", [](Play& play, auto&) { play.SetPaused(false); }},
    {"restart", [](Play& play, auto&) { play.Restart(); }},
    {"kill", [](Play& play, auto&) { play.Kill(); }},
    {"player NAME", [](Play& play, auto& words) { play.SwitchPlayer(words[0]); }},
    {"date +1d", MoveDate},
    {"server on|off|slow|hold|fail|cut|garble|empty|mistype|close|disown [CALL]", SetServer},
    {"config PATH = VALUE...", Configure},
    {"page NAME TEXT...", [](Play& play, auto& words) { play.Server().RewritePage(words[0], Joined(words, 1)); }},
    {"coins N", [](Play& play, auto& words) { ServerWithPlayers(play).SetCoins(NumberOf(words[0])); }},
    {"level N", [](Play& play, auto& words) { ServerWithPlayers(play).RaiseLevel(NumberOf(words[0])); }},
    {"gallery", ShowGallery},
};

}

}
