#pragma once

namespace Platform {

// Tells which hook of a scene has started the running code. Each routine has the number of the code that started it.
class TaskOrigin {
public:
  static int Current();

  // Sets the origin until the end of the scope. The scope must not contain a wait.
  explicit TaskOrigin(int origin);
  ~TaskOrigin();
  TaskOrigin(const TaskOrigin&) = delete;

private:
  int previous_;
};

}
