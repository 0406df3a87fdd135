/*
 * Declares a square view of one puzzle. Instances come from Add, which sets the two references
 * that Init uses.
 */
#pragma once
#include "mirel/services/calendar/CalendarDay.h"
#include "pelto/ui/Builder.h"

namespace Pelto {
class DsImage;
}

namespace Mirel {
class DSColorView;
}

namespace Mirel::Home {

class PuzzleButtonView : public Component {
public:
  static PuzzleButtonView& Add(Builder& ui, float size);

  void Init(const Calendar::DailyPuzzleStatus&);

private:
  Ref<DSColorView> statusBg_;
  Ref<DsImage> gameIcon_;
};

}
