#version 330 core
#include "view.glsl"
#include "tone.glsl"
#include "sky.glsl"

in vec3 way;
out vec4 colour;

void main() {
    colour = vec4(finished(skyAlong(normalize(way)), THIS_PIXEL), 1.0);
}
