/*
 * Starts a program as a child process with its output in files, and sees to its end. The parent
 * keeps the id, from which the exit code, signals and the destructor work.
 */
#include "tests/program/Process.h"

#include <fcntl.h>
#include <signal.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

#include <system_error>

namespace Outside {

namespace {

void WriteInto(const std::filesystem::path& file, int stream) {
  ::dup2(::open(file.c_str(), O_WRONLY | O_CREAT | O_APPEND, 0600), stream);
}

}

Process::Process(const Words& command, const std::filesystem::path& output, const std::filesystem::path& errors,
                 const std::map<std::string, std::string>& environment) {
  // These point into the caller's words, which stay alive until the child has become the program.
  std::vector<char*> words;
  for (auto& word : command) words.push_back(const_cast<char*>(word.c_str()));
  words.push_back(nullptr);

  id_ = ::fork();
  if (id_ < 0) throw std::system_error(errno, std::generic_category(), command.front());
  if (id_ > 0) return;

  ::prctl(PR_SET_PDEATHSIG, SIGKILL);
  WriteInto(output, STDOUT_FILENO);
  WriteInto(errors, STDERR_FILENO);
  for (auto& [name, value] : environment) ::setenv(name.c_str(), value.c_str(), 1);
  ::execvp(words.front(), words.data());
  ::_exit(127);
}

Process::~Process() {
  if (ExitCode()) return;
  Signal(SIGKILL);
  ::waitpid(id_, nullptr, 0);
}

std::optional<int> Process::ExitCode() {
  int status = 0;
  // The system reports an end once, so the code is kept. A program ended by SIGKILL gives -9.
  if (!exitCode_ && ::waitpid(id_, &status, WNOHANG) == id_)
    exitCode_ = WIFEXITED(status) ? WEXITSTATUS(status) : -WTERMSIG(status);
  return exitCode_;
}

void Process::Signal(int signal) {
  // Once the end has been collected, the id may belong to another process.
  if (!ExitCode()) ::kill(id_, signal);
}

}
