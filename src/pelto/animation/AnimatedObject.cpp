/*
 * Turns each way of choosing an animation's node into one stored function, which runs against the
 * animator whenever the node is asked for. With nothing stored, the animator's own node is used.
 */
#include "pelto/animation/AnimatedObject.h"

#include "pelto/animation/Kinorator.h"
#include "pelto/design/DsLogger.h"

namespace Pelto {

namespace {

// Searches depth first, so a match deep inside an early child wins over a direct child that comes
// later.
Node* Named(Node& node, const std::string& name) {
  if (node.Name == name) return &node;
  for (auto& child : node.Children())
    if (auto* found = Named(*child, name)) return found;
  return nullptr;
}

}

AnimatedObject::AnimatedObject(Node& object) : find_([object = Ref(object)](auto&) { return object.Get(); }) {}

AnimatedObject::AnimatedObject(const char* name)
    : find_([name = std::string(name)](const Kinorator& animator) {
        auto* found = Named(animator.Owner(), name);
        if (!found) DsLogger::Unknown("object", fmt::format("{}: {}", animator.Owner().Path(), name));
        return found;
      }) {}

AnimatedObject::AnimatedObject(FirstChildOfAll)
    : find_([](const Kinorator& animator) -> Node* {
        // With this flag the animator's own node is the answer and its children aren't looked at.
        if (animator.UseFirstChildAsMain) return &animator.Owner();
        for (auto& child : animator.Owner().Children())
          if (auto* config = child->Find<KinoratorChildConfig>(); !config || !config->IgnoredAsFirstChild)
            return child.get();
        return nullptr;
      }) {}

Node* AnimatedObject::In(const Kinorator& animator) const { return find_ ? find_(animator) : &animator.Owner(); }

}
