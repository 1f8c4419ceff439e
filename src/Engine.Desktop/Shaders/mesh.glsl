// Places a vertex: moves it by its joints (skinning), into the world, and in the wind.
layout(location = 0) in vec3 corner;
layout(location = 1) in vec4 facing;      // the normal; w: half the weight of the second joint or, on meshes without joints, how far it sways in the wind
layout(location = 2) in vec4 shade;       // rgb: 0.5 leaves the skin's colour as it is; a: baked light
layout(location = 3) in vec4 links;       // first joint, second joint, slot of the skin, softness

// The values of each instance.
layout(location = 4) in vec4 worldX;
layout(location = 5) in vec4 worldY;
layout(location = 6) in vec4 worldZ;
layout(location = 7) in vec4 tint;        // 0.5 leaves the colour as it is; a: opacity
layout(location = 8) in vec4 glow;        // the copy's own light; a: how white it is
layout(location = 9) in vec2 rows;       // the rows of its pose and of its skin in the table

// In each row the left part holds the joints of a pose, three pixels each, and the right part the colours of a skin.
uniform sampler2D table;
const int JOINT_TEXELS = 3, FIRST_COLOUR = 32 * JOINT_TEXELS;

// On water the sway is below 0 and the height of its waves. They count only for the light: facets glitter, and what lies on the water stays dry.
struct Placed { vec3 position; vec3 normal; float wave; };

Placed place() {
    vec4 at = vec4(corner, 1.0);
    vec3 normal = facing.xyz;
    float share = facing.w * 2.0;
#if defined(STIFF) || defined(JOINTED)
    int pose = int(rows.x), first = int(links.x) * JOINT_TEXELS;
#ifdef STIFF
    if (share > 0.5) first = int(links.y) * JOINT_TEXELS;
#endif
    vec4 x = texelFetch(table, ivec2(first, pose), 0);
    vec4 y = texelFetch(table, ivec2(first + 1, pose), 0);
    vec4 z = texelFetch(table, ivec2(first + 2, pose), 0);
#ifdef JOINTED
    int second = int(links.y) * JOINT_TEXELS;
    x = mix(x, texelFetch(table, ivec2(second, pose), 0), share);
    y = mix(y, texelFetch(table, ivec2(second + 1, pose), 0), share);
    z = mix(z, texelFetch(table, ivec2(second + 2, pose), 0), share);
#endif
    at = vec4(dot(x, at), dot(y, at), dot(z, at), 1.0);
    normal = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
#endif
    vec3 world = vec3(dot(worldX, at), dot(worldY, at), dot(worldZ, at));
    float wave = 0.0;
#ifdef SWAYING
    vec4 lengths = share < 0.0 ? vec4(1.4, 0.5, -1.1, 0.8) : vec4(0.35, 0.22, 0.0, 0.4);   // of waves, and of gusts of wind
    vec2 swing = sin(uEye.w * vec2(1.7, 1.3) + lengths.xz * world.x + lengths.yw * world.z);
    world.xz += max(share, 0.0) * vec2(1.0, 0.6) * swing;
    wave = min(share, 0.0) * (swing.x + swing.y);
#endif
    return Placed(world, vec3(dot(worldX.xyz, normal), dot(worldY.xyz, normal), dot(worldZ.xyz, normal)), wave);
}

vec4 skinColour() {
    vec4 skin = texelFetch(table, ivec2(FIRST_COLOUR + int(links.z), int(rows.y)), 0);
    vec3 shaded = shade.rgb * tint.rgb * 4.0;
    skin.rgb *= shaded * shaded;
    skin.rgb = mix(skin.rgb, vec3(1.0), glow.a);
    return skin;
}

vec2 winding(int place) {
    vec4 two = uWinding[place / 2];
    return place % 2 == 0 ? two.xy : two.zw;
}

// Where the camera shows a point. The ground sinks in the distance, which leaves more sky and lets things rise gently over the horizon. Roads wind over hills.
vec3 bent(vec3 world) {
    vec2 away = world.xz - uEye.xz;
    float place = clamp((world.z - uMap.z) / 8.0, 0.0, 30.999);
    world.xy += mix(winding(int(place)), winding(int(place) + 1), fract(place));
    world.y -= uAhead.w * dot(away, away);
    return world;
}
