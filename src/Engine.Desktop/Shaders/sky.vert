#version 330 core
#include "view.glsl"

out vec3 way;

// A single triangle that covers the picture, behind everything.
void main() {
    vec2 corner = vec2(gl_VertexID == 2 ? 3.0 : -1.0, gl_VertexID == 1 ? 3.0 : -1.0);
    way = uAhead.xyz + uRight.xyz * corner.x + uUp.xyz * corner.y;
    gl_Position = vec4(corner, 0.999999, 1.0);
}
