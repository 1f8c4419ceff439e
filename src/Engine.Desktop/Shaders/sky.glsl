#ifdef SKY_PICTURE
uniform sampler2D skyPicture;
#endif

vec3 skyAlong(vec3 way) {
    float below = 1.0 - clamp((way.y - uSunDisc.w) * uSkyHorizon.w, 0.0, 1.0);
    vec3 sky = mix(uSkyTop.rgb, uSkyHorizon.rgb, below * below);
#ifdef SKY_PICTURE
    vec2 turns = vec2(atan(way.x, way.z), asin(clamp(way.y, -1.0, 1.0))) / 6.283185;
    vec4 painted = textureLod(skyPicture, vec2(fract(turns.x + 0.5 - uSkyPicture.w), turns.y * 2.0 + 0.5), 0.0);
    sky = mix(sky, painted.rgb * painted.rgb * uSkyPicture.rgb, painted.a);
#endif
    float near = max(dot(way, uSunWay.xyz), 0.0);
    near = near * near * near;
    near *= near;
    float disc = near * near;
    disc *= disc;
    disc *= disc;
    return sky + uSunDisc.rgb * (0.22 * near + 0.35 * disc);
}

// Thick fog has the colour of the sky behind it, so that no line can be seen where the world ends.
vec3 hazeAlong(vec3 way, float fog) {
    return mix(uFog.rgb, skyAlong(way), clamp(fog * 1.3 - 0.45, 0.0, 1.0));
}
