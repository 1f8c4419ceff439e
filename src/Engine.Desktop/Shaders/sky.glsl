vec3 skyAlong(vec3 way) {
    float below = 1.0 - clamp((way.y - uSunDisc.w) * uSkyHorizon.w, 0.0, 1.0);
    vec3 sky = mix(uSkyTop.rgb, uSkyHorizon.rgb, below * below);
    float near = max(dot(way, uSunWay.xyz), 0.0);
    near = near * near * near;
    near *= near;
    float disc = near * near;
    disc *= disc;
    disc *= disc;
    return sky + uSunDisc.rgb * (0.22 * near + 0.35 * disc);
}
