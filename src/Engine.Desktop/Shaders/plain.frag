#version 330 core
#include "view.glsl"
#include "tone.glsl"
#include "shadow.glsl"
#include "water.glsl"
#include "peephole.glsl"

in vec3 toEye;
in vec4 normal;
in vec4 paint;
in vec4 air;
#if SHADOWS > 0
in vec4 onMap;
#else
const vec4 onMap = vec4(0.0);
#endif
#ifdef GLOWING
flat in vec3 ownLight;
#endif
#ifdef FADING
flat in float opacity;
#else
const float opacity = 1.0;
#endif
out vec4 colour;

// The same light as in solid.frag but computed faster: the bright edge ignores shadows, and fog is computed only at the vertices.
void main() {
    vec3 facet = unit(cross(dFdy(toEye), dFdx(toEye)));
    vec3 n = unit(facet * normal.w + normal.xyz);

    float open = paint.a;
    float sunlit = clamp(dot(n, uSunWay.xyz) * 0.85 + 0.15, 0.0, 1.0) * sunReaches(onMap);
    vec3 around = mix(uGroundLight.rgb, uSkyLight.rgb, n.y * 0.5 + 0.5) * (0.25 + 0.75 * open * open);
    float sun = sunlit * (0.55 + 0.45 * open);
#ifdef WATER
    vec3 world = uEye.xyz - toEye;
    sun *= 0.84 + uGroundLight.w * lightLines(world.xz * 0.95 + world.y * 0.3) * max(n.y, 0.0);
#endif
    float edge = 1.0 - clamp(dot(n, toEye) * inversesqrt(dot(toEye, toEye)), 0.0, 1.0);
    float rim = edge * edge * edge * (0.3 + 0.7 * sunlit) * open;
    vec3 light = paint.rgb * (around + uSun.rgb * sun) + uRim.rgb * rim * (paint.rgb + 0.12);
#ifdef GLOWING
    light += glowOn(paint.rgb, ownLight, edge);
#endif
    light = max(mix(vec3(dot(light, vec3(0.3, 0.55, 0.15))), light, uSkyLight.w), 0.0);
    colour = vec4(finished(light * air.a + air.rgb, THIS_PIXEL), opacity);
    openPeephole(-toEye);
}
