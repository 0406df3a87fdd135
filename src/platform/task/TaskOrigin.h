#pragma once

namespace Platform {

// Says for whom the running code works. A routine gets the origin of the code that started it, and keeps it.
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
