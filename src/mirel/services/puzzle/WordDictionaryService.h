#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Puzzle {

// The words that count.
class WordDictionaryService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;
};

}
