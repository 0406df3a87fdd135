/*
 * Sends real HTTP requests to a small server on this machine and checks the outcome of each. A
 * test gives the server the raw bytes to answer with, Ask sends the request and runs frames until
 * it is done, and the server's record shows what was sent. The engine must keep running frames,
 * since that is how an answer gets back to the code that waits for it.
 */
#include "platform/frame/Engine.h"
#include "platform/net/HttpRequest.h"

#include "platform/frame/Wait.h"
#include "tests/platform/net/LoopbackServer.h"

namespace Platform {

struct Http : testing::Test {
  // The server comes first so that it goes last: the engine, with any requests still under way, is
  // destroyed while the server is there.
  LoopbackServer Server;
  Engine Running;

  FinishedHttpRequest Ask(HttpRequest request) {
    auto answer = Send(std::move(request));
    while (!answer.Done()) Running.Frame(0);  // the game's time stands still
    return answer.await_resume();
  }
  FinishedHttpRequest Get(const std::string& path) { return Ask({.Url = Server.Url(path)}); }
};

TEST_F(Http, EveryAnswerHasItsOutcome) {
  using enum ResultStatus;
  std::string ok = "HTTP/1.1 200 OK\r\n", page = ok + "Content-Length: 4\r\n\r\n";
  // Bytes beyond Content-Length are ignored, and too few are a lost connection. Without a length,
  // the close marks a proper end. An empty page gives empty data, while failures give none, and a
  // 500 keeps its status but not its page. "/moved" leads to "/whole", so that row must come
  // first. Redirects that never end stop with their 302, and one to a file is refused.
  struct {
    const char* path;
    std::string bytes;
    ResultStatus result;
    int status;
    std::optional<std::string> data;
  } cases[] = {
      {"/whole", page + "page", Success, 200, "page"},
      {"/longer", page + "page and more", Success, 200, "page"},
      {"/cut", page + "pa", ConnectionError, 0, {}},
      {"/chunked", ok + "Transfer-Encoding: chunked\r\n\r\n2\r\npa\r\n2\r\nge\r\n0\r\n\r\n", Success, 200, "page"},
      {"/chunk-cut", ok + "Transfer-Encoding: chunked\r\n\r\n2\r\npa\r\n2\r\ng", ConnectionError, 0, {}},
      {"/until-closed", ok + "\r\npage", Success, 200, "page"},
      {"/empty", ok + "Content-Length: 0\r\n\r\n", Success, 200, ""},
      {"/nothing", "", ConnectionError, 0, {}},
      {"/garbled", "\x01\x02 what?\r\n\r\n", ConnectionError, 0, {}},
      {"/204", "HTTP/1.1 204 No Content\r\n\r\n", Success, 204, ""},
      {"/500", "HTTP/1.1 500 Oh No\r\nContent-Length: 4\r\n\r\npage", ProtocolError, 500, {}},
      {"/moved", "HTTP/1.1 302 Found\r\nLocation: /whole\r\nContent-Length: 3\r\n\r\nold", Success, 200, "page"},
      {"/in-circles", "HTTP/1.1 302 Found\r\nLocation: /in-circles\r\n\r\n", ProtocolError, 302, {}},
      {"/to-disk", "HTTP/1.1 302 Found\r\nLocation: file:///etc/passwd\r\n\r\n", ConnectionError, 0, {}},
  };
  for (auto& [path, bytes, result, status, data] : cases) {
    Server.On(path, {bytes});
    auto answer = Get(path);
    EXPECT_EQ(answer.Result, result) << path << ": " << answer.Error;
    EXPECT_EQ(answer.ResponseCode, status) << path;
    EXPECT_EQ(answer.Data, data) << path;
    EXPECT_EQ(answer.Error.empty(), result == Success) << path << ": " << answer.Error;
  }
  // Addresses that cannot be used or reached come back as an outcome too, not as an exception.
  for (auto url : {"file:///etc/passwd", "", "http://", "http://127.0.0.1:1/"})
    EXPECT_EQ(Ask({.Url = url}).Result, ConnectionError) << url;
}

TEST_F(Http, ABodyIsPostedWithItsHeaders) {
  Server.On("/api", {"HTTP/1.1 200 OK\r\nX-Id: 1\r\nx-id: 2\r\nContent-Length: 0\r\n\r\n"});
  HttpRequest request{.Url = Server.Url("/api"), .Headers = {{"content-type", "application/json"}}, .Body = "{}"};
  // Header names ignore case, so this replaces the value but keeps the first spelling,
  // "content-type". Repeated headers in the answer are joined the same way, giving "1, 2".
  request.Headers["Content-Type"] = "text/plain";
  request.Headers["X-Empty"] = "";
  auto answer = Ask(request);
  EXPECT_EQ(answer.Headers["X-ID"], "1, 2");

  auto heard = Server.Heard().front();
  EXPECT_TRUE(heard.starts_with("POST /api HTTP/1.1\r\n"));
  EXPECT_TRUE(heard.ends_with("\r\n\r\n{}"));
  for (auto line : {"content-type: text/plain\r\n", "X-Empty:\r\n", "Content-Length: 2\r\n"})
    EXPECT_TRUE(heard.contains(line)) << line << heard;
  // An Expect header could hold the body back until the server agrees to take it.
  EXPECT_FALSE(heard.contains("Expect"));
  EXPECT_FALSE(heard.contains("application/json"));

  // The line break would begin a header of its own, so the request is refused with an exception.
  request.Headers["X-Evil"] = "a\r\nX-Forged: b";
  EXPECT_THROW(Ask(request), std::invalid_argument);
}

TEST_F(Http, SilenceIsGivenUpInRealTime) {
  using enum RequestAbortReason;
  // With true the connection stays open after the bytes are sent, so it is the silence that ends
  // the request and not a close.
  Server.On("/silent", {"", true});
  Server.On("/head", {"HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\n", true});
  Server.On("/half", {"HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\npa", true});
  // Each row sets one limit to 5 ms and the other out of reach, so the reason is certain. Headers
  // alone do not count as the first byte: "/head" runs out in the same way as "/silent".
  struct {
    const char* path;
    TimeSpan first, between;
    RequestAbortReason reason;
  } cases[] = {
      {"/silent", TimeSpan::FromMilliseconds(5), TimeSpan::MaxValue, TimeoutBeforeFirstReceivedByte},
      {"/head", TimeSpan::FromMilliseconds(5), TimeSpan::MaxValue, TimeoutBeforeFirstReceivedByte},
      {"/half", TimeSpan::MaxValue, TimeSpan::FromMilliseconds(5), TimeoutBetweenBytes},
  };
  for (auto [path, first, between, reason] : cases) {
    auto answer = Ask({.Url = Server.Url(path), .FirstByteTimeout = first, .BetweenBytesTimeout = between});
    EXPECT_EQ(answer.AbortReason, reason) << path;
    EXPECT_EQ(answer.Error, "Request aborted");
    EXPECT_EQ(answer.Result, ResultStatus::ConnectionError);
    EXPECT_EQ(answer.Data, std::nullopt);
    EXPECT_GE(answer.ElapsedTime, TimeSpan::FromMilliseconds(5));
  }
}

TEST_F(Http, ProgressOnlyGrows) {
  // 3 MiB, enough to arrive in several pieces and give reports between the first and the last.
  // Without a Content-Length the share cannot be worked out, yet progress must still start at 0,
  // never fall and end at 1.
  std::string much(3 << 20, 'x');
  Server.On("/known", {fmt::format("HTTP/1.1 200 OK\r\nContent-Length: {}\r\n\r\n{}", much.size(), much)});
  Server.On("/unknown", {"HTTP/1.1 200 OK\r\n\r\n" + much});
  for (auto path : {"/known", "/unknown"}) {
    std::vector<double> heard;
    auto answer = Ask({.Url = Server.Url(path), .Progress = [&](double progress) { heard.push_back(progress); }});
    EXPECT_EQ(answer.Data->size(), much.size());
    EXPECT_GE(heard.size(), 3);
    EXPECT_EQ(heard.front(), 0);
    EXPECT_EQ(heard.back(), 1);
    EXPECT_TRUE(std::ranges::is_sorted(heard));
  }
  // A page above MostBytes is given up, and the part that did arrive is not handed out.
  auto refused = Ask({.Url = Server.Url("/known"), .MostBytes = 1000});
  EXPECT_EQ(refused.Result, ResultStatus::DataProcessingError);
  EXPECT_EQ(refused.Data, std::nullopt);
}

TEST_F(Http, APostIsNeverSentTwice) {
  Server.On("/spend", {"HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n", true});
  HttpRequest request{.Url = Server.Url("/spend"), .Body = "5 coins"};
  EXPECT_EQ(Ask(request).Result, ResultStatus::Success);

  // The connection from the first request is still open and is used again. When it breaks without
  // an answer, the server may already have acted on the body, so repeating the request could spend
  // the coins twice. Two requests heard means that there was no second try.
  Server.On("/spend", {""});  // the next one gets through, and the open connection breaks
  EXPECT_EQ(Ask(request).Result, ResultStatus::ConnectionError);
  EXPECT_EQ(Server.Heard().size(), 2);
}

TEST_F(Http, ManyGoAtOnceAndSomeAreForgotten) {
  Server.On("/page", {"HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\npage", true});
  Server.On("/silent", {"", true});
  std::vector<Task<FinishedHttpRequest>> answers;
  for (int i = 0; i < 50; i++) {
    answers.push_back(Send({.Url = Server.Url("/page")}));
    Send({.Url = Server.Url("/page")}).Detach();
    // The address is a parameter and not a capture: a coroutine keeps its parameters, but the
    // lambda itself is gone at the end of this line.
    [](std::string url) -> Task<> { co_await Send({.Url = url}); }(Server.Url("/silent")).Detach();
  }
  for (auto& answer : answers) {
    while (!answer.Done()) Running.Frame(0);
    EXPECT_EQ(answer.await_resume().Data, "page");
  }
}  // the silent ones are still under way when the engine goes

TEST_F(Http, ANewRunHearsNothingOfTheOldOne) {
  Server.On("/page", {"HTTP/1.1 200 OK\r\nContent-Length: 4\r\n\r\npage", true});
  int heard = 0;
  for (int run = 0; run < 20; run++) {
    for (int i = 0; i < 10; i++) {
      // The count is a reference to `heard`, so a waiter from an old run that woke up later would
      // show in the number.
      auto wait = [](std::string url, int& count) -> Task<> {
        co_await Send({.Url = url, .Progress = [](double) {}});
        count++;
      };
      wait(Server.Url("/page"), heard).Detach();
    }
    while (heard == 0) Running.Frame(0);
    // At least one of the ten has answered by now, and others may still be under way. None of them
    // may count after the reset, in this frame or while the next run starts.
    Running.StartOver([&] { heard = 0; });
    Running.Frame(0);
    EXPECT_EQ(heard, 0);
  }
  EXPECT_EQ(Get("/page").Data, "page");
}

TEST(Addresses, OnlyLoopbackIsThisMachine) {
  for (auto url : {"http://localhost:80", "http://127.0.0.1:8080/api", "http://[::1]/"})
    EXPECT_TRUE(IsThisMachine(url)) << url;
  for (auto url : {"http://127.mirel.example", "http://127.0.0.1.mirel.example", "http://10.0.0.1", "no address"})
    EXPECT_FALSE(IsThisMachine(url)) << url;
}

}
