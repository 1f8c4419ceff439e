#version 330 core
#include "view.glsl"
#include "tone.glsl"
#include "shadow.glsl"
#include "water.glsl"

in vec3 world;
in vec3 seen;
in vec4 normal;
in vec4 paint;
in vec4 ownLight;
#ifdef FADING
in float opacity;
#else
const float opacity = 1.0;
#endif
out vec4 colour;

// The light of solid.frag by shorter ways: a rim that knows no shadow, and fog without the sky behind it.
void main() {
    vec3 toEye = uEye.xyz - seen;
    float distance = length(toEye);
    vec3 facet = cross(dFdy(world), dFdx(world));
    facet *= inversesqrt(max(dot(facet, facet), 1e-20));
    float unshaded = step(1.5, normal.w);
    vec3 n = normalize(mix(facet, normal.xyz, normal.w - 2.0 * unshaded));

    float open = paint.a;
    float sunlit = clamp(dot(n, uSunWay.xyz) * 0.85 + 0.15, 0.0, 1.0) * max(sunReaches(world, n), unshaded);
    vec3 around = mix(uGroundLight.rgb, uSkyLight.rgb, n.y * 0.5 + 0.5) * (0.25 + 0.75 * open * open);
    vec3 sun = uSun.rgb * sunlit * (0.55 + 0.45 * open);
#ifdef WATER
    sun *= 0.84 + uGroundLight.w * lightLines(world.xz * 0.95 + world.y * 0.3) * max(n.y, 0.0);
#endif
    float edge = 1.0 - clamp(dot(n, toEye) / distance, 0.0, 1.0);
    float rim = edge * edge * edge * (0.3 + 0.7 * sunlit) * open;
    vec3 light = mix(paint.rgb * (around + sun) + uRim.rgb * rim * (paint.rgb + 0.12), paint.rgb * 1.25, ownLight.a);
    light += glowOn(paint.rgb, ownLight.rgb, edge);
    light = max(mix(vec3(dot(light, vec3(0.3, 0.55, 0.15))), light, uSkyLight.w), 0.0);

    float far = max(distance - uSkyTop.w, 0.0) * uFog.w;
    far *= far;
    float fog = far / (1.0 + far) * (1.0 - 0.8 * ownLight.a);
    colour = vec4(finished(mix(light, uFog.rgb, fog)), opacity);
}
