/*
 * Defines the game's scenes, first one for each entry of AllGames and then those of the widgets,
 * play, consent, tabs, launch, settings and shop. Program::DefineScenes calls it before the first
 * scene is loaded.
 */
#include "mirel/app/Scenes.h"

#include "mirel/app/Games.h"
#include "mirel/play/completion/Register.h"
#include "mirel/screens/consent/Register.h"
#include "mirel/screens/home/HomeTab.h"
#include "mirel/screens/launch/Register.h"
#include "mirel/screens/missions/MissionsTab.h"
#include "mirel/screens/settings/Register.h"
#include "mirel/screens/shop/Register.h"
#include "mirel/screens/social/SocialTab.h"
#include "mirel/widgets/Register.h"
#include "mirel/widgets/tabs/TabScene.h"

namespace Mirel {

void RegisterAllScenes() {
  // The scene goes by the SceneName of its entry, so a new game needs no line here.
  for (auto& game : AllGames()) game.DefineScene(std::string(game.SceneName));
  Widgets::RegisterScenes();
  Play::RegisterScenes();
  Consent::RegisterScenes();
  Tabs::RegisterScenes(
      {Home::HomeTab(), Missions::MissionsTab(), Shop::ShopTab(), Social::SocialTab(), Social::ProfileOnlyTab()});
  Launch::RegisterScenes();
  Settings::RegisterScenes();
  Shop::RegisterScenes();
}

}
