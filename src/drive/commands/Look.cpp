/*
 * Registers commands that wait for a scene or a node, take pictures and recordings, and print the
 * node tree. See and Gone test opposite conditions through WaitFor and fail if theirs hasn't come
 * true when the wait ends.
 */
#include <iostream>

#include "drive/Commands.h"
#include "drive/Play.h"

namespace Drive {

namespace {

void See(Play& play, const Operands& words) {
  auto what = Joined(words);
  if (!play.WaitFor([&] { return Finder::Seen(what); })) Fail("There is no \"{}\" to be seen.", what);
}

void Gone(Play& play, const Operands& words) {
  auto what = Joined(words);
  if (!play.WaitFor([&] { return !Finder::Seen(what); })) Fail("{} is still there.", Finder::Seen(what)->Path());
}

void Record(Play& play, const Operands& words) {
  // The words off, pause and resume are tested first, so none of them can be the whole file name
  // of a recording.
  if (words[0] == "off") return play.StopRecording();
  if (words[0] == "pause" || words[0] == "resume") return play.PauseRecording(words[0] == "pause");
  play.StartRecording(words[0]);
}

const RegisterCommands Registered{
    {"wait SCENE", [](Play& play, auto& words) { play.WaitForScene(words[0]); }},
    {"see WHAT...", See},
    {"gone WHAT...", Gone},
    {"shot FILE.png", [](Play& play, auto& words) { play.Shoot(words[0]); }},
    {"record FILE.mp4|pause|resume|off", Record},
    {"tree", [](Play&, auto&) { std::cout << Finder::Tree(); }},
    {"allow TEXT...", [](Play& play, auto& words) { play.Allowed.push_back(Joined(words)); }},
};

}

}
