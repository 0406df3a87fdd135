#include "pelto/app/PauseListener.h"

#include "platform/log/Log.h"

namespace Pelto {

SkipPauseKey::~SkipPauseKey() {
  if (unskipped_) return;
  Log::Info("O método '{}' no arquivo:linha '{}:{}' registrou um SkipPause, mas não chamou Unskip",
            taken_.function_name(), taken_.file_name(), taken_.line());
}

}
