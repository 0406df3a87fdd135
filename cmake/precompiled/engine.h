// Precompiled for the game: what nearly every service or screen includes of the engine and the framework.
#pragma once
#include <common.h>

#include "pelto/boot/IBootable.h"
#include "pelto/database/Single.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/loading/LoadingManager.h"
#include "pelto/scene/BaseOverlayScene.h"
#include "pelto/scene/SceneManager.h"
#include "pelto/service/BaseService.h"
#include "pelto/ui/Template.h"
#include "pelto/ui/TextController.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/object/Signal.h"
#include "platform/time/DateTimeOffset.h"
#include "platform/time/WallClock.h"
#include "platform/ui/CanvasGroup.h"
