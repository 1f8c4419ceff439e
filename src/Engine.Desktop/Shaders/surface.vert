#version 330 core
#include "view.glsl"
#include "mesh.glsl"

out vec3 world;
out vec3 seen;
out vec4 paint;      // a: opacity

void main() {
    Placed placed = place();
    world = placed.position;
    seen = bent(world);
    paint = vec4(skinColour().rgb, shade.a * tint.a);
    gl_Position = uClip * vec4(seen, 1.0);
}
