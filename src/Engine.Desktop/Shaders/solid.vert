#version 330 core
#include "view.glsl"
#include "mesh.glsl"

// Counted from the camera: far along the track the world's own numbers are coarser than a pixel, and facets would turn grainy.
out vec3 away;

// With smooth edges the middle of a pixel may lie outside of a thin face, where values that are carried on make sparks.
centroid out vec4 normal;     // w: softness
centroid out vec4 paint;      // a: baked light
out vec4 ownLight;   // a: glow of the skin
#ifdef FADING
out float opacity;
#endif

void main() {
    Placed placed = place();
    vec4 skin = skinColour();
    away = placed.position - uEye.xyz;
    normal = vec4(placed.normal, links.w / 255.0);
    paint = vec4(skin.rgb, shade.a);
    ownLight = vec4(glow.rgb, skin.a);
#ifdef FADING
    opacity = tint.a;
#endif
    gl_Position = uClip * vec4(bent(placed.position), 1.0);
}
