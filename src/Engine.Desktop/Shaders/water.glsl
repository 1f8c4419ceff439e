// Caustics, the moving lines of light on the sea floor: two crossing patterns of curved ridges.
float ridge(vec2 p, float t) {
    return abs(sin(p.x + 1.3 * sin(p.y * 0.8 + t)) + cos(p.y * 1.15 + 1.2 * sin(p.x * 0.7 - t * 0.8)));
}

float lightLines(vec2 p) {
    float t = uEye.w * 1.1;
    vec2 turned = vec2(p.x * 0.8 + p.y * 0.6, p.y * 0.8 - p.x * 0.6) * 1.35 + 3.0;
    float line = 1.0 - min(ridge(p, t) * ridge(turned, -t * 0.9) * 1.5, 1.0);
    line *= line;
    return line * line;
}
