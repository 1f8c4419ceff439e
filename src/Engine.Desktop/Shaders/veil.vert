#version 330 core
#include "view.glsl"
#include "fog.glsl"
#include "mesh.glsl"
#include "tone.glsl"

out vec4 paint;      // the final colour; a: opacity
#if defined(DUST) || defined(GLASS)
out vec3 normal;
flat out vec3 toEye;
#endif

// Dozens of these may lie over each other, so the colour is computed here and not for every pixel of each.
void main() {
    Placed placed = place();
    vec3 seen = bent(placed.position), light = skinColour().rgb + glow.rgb;
    float distance = length(uEye.xyz - seen);
    gl_Position = uClip * vec4(seen, 1.0);
#if defined(DUST) || defined(GLASS)
    normal = unit(placed.normal);
    toEye = (uEye.xyz - seen) / distance;
#endif
#ifdef DUST
    light *= uSkyLight.rgb * 0.7 + uSun.rgb * (0.72 + 0.26 * dot(normal, uSunWay.xyz));
#endif
    float fog = fogAt(distance);
    vec2 place = 0.5 * gl_Position.xy / max(gl_Position.w, 1e-3);
    paint = vec4(finished(mix(light, uFog.rgb, fog * 0.8), place), shade.a * tint.a * (1.0 - 0.5 * fog));
}
