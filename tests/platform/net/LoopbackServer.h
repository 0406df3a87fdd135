#pragma once
#include <mutex>
#include <string>
#include <thread>
#include <vector>

namespace Platform {

// Speaks HTTP as badly as a test wants it to: each path has the exact bytes that it answers with.
class LoopbackServer {
public:
  struct Answer {
    std::string Bytes;
    bool StayOpen = false;  // and listen for the next request
  };

  LoopbackServer();
  ~LoopbackServer();

  void On(const std::string& path, Answer);
  std::string Url(const std::string& path) const;
  std::vector<std::string> Heard();  // the requests, whole

private:
  void Accept();
  void Serve(int connection);

  int Door, Port;
  std::mutex Guard;
  std::map<std::string, Answer> Answers;
  std::vector<std::string> Requests;
  std::vector<int> Connections;
  std::vector<std::jthread> Threads;  // one for each connection
  std::jthread Porter;
};

}
