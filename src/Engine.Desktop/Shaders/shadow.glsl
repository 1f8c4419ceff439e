// The place on the shadow map and the depth, once divided by w. It lies a little in front of the surface: a bias against shadow acne.
vec4 onSunMap(vec3 world, vec3 normal) {
    vec4 clip = uSunClip * vec4(world, 1.0);
    clip += uSunClip * vec4(normal * (clip.w * uMap.y * 2.2 + 0.02), 0.0);
    return vec4(clip.xyz * 0.5 + clip.w * vec3(0.5, 0.5, 0.4993), clip.w);
}

#if SHADOWS == 0
float sunReaches(vec4 onMap) { return 1.0; }
#else
// Percentage-closer filtering (PCF): each look at the map compares four texels with the depth and blends the results.
uniform sampler2DShadow shadowMap;

float sunReaches(vec4 onMap) {
    vec3 at = onMap.xyz / max(onMap.w, 1e-5);
    vec2 edge = min(at.xy, 1.0 - at.xy);
    float inside = clamp(min(edge.x, edge.y) * 20.0, 0.0, 1.0) * step(at.z, 1.0);
#if SHADOWS == 1
    float light = texture(shadowMap, at);
#else
    // Four looks, placed and weighted so that together they are an area of 3 x 3 texels that moves smoothly over the map.
    vec2 place = at.xy * uMap.x - 0.5, f = fract(place), first = floor(place) - 0.5;
    vec2 lowShare = 2.0 - f, highShare = 1.0 + f;
    vec2 low = (first + 1.0 / lowShare) / uMap.x, high = (first + 2.0 + f / highShare) / uMap.x;
    float light = (lowShare.y * (lowShare.x * texture(shadowMap, vec3(low.x, low.y, at.z)) + highShare.x * texture(shadowMap, vec3(high.x, low.y, at.z)))
        + highShare.y * (lowShare.x * texture(shadowMap, vec3(low.x, high.y, at.z)) + highShare.x * texture(shadowMap, vec3(high.x, high.y, at.z)))) / 9.0;
#endif
    return mix(1.0, light, inside);
}
#endif
