#version 330 core
#include "view.glsl"
#include "mesh.glsl"

void main() {
    gl_Position = uSunClip * vec4(place().position, 1.0);
}
