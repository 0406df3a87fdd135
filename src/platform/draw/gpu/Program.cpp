/*
 * Assembles the shader text for one feed and effect, compiles it, and hands uniforms to it. An
 * effect's text is placed in a function between the fixed parts, after declarations made from its
 * properties. If that doesn't build, the same feed is built without the effect. Use must run
 * before uniforms are set from outside, because OpenGL sets them on the program in use.
 */
#include "platform/draw/gpu/Program.h"

#include <GLES3/gl3.h>

#include "platform/draw/gpu/Artwork.h"
#include "platform/draw/gpu/Quad.h"
#include "platform/draw/gpu/ShaderText.h"
#include "platform/log/Log.h"

namespace Platform {

namespace {

// The numbers come from the enum, so shader and C++ agree: Ring gives "const int RING = 3;".
std::string Kinds() {
  std::string text;
  for (auto [name, kind] : {std::pair{"GLYPH", Drawn::Glyph},
                            {"BOX", Drawn::Box},
                            {"PICTURE", Drawn::Picture},
                            {"RING", Drawn::Ring},
                            {"SHADOW", Drawn::Shadow},
                            {"INNER", Drawn::Inner},
                            {"SLICED", Drawn::Sliced},
                            {"FRAME", Drawn::Frame},
                            {"TILED", Drawn::Tiled},
                            {"SECTOR", Drawn::Sector},
                            {"PLAIN", Drawn::Plain}}) {
    text += fmt::format("const int {} = {};\n", name, int(kind));
  }
  return text;
}

// Each property of the shader becomes a uniform. A sprite becomes a function that returns its colour at a position.
std::string Declare(const Shader& shader) {
  std::string text;
  for (auto& [name, value] : shader.Properties) {
    if (std::holds_alternative<float>(value)) text += fmt::format("uniform float {};\n", name);
    if (std::holds_alternative<Color>(value)) text += fmt::format("uniform vec4 {};\n", name);
    if (!std::holds_alternative<Sprite::Ref>(value)) continue;
    // Use fills these three uniforms and builds their names with the same endings.
    text += fmt::format(
        "uniform highp sampler2DArray {0}_Sheet; uniform vec4 {0}_Area; uniform float {0}_Page;\n"
        "vec4 {0}(vec2 spot) {{ return Look({0}_Sheet, {0}_Area, {0}_Page, spot); }}\n",
        name);
  }
  return text;
}

bool Compile(GLuint program, GLenum kind, const std::string& text) {
  GLuint shader = glCreateShader(kind);
  const char* source = text.c_str();
  glShaderSource(shader, 1, &source, nullptr);
  glCompileShader(shader);

  GLint fine = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &fine);
  if (fine) {
    glAttachShader(program, shader);
  } else {
    std::string reason(2000, 0);
    GLsizei length = 0;
    glGetShaderInfoLog(shader, GLsizei(reason.size()), &length, reason.data());
    Log::Error("A shader does not compile: {}", reason.substr(0, std::size_t(length)));
  }
  // While attached, the shader is only marked for deletion, and goes away together with the
  // program.
  glDeleteShader(shader);
  return fine;
}

GLuint Build(Feed feed, const Shader* effect) {
  // In the order of Feed: Quads, RichQuads, Triangles.
  const char* parts[] = {"#define QUADS", "#define QUADS\n#define RICH", "#define RICH"};
  // The version has to be the first line of the text.
  std::string head = fmt::format("#version 300 es\n{}\nprecision highp float;\n{}", parts[int(feed)], Kinds());
  // Without an effect the colour passes through unchanged.
  std::string body = effect && !effect->Effect.empty() ? effect->Effect : "return color;";
  std::string declared = effect ? Declare(*effect) : "";

  GLuint program = glCreateProgram();
  GLint fine = Compile(program, GL_VERTEX_SHADER, head + VertexText) &&
               Compile(program, GL_FRAGMENT_SHADER,
                       head + FragmentText + declared + "vec4 Effect(vec4 color) {\n" + body + "\n}\n" + FragmentEnd);
  if (fine) {
    glLinkProgram(program);
    glGetProgramiv(program, GL_LINK_STATUS, &fine);
  }
  if (fine) return program;

  glDeleteProgram(program);
  // Without an effect nothing simpler is left to try, so the second call below can't lead to a
  // third.
  if (!effect) throw std::runtime_error("The graphics card refuses the shader that everything is drawn with.");
  Log::Error("The material {} can't be shown.", effect->Name);
  return Build(feed, nullptr);
}

}

Program::Program(Feed feed, const Shader* effect) : id_(Build(feed, effect)) {
  // Point 0 is where Batch::Ready binds the clip buffer.
  glUniformBlockBinding(id_, glGetUniformBlockIndex(id_, "Clips"), 0);
}

Program::~Program() { glDeleteProgram(id_); }

// Gives -1 for a name that the linked program doesn't use, and OpenGL ignores values set there. So
// material values that the fallback lacks do no harm.
int Program::Find(const char* uniform) const { return glGetUniformLocation(id_, uniform); }

void Program::Use(Vec2 target, const Material* material, Atlas& atlas) const {
  glUseProgram(id_);
  glUniform2f(Find("Target"), target.X, target.Y);
  glUniform1i(Find("Sheet"), 0);
  if (!material) return;

  // Unit 0 belongs to the sheet of the shapes.
  int unit = 1;
  for (auto& [name, value] : material->Values) {
    if (auto* number = std::get_if<float>(&value)) glUniform1f(Find(name.c_str()), *number);
    if (auto* color = std::get_if<Color>(&value))
      glUniform4f(Find(name.c_str()), color->R, color->G, color->B, color->A);
    auto* sprite = std::get_if<Sprite::Ref>(&value);
    Patch patch = sprite && *sprite ? (*sprite)->Art->Show(atlas, (*sprite)->Size) : Patch{};
    // Numbers and colours end here too, since their patch is empty.
    if (!patch.Sheet) continue;

    glActiveTexture(GL_TEXTURE0 + unsigned(unit));
    glBindTexture(GL_TEXTURE_2D_ARRAY, patch.Sheet->Id);
    // Batch::Ready binds the shapes' sheet to the active unit afterwards, so unit 0 must be active
    // again.
    glActiveTexture(GL_TEXTURE0);
    glUniform1i(Find((name + "_Sheet").c_str()), unit++);
    Vec2 low = patch.Area.Min(), high = patch.Area.Max();
    glUniform4f(Find((name + "_Area").c_str()), low.X, low.Y, high.X, high.Y);
    glUniform1f(Find((name + "_Page").c_str()), float(patch.Page));
  }
}

}
