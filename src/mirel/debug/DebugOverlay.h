/*
 * Lays debug buttons, a log console and an info line over the running game. Started builds the
 * parts that EachFrame then refreshes, so console_ and infoLine_ are empty until Started has run.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/IApplication.h"
#include "pelto/ui/Builder.h"

namespace Mirel::Debug {

class LogBook;
class LogView;

class DebugOverlay : public Component {
public:
  explicit DebugOverlay(IApplication&);

protected:
  void Started() override;
  void EachFrame() override;

private:
  void AddButtons(Builder& page);
  void AddLogConsole(Builder& page);
  void AddInfoLine(Builder& page);
  void OpenMenu();
  void TogglePanel();
  void UpdateFps();
  void UpdateGameInfo();

  IApplication& application_;
  const std::shared_ptr<LogBook> log_;
  Ref<LogView> console_;
  Ref<TextController> infoLine_;
  std::string commitHash_;
  float currentFps_ = 0;
};

}
