#version 330 core
#include "view.glsl"
#include "mesh.glsl"

out vec3 world;
out vec3 seen;       // the same after the bend of the ground
out vec4 normal;     // w: softness
out vec4 paint;      // a: baked light
out vec4 ownLight;   // a: glow of the skin
#ifdef FADING
out float opacity;
#endif

void main() {
    Placed placed = place();
    vec4 skin = skinColour();
    world = placed.position;
    seen = bent(world);
    normal = vec4(placed.normal, links.w / 255.0);
    paint = vec4(skin.rgb, shade.a);
    ownLight = vec4(glow.rgb, skin.a);
#ifdef FADING
    opacity = tint.a;
#endif
    gl_Position = uClip * vec4(seen, 1.0);
}
