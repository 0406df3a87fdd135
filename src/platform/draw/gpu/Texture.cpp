/*
 * Keeps a stack of equally large RGBA images in one GL array texture, and copies pixels in, out
 * and between textures. Calls need a current GL context, and several leave the texture bound.
 */
#include "platform/draw/gpu/Texture.h"

#include <GLES3/gl3.h>

#include "platform/draw/Screen.h"

namespace Platform {

namespace {

// Makes one layer the colour attachment of a temporary framebuffer, and restores the earlier
// binding at the end of the scope.
class Layer {
public:
  Layer(GLenum use, GLuint texture, int layer) : use_(use) {
    glGetIntegerv(use == GL_READ_FRAMEBUFFER ? GL_READ_FRAMEBUFFER_BINDING : GL_DRAW_FRAMEBUFFER_BINDING, &before_);
    glGenFramebuffers(1, &buffer_);
    glBindFramebuffer(use, buffer_);
    glFramebufferTextureLayer(use, GL_COLOR_ATTACHMENT0, texture, 0, layer);
  }
  ~Layer() {
    glBindFramebuffer(use_, unsigned(before_));
    glDeleteFramebuffers(1, &buffer_);
  }

private:
  GLenum use_;
  GLuint buffer_ = 0;
  GLint before_ = 0;
};

}

Texture::Texture(int width, int height, int layers)
    : Width(width), Height(height), Layers(layers), context_(Screen::CurrentLife()) {
  Create();
}

void Texture::Create() {
  // The storage is immutable, so more layers need a new texture.
  glGenTextures(1, &Id);
  glBindTexture(GL_TEXTURE_2D_ARRAY, Id);
  glTexStorage3D(GL_TEXTURE_2D_ARRAY, 1, GL_RGBA8, Width, Height, Layers);
  for (GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) {
    glTexParameteri(GL_TEXTURE_2D_ARRAY, filter, GL_LINEAR);
  }
  for (GLenum wrap : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) {
    glTexParameteri(GL_TEXTURE_2D_ARRAY, wrap, GL_CLAMP_TO_EDGE);
  }
}

Texture::~Texture() {
  // In a newer context the same number could name another texture.
  if (!context_.expired()) glDeleteTextures(1, &Id);
}

void Texture::Write(const Pixels& pixels, int x, int y, int layer) {
  glBindTexture(GL_TEXTURE_2D_ARRAY, Id);
  glTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, x, y, layer, pixels.Width, pixels.Height, 1, GL_RGBA, GL_UNSIGNED_BYTE,
                  pixels.Data.data());
}

Pixels Texture::Read(int layer) const {
  Layer bound(GL_READ_FRAMEBUFFER, Id, layer);
  Pixels pixels(Width, Height);
  glReadPixels(0, 0, Width, Height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.Data.data());
  return pixels;
}

// `layers` must not be less than the present count, since every old layer is copied. `Create`
// leaves the new texture bound, and the copy writes to it from the framebuffer that `Layer` binds.
void Texture::Deepen(int layers) {
  unsigned before = std::exchange(Id, 0);
  int filled = std::exchange(Layers, layers);
  Create();
  for (int layer = 0; layer < filled; ++layer) {
    Layer bound(GL_READ_FRAMEBUFFER, before, layer);
    glCopyTexSubImage3D(GL_TEXTURE_2D_ARRAY, 0, 0, 0, layer, 0, 0, Width, Height);
  }
  glDeleteTextures(1, &before);
}

int Texture::LargestSide() {
  GLint side = 0;
  glGetIntegerv(GL_MAX_TEXTURE_SIZE, &side);
  return side;
}

}
