#version 330 core
#include "view.glsl"
#include "mesh.glsl"

out vec3 seen;
out vec3 normal;
out vec4 paint;      // a: opacity

void main() {
    Placed placed = place();
    seen = bent(placed.position);
    normal = placed.normal;
    paint = vec4(skinColour().rgb + glow.rgb, shade.a * tint.a);
    gl_Position = uClip * vec4(seen, 1.0);
}
