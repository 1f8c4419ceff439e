// Only what is brighter than 0.62 is bent down: a curve over the whole range made snow and clouds grey.
vec3 tone(vec3 light) {
    vec3 over = max(light - 0.62, 0.0);
    return sqrt(min(light, 0.62) + 0.38 - 0.38 / (1.0 + over * (2.632 + over * 3.463)));
}
