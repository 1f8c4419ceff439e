uniform sampler2D shadowMap;

#if SHADOWS == 0
float sunReaches(vec3 world, vec3 normal) { return 1.0; }
#else
float lit(ivec2 texel, float depth) { return step(depth, texelFetch(shadowMap, texel, 0).r); }

float sunReaches(vec3 world, vec3 normal) {
    vec4 clip = uSunClip * vec4(world, 1.0);
    // Asks a little in front of the surface, or it would lie in its own shadow.
    clip += uSunClip * vec4(normal * (clip.w * uMap.y * 2.2 + 0.02), 0.0);
    vec3 at = clip.xyz / clip.w * 0.5 + 0.5;
    if (clip.w <= 0.0 || any(lessThan(at, vec3(0.0))) || any(greaterThan(at, vec3(1.0)))) return 1.0;
    float depth = at.z - 0.0007;
    vec2 place = at.xy * uMap.x - 0.5;
    ivec2 i = ivec2(floor(place));
    vec2 f = fract(place);
    vec2 edge = min(at.xy, 1.0 - at.xy);
    float inside = clamp(min(edge.x, edge.y) * 20.0, 0.0, 1.0);
#if SHADOWS == 1
    float near = mix(lit(i, depth), lit(i + ivec2(1, 0), depth), f.x);
    float far = mix(lit(i + ivec2(0, 1), depth), lit(i + ivec2(1, 1), depth), f.x);
    float light = mix(near, far, f.y);
#else
    // 4 x 4 texels, weighted so that a box of 3 x 3 slides smoothly over them.
    float light = 0.0;
    for (int y = -1; y <= 2; y++) {
        float row = lit(i + ivec2(-1, y), depth) * (1.0 - f.x) + lit(i + ivec2(0, y), depth)
            + lit(i + ivec2(1, y), depth) + lit(i + ivec2(2, y), depth) * f.x;
        light += row * (y == -1 ? 1.0 - f.y : y == 2 ? f.y : 1.0);
    }
    light /= 9.0;
#endif
    return mix(1.0, light, inside);
}
#endif
