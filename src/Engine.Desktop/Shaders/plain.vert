#version 330 core
#include "view.glsl"
#include "fog.glsl"
#include "mesh.glsl"
#include "shadow.glsl"
#include "sky.glsl"

out vec3 toEye;
out vec4 normal;     // as long as it is soft; w: the facet's share
out vec4 paint;      // a: baked light
out vec4 air;        // light that comes on top, from fog and from a glowing skin; a: the share of the lit paint that is left
#if SHADOWS > 0
out vec4 onMap;
#endif
#ifdef GLOWING
flat out vec3 ownLight;
#endif
#ifdef FADING
flat out float opacity;
#endif

// All that changes slowly over a face is worked out here: a corner is cheaper than the pixels between corners.
void main() {
    Placed placed = place();
    vec4 skin = skinColour();
    vec3 seen = bent(placed.position), smoothNormal = unit(placed.normal);
    float softness = links.w / 255.0;
    toEye = uEye.xyz - seen;
    normal = vec4(smoothNormal * softness, 1.0 - softness);
    paint = vec4(skin.rgb, shade.a);

    float fog = fogAt(length(toEye)) * (1.0 - 0.8 * skin.a);
    air = vec4(mix(skin.rgb * 1.25 * skin.a, hazeAlong(-normalize(toEye), fog), fog), (1.0 - skin.a) * (1.0 - fog));
#if SHADOWS > 0
    onMap = onSunMap(placed.position, smoothNormal);
#endif
#ifdef GLOWING
    ownLight = glow.rgb;
#endif
#ifdef FADING
    opacity = tint.a;
#endif
    gl_Position = uClip * vec4(seen, 1.0);
}
