#version 330 core
#include "view.glsl"
#include "fog.glsl"
#include "mesh.glsl"
#include "shadow.glsl"
#include "sky.glsl"

out vec3 toEye;
out vec4 normal;     // its length is the softness; w: the weight of the flat facet
out vec4 paint;      // a: baked light
out vec4 air;        // light that fog and a glowing skin add; a: how much of the lit colour is left
#if SHADOWS > 0
out vec4 onMap;
#endif
#ifdef GLOWING
flat out vec3 ownLight;
#endif
#ifdef FADING
flat out float opacity;
#endif

// Everything that changes slowly over a face is computed here, because there are fewer vertices than pixels.
void main() {
    Placed placed = place();
    vec4 skin = skinColour();
    vec3 seen = bent(placed.position), smoothNormal = unit(placed.normal);
    float softness = links.w / 255.0;
    toEye = uEye.xyz - seen;
    toEye.y -= placed.wave;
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
