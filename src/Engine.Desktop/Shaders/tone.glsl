// Lets a thing glow. It keeps its own colours, only brighter, and glows most at its edges. Glow added evenly made it a flat silhouette.
vec3 glowOn(vec3 paint, vec3 glow, float edge) {
    return paint * dot(glow, vec3(0.3)) + glow * (0.03 + 1.5 * smoothstep(0.48, 0.88, edge));
}

// Tone mapping: turns light into the colour on the screen. "place" is the place in the picture, from -0.5 to 0.5.
vec3 finished(vec3 light, vec2 place) {
    // Only light above 0.62 is compressed. A curve over the whole range made snow and clouds grey.
    vec3 over = max(light - 0.62, 0.0);
    vec3 colour = sqrt(min(light, 0.62) + 0.38 - 0.38 / (1.0 + over * (2.632 + over * 3.463)));
    colour = mix(colour, colour * colour * (3.0 - 2.0 * colour), uCorners.w);
    float corner = clamp(dot(place * place, vec2(1.6, 2.2)) - 0.3, 0.0, 0.7);
    return colour * mix(vec3(1.0), uCorners.rgb, corner);
}

#define THIS_PIXEL (gl_FragCoord.xy * vec2(uRight.w, uUp.w) - 0.5)
