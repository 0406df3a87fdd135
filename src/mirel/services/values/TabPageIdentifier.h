/*
 * Lists the tab pages for analytics and lets the rest of Mirel use the enum unqualified.
 */
#pragma once

namespace Mirel::Analytics {

enum class TabPageIdentifier {
  Home,
  Stickers,
  Shop,
  Puzzle,
  Achievements,
  Collection,
  Social,
  SocialLocked,
  Feed,
  Friends,
  Profile,
  MissionsCollection,
};

}

namespace Mirel {
using Analytics::TabPageIdentifier;
}
