#version 330 core
#include "view.glsl"
#include "mesh.glsl"

// Measured from the camera. Far along the track the world's own coordinates are less precise than a pixel, and facets would look grainy.
out vec3 away;

// "centroid" is for smooth edges: the middle of a pixel may lie outside of a thin face, and values computed there would look like sparks.
centroid out vec4 normal;     // w: softness
centroid out vec4 paint;      // a: baked light
out vec4 ownLight;   // a: how much the skin glows
#ifdef FADING
out float opacity;
#endif

void main() {
    Placed placed = place();
    vec4 skin = skinColour();
    away = placed.position - uEye.xyz;
    away.y += placed.wave;
    normal = vec4(placed.normal, links.w / 255.0);
    paint = vec4(skin.rgb, shade.a);
    ownLight = vec4(glow.rgb, skin.a);
#ifdef FADING
    opacity = tint.a;
#endif
    gl_Position = uClip * vec4(bent(placed.position), 1.0);
}
