/*
 * Declares the functions that build the debug dialogs, each as scene data that a panel can open.
 * DebugTools() is the menu, with buttons for the others except DebugSaveIncentiveEditDataModal().
 */
#pragma once
#include "mirel/widgets/routes/LegacyModalSceneData.h"

namespace Mirel::Debug {

LegacyModalSceneData DebugTools();

LegacyModalSceneData DebugModal();  // opens alerts and dialogs with made-up data
LegacyModalSceneData DebugAbTest();
LegacyModalSceneData DebugFeatureLevels();
LegacyModalSceneData DebugPlayerCreationDate();
LegacyModalSceneData DebugXpAndGoldModal();
LegacyModalSceneData DebugLogins();
LegacyModalSceneData DebugSaveIncentiveEditDataModal();
LegacyModalSceneData DebugMissions();
LegacyModalSceneData DebugMediation();
LegacyModalSceneData DebugCmp();

}
