// Leaves out what stands between the camera and its subject. Fewer pixels are left out towards the edge of the hole, so that none can be seen.
void openPeephole(vec3 away) {
#ifdef PEEPHOLE
    float along = dot(away, unit(uPeephole.xyz));
    float aside = length(cross(away, uPeephole.xyz)) / max(along, 1e-3);
    float open = (1.0 - smoothstep(0.7, 1.0, aside)) * clamp(uPeephole.w - along, 0.0, 1.0);
    // The hole is wider near the camera, where a beam or a trunk would fill the whole picture.
    float metresAside = length(cross(away, unit(uPeephole.xyz)));
    open = max(open, (1.0 - smoothstep(5.0, 6.5, metresAside)) * clamp((uPeephole.w * 0.7 - along) * 0.5, 0.0, 1.0));
    // The ground never gets a hole, however low the camera is.
    open *= clamp(uEye.y + away.y - 0.8, 0.0, 1.0);
    // Dithering chooses the pixels to leave out evenly: the value of each is very different from those of its neighbours.
    if (open > fract(dot(floor(gl_FragCoord.xy), vec2(0.7548777, 0.5698403)))) discard;
#endif
}
