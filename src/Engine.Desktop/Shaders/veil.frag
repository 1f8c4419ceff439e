#version 330 core
#include "view.glsl"
#include "tone.glsl"

in vec3 seen;
in vec3 normal;
in vec4 paint;
out vec4 colour;

void main() {
    vec3 toEye = uEye.xyz - seen;
    float distance = length(toEye);
    vec3 light = paint.rgb;
    float opacity = paint.a;
#if defined(DUST) || defined(GLASS)
    toEye /= distance;
    vec3 n = normalize(normal);
    float towards = dot(n, toEye);
#endif
#ifdef DUST
    opacity *= smoothstep(0.05, 0.75, towards);
    light *= uSkyLight.rgb * 0.7 + uSun.rgb * (0.55 + 0.2 * dot(n, uSunWay.xyz));
#endif
#ifdef GLASS
    float rim = 1.0 - clamp(towards, 0.0, 1.0);
    float glint = pow(max(dot(n, normalize(uSunWay.xyz + toEye)), 0.0), 40.0);
    opacity *= 0.10 + 0.75 * rim * rim * rim + glint;
#endif
    float far = max(distance - uSkyTop.w, 0.0) * uFog.w;
    float fog = 1.0 - exp(-far * far);
    colour = vec4(finished(mix(light, uFog.rgb, fog * 0.8)), opacity * (1.0 - 0.5 * fog));
}
