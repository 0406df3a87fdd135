/*
 * Declares the row of statistics cards. The nested Card only refers to nodes that its static Add
 * has built, so a default Card must not be shown.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/time/TimeSpan.h"

namespace Mirel {
struct IGameStatistic;
}

namespace Mirel {
class RingBarView;
}

namespace Mirel::Play {

class StatisticsController : public Component {
public:
  static StatisticsController& Add(Builder& column);

  void Init(const IGameStatistic&);
  void ShowTime(TimeSpan completion, TimeSpan best, bool won, bool newRecord);

private:
  struct Card {
    static Card Add(Builder& row, const std::string& name, TextKey title, std::string_view color);
    void Show(const std::string& number, double fill, TextKey secondTitle, const std::string& secondNumber) const;

    Ref<Node> Box;
    Ref<RingBarView> Ring;
    Ref<TextController> Number, SecondLine;
  };

  Card winRate_, streak_, time_;
  /* Lies within the time card, so it disappears together with that card. */
  Ref<Node> newRecordTag_;
};

}
