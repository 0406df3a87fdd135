#include "drive/Finder.h"

#include "platform/frame/Engine.h"
#include "platform/scene/Camera.h"
#include "platform/type/Markup.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Label.h"

namespace Drive {

namespace {

bool Seen(const Node& node) {
  if (CanvasGroup::Above(node) <= 0.01f) return false;
  auto* label = node.Find<Label>();
  if (label && label->Alpha() <= 0.01f) return false;

  Vec2 screen = Engine::Current().ScreenSize, middle = Finder::PixelOf(node);
  return Rect{0, 0, screen.X, screen.Y}.Contains(middle);
}

void Search(Node& node, const std::string& what, std::vector<Node*>& found) {
  if (!node.IsActive()) return;
  if ((node.Name == what || Finder::TextOf(node) == what) && Seen(node)) found.push_back(&node);
  for (auto& child : node.Children()) Search(*child, what, found);
}

void Describe(const Node& node, int depth, std::string& text) {
  if (!node.IsActive()) return;
  auto area = node.Place.Size();
  auto words = Finder::TextOf(node);
  text += fmt::format("{:{}}{} {:.0f}×{:.0f}{}\n", "", depth * 2, node.Name, area.X, area.Y,
                      words.empty() ? "" : " \"" + words + "\"");
  for (auto& child : node.Children()) Describe(*child, depth + 1, text);
}

}

std::vector<Node*> Finder::All(const std::string& textOrName) {
  std::vector<Node*> found;
  Search(Engine::Current().Tree.Root(), textOrName, found);
  return found;
}

// What was built last lies on top.
Node* Finder::First(const std::string& textOrName) {
  auto found = All(textOrName);
  return found.empty() ? nullptr : found.back();
}

Vec2 Finder::PixelOf(const Node& node) {
  auto* camera = Camera::Main();
  return camera ? camera->ToScreen(node.Place.WorldArea().Center()) : Vec2{-1, -1};
}

std::string Finder::TextOf(const Node& node) {
  auto* label = node.Find<Label>();
  if (!label) return "";
  return label->Style().ReadTags ? WithoutTags(label->Text()) : label->Text();
}

std::string Finder::Tree() {
  std::string text;
  Describe(Engine::Current().Tree.Root(), 0, text);
  return text;
}

}
