#version 330 core
#include "view.glsl"
#include "fog.glsl"
#include "tone.glsl"
#include "sky.glsl"
#include "shadow.glsl"
#include "water.glsl"
#include "peephole.glsl"

in vec3 away;
centroid in vec4 normal;
centroid in vec4 paint;
in vec4 ownLight;
#ifdef FADING
in float opacity;
#else
const float opacity = 1.0;
#endif
out vec4 colour;

// A driver without a graphics card runs both sides of every branch, so what a quality leaves out is not compiled.
void main() {
    // The way from the camera to this pixel, after the ground was bent. It is computed here, because each value passed on from the vertices
    // costs time and memory for every triangle.
    vec2 place = THIS_PIXEL * 2.0;
    vec3 bentAway = (uAhead.xyz + uRight.xyz * place.x + uUp.xyz * place.y) / gl_FragCoord.w;
    float distance = length(bentAway);
    vec3 world = uEye.xyz + away, toEye = -bentAway / distance;
    vec3 facet = unit(cross(dFdy(away), dFdx(away)));
    vec3 n = unit(mix(facet, unit(normal.xyz), normal.w));

    float open = paint.a;
    float sunlit = clamp((dot(n, uSunWay.xyz) + 0.18) / 1.18, 0.0, 1.0);
    float reached = sunReaches(onSunMap(world, n));
    vec3 around = mix(uGroundLight.rgb, uSkyLight.rgb, n.y * 0.5 + 0.5) * (0.25 + 0.75 * open * open);
    vec3 sun = uSun.rgb * sunlit * reached * mix(0.55, 1.0, open);
#ifdef WATER
    sun *= 0.84 + uGroundLight.w * lightLines(world.xz * 0.95 + world.y * 0.3) * max(n.y, 0.0);
#endif
    vec3 light = paint.rgb * (around + sun);

    float edge = 1.0 - max(dot(n, toEye), 0.0);
    float rim = edge * edge * edge * (0.35 + 0.65 * clamp(n.y + 0.3, 0.0, 1.0)) * (0.35 + 0.65 * reached) * open;
    light += uRim.rgb * rim * (paint.rgb + 0.12);
    light = mix(light, paint.rgb * 1.25, ownLight.a) + glowOn(paint.rgb, ownLight.rgb, edge);

    float grey = dot(light, vec3(0.3, 0.55, 0.15));
    light = max(mix(vec3(grey), light, uSkyLight.w), 0.0);

    float fog = fogAt(distance) * (1.0 - 0.8 * ownLight.a);
    colour = vec4(finished(mix(light, hazeAlong(-toEye, fog), fog), THIS_PIXEL), opacity);
    openPeephole(bentAway);
}
