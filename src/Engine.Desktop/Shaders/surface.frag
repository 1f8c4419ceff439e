#version 330 core
#include "view.glsl"
#include "fog.glsl"
#include "tone.glsl"
#include "sky.glsl"
#include "shadow.glsl"
#include "water.glsl"

in vec3 world;
in vec3 seen;
in vec4 paint;
out vec4 colour;

// Water seen from above. At a flat angle it reflects the sky, and bright lines wander over it.
void main() {
    vec3 toEye = uEye.xyz - seen;
    float distance = length(toEye);
    toEye /= distance;
    vec2 at = world.xz * 0.8;
    vec2 slope = vec2(cos(at.x * 1.7 + at.y * 0.6 + uEye.w * 1.9), cos(at.y * 1.9 - at.x * 0.5 + uEye.w * 1.6)) * 0.05;
    vec3 n = normalize(vec3(slope.x, 1.0, slope.y));

    float reached = sunReaches(onSunMap(world, n));
    vec3 light = paint.rgb * (uSkyLight.rgb + uSun.rgb * 0.75 * reached);
    float along = 1.0 - max(dot(n, toEye), 0.0);
    along *= along * along;
    vec3 mirrored = reflect(-toEye, n);
    light = mix(light, skyAlong(vec3(mirrored.x, abs(mirrored.y), mirrored.z)), 0.1 + 0.75 * along);
    float near = 1.0 - smoothstep(30.0, 90.0, distance);
    light += uSun.rgb * lightLines(at) * 0.35 * near * (0.3 + 0.7 * reached);

    colour = vec4(finished(mix(light, uFog.rgb, fogAt(distance)), THIS_PIXEL), paint.a * (0.82 + 0.18 * along));
}
