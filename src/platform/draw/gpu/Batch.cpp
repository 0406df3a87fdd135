/*
 * Gathers quads and draws them together with one instanced call. A new quad joins the waiting ones
 * unless it needs another texture, finds no room for its clip, or differs in shader while they
 * cover a large area; then Flush draws what waits and starts anew. Meshes, a new target and a
 * change of material flush first too, which keeps the drawing order. The last quads are drawn only
 * if the owner calls Flush at the end.
 */
#include "platform/draw/gpu/Batch.h"

#include <GLES3/gl3.h>

namespace Platform {

namespace {

constexpr GLsizeiptr ClipBytes = (ClipList::Most + 1) * sizeof(ClipList::Entry);

void Numbers(GLuint at, int count, std::size_t size, std::size_t offset) {
  glEnableVertexAttribArray(at);
  glVertexAttribPointer(at, count, GL_FLOAT, GL_FALSE, GLsizei(size), reinterpret_cast<void*>(offset));
}

void Words(GLuint at, int count, std::size_t size, std::size_t offset) {
  glEnableVertexAttribArray(at);
  glVertexAttribIPointer(at, count, GL_UNSIGNED_INT, GLsizei(size), reinterpret_cast<void*>(offset));
}

void DescribeQuads() {
  Numbers(0, 4, sizeof(Quad), offsetof(Quad, Center));
  Numbers(1, 4, sizeof(Quad), offsetof(Quad, AxisX));
  Numbers(2, 4, sizeof(Quad), offsetof(Quad, Radii));
  Numbers(3, 4, sizeof(Quad), offsetof(Quad, Area));
  Numbers(4, 4, sizeof(Quad), offsetof(Quad, Extra));
  Words(5, 4, sizeof(Quad), offsetof(Quad, Paint));
  Words(6, 2, sizeof(Quad), offsetof(Quad, Second));
  Numbers(7, 2, sizeof(Quad), offsetof(Quad, Widths));
  Words(8, 1, sizeof(Quad), offsetof(Quad, Flags));
  glEnableVertexAttribArray(9);
  glVertexAttribPointer(9, 4, GL_SHORT, GL_FALSE, sizeof(Quad), reinterpret_cast<void*>(offsetof(Quad, Crop)));
  // One step per instance: all four corners of a quad read the same record.
  for (GLuint at = 0; at < 10; ++at) glVertexAttribDivisor(at, 1);
}

// Position and Uv are read as one vector of four, Paint and Spare as another, so the order of the
// fields in MeshPoint matters.
void DescribePoints() {
  Numbers(0, 4, sizeof(MeshPoint), offsetof(MeshPoint, Position));
  Numbers(1, 2, sizeof(MeshPoint), offsetof(MeshPoint, Spot));
  Numbers(4, 4, sizeof(MeshPoint), offsetof(MeshPoint, Extra));
  Words(5, 4, sizeof(MeshPoint), offsetof(MeshPoint, Paint));
}

// The shader's block has a fixed size, so the buffer has that size too. Most of it usually stays empty.
void UploadClips(GLuint buffer, const std::vector<ClipList::Entry>& clips) {
  if (clips.size() <= 1) return;
  glBindBuffer(GL_UNIFORM_BUFFER, buffer);
  glBufferData(GL_UNIFORM_BUFFER, ClipBytes, nullptr, GL_STREAM_DRAW);
  glBufferSubData(GL_UNIFORM_BUFFER, 0, GLsizeiptr(std::span(clips).size_bytes()), clips.data());
}

void Upload(GLenum kind, GLuint buffer, const auto& items) {
  glBindBuffer(kind, buffer);
  glBufferData(kind, GLsizeiptr(std::span(items).size_bytes()), std::data(items), GL_STREAM_DRAW);
}

}

Batch::Batch(Atlas& pictures) : pictures_(pictures) {
  for (auto* buffer : {&quadBuffer_, &meshBuffer_, &cornerBuffer_, &clipBuffer_}) glGenBuffers(1, buffer);
  for (auto* feed : {&quadFeed_, &meshFeed_}) glGenVertexArrays(1, feed);
  glGenFramebuffers(1, &frame_);

  glBindVertexArray(quadFeed_);
  glBindBuffer(GL_ARRAY_BUFFER, quadBuffer_);
  DescribeQuads();
  glBindVertexArray(meshFeed_);
  glBindBuffer(GL_ARRAY_BUFFER, meshBuffer_);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, cornerBuffer_);
  DescribePoints();

  glBindBuffer(GL_UNIFORM_BUFFER, clipBuffer_);
  // Batches without clips skip the upload, yet the shader's block needs a buffer of full size
  // behind it from the start.
  glBufferData(GL_UNIFORM_BUFFER, ClipBytes, nullptr, GL_STREAM_DRAW);

  glEnable(GL_BLEND);
  // Colours arrive already multiplied by their alpha, so they are added as they are.
  glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
}

Batch::~Batch() {
  for (auto* buffer : {&quadBuffer_, &meshBuffer_, &cornerBuffer_, &clipBuffer_}) glDeleteBuffers(1, buffer);
  for (auto* feed : {&quadFeed_, &meshFeed_}) glDeleteVertexArrays(1, feed);
  glDeleteFramebuffers(1, &frame_);
}

void Batch::Aim(const Texture* target, Vec2 size) {
  Flush();
  target_ = size;
  glBindFramebuffer(GL_FRAMEBUFFER, target ? frame_ : 0);
  if (target) glFramebufferTextureLayer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, target->Id, 0, 0);
  glViewport(0, 0, int(size.X), int(size.Y));
}

void Batch::Clear(const Color& color) {
  glClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
  glClear(GL_COLOR_BUFFER_BIT);
}

void Batch::SetMaterial(const Material* look) {
  // A material's values may change as soon as it is no longer set. So everything that uses it is drawn now.
  if (look_ || look) Flush();
  look_ = look;
}

void Batch::Add(Quad quad, const std::shared_ptr<Texture>& sheet, int clip) {
  Rect reach = quad.Reach();
  if (!reach.Overlaps({0, 0, target_.X, target_.Y})) return;
  auto relation = Clips.Of(clip, reach);
  if (relation == ClipList::Relation::Outside) return;

  bool crossing = relation == ClipList::Relation::Crossing;
  // Cutting to a rectangle takes no clip slot and doesn't call for the rich shader.
  bool cropped = crossing && quad.Upright() && Clips.IsSharp(clip);
  if (cropped) quad.CropTo(Clips.Bounds(clip));

  // Without a graphics card the rich shader is slow. For large areas another call with the plain one is faster.
  bool rich = quad.Rich() || (crossing && !cropped);
  // On a target of 1600 by 900, shapes of the other sort still join while the waiting ones cover
  // at most 90000 pixels; the whole batch then uses the rich shader.
  bool otherShader = rich != rich_ && covered_ > target_.X * target_.Y / 16;
  if (otherShader || (sheet && sheet_ && sheet != sheet_)) Flush();

  // SlotOf may flush, which resets the fields below, and a slot number is valid for one batch
  // only. So it comes after the other reasons to flush and before the quad is counted.
  if (crossing && !cropped) quad.SetClip(SlotOf(clip));
  rich_ |= rich;
  covered_ += reach.Width * reach.Height;
  if (sheet && !sheet_) sheet_ = sheet;
  quads_.push_back(quad);
}

void Batch::Add(std::span<const MeshPoint> points, std::span<const std::uint16_t> corners, const Patch& patch,
                int clip) {
  Flush();
  const Program& program = Ready(Feed::Triangles, patch.Sheet);
  Vec2 low = patch.Area.Min(), high = patch.Area.Max();
  glUniform4f(program.Find("Area"), low.X, low.Y, high.X, high.Y);
  // SlotOf puts the clip into the batch, so it must run before the clips are uploaded.
  glUniform3i(program.Find("Flags"), int(patch.Sheet ? Drawn::Picture : Drawn::Plain), SlotOf(clip), patch.Page);

  UploadClips(clipBuffer_, Clips.Batch());
  // The binding of the corner buffer belongs to the bound vertex array, so this comes before the
  // uploads.
  glBindVertexArray(meshFeed_);
  Upload(GL_ARRAY_BUFFER, meshBuffer_, points);
  Upload(GL_ELEMENT_ARRAY_BUFFER, cornerBuffer_, corners);
  glDrawElements(GL_TRIANGLES, GLsizei(corners.size()), GL_UNSIGNED_SHORT, nullptr);
  ++Calls;
  ++Items;
  Clips.NextBatch();
}

void Batch::Flush() {
  if (quads_.empty()) return;
  Ready(rich_ || look_ ? Feed::RichQuads : Feed::Quads, sheet_);
  UploadClips(clipBuffer_, Clips.Batch());
  glBindVertexArray(quadFeed_);
  Upload(GL_ARRAY_BUFFER, quadBuffer_, quads_);
  glDrawArraysInstanced(GL_TRIANGLE_STRIP, 0, 4, GLsizei(quads_.size()));

  ++Calls;
  Items += int(quads_.size());
  quads_.clear();
  sheet_ = nullptr;
  rich_ = false;
  covered_ = 0;
  Clips.NextBatch();
}

// Programs are built on first use and shared by materials with the same Source. The returned one
// is in use, so the caller can set more uniforms.
const Program& Batch::Ready(Feed feed, const std::shared_ptr<Texture>& sheet) {
  auto& program = programs_[{feed, look_ ? look_->Source : nullptr}];
  if (!program) program = std::make_unique<Program>(feed, look_ ? look_->Source : nullptr);
  program->Use(target_, look_, pictures_);
  glBindTexture(GL_TEXTURE_2D_ARRAY, (sheet ? sheet : pictures_.Pages())->Id);
  glBindBufferBase(GL_UNIFORM_BUFFER, 0, clipBuffer_);
  return *program;
}

int Batch::SlotOf(int clip) {
  int slot = Clips.Slot(clip);
  if (slot >= 0) return slot;
  Flush();
  // A new batch has 255 free slots, so this fails only for a clip nested deeper than that, and 0
  // means no clip.
  return std::max(0, Clips.Slot(clip));
}

}
