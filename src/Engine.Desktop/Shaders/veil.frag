#version 330 core
#include "view.glsl"

in vec4 paint;
#if defined(DUST) || defined(GLASS)
in vec3 normal;
flat in vec3 toEye;
#endif
out vec4 colour;

void main() {
    colour = paint;
#if defined(DUST) || defined(GLASS)
    vec3 n = unit(normal);
    float towards = dot(n, toEye);
#endif
#ifdef DUST
    colour.a *= smoothstep(0.05, 1.0, towards);
#endif
#ifdef GLASS
    float rim = 1.0 - clamp(towards, 0.0, 1.0);
    float glint = pow(max(dot(n, normalize(uSunWay.xyz + toEye)), 0.0), 40.0);
    colour.a *= 0.10 + 0.75 * rim * rim * rim + glint;
#endif
}
