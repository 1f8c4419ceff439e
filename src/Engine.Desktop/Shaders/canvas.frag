#version 330 core
// All parts of the interface are computed from the distance between a pixel and the edge of a shape (SDF), so they are sharp at any size.
// Compiled three times: PLAIN for the insides of large boxes, COMMON for most quads, RARE for the others.
in vec2 at;
in vec2 pixel;
flat in vec2 halfSize;
flat in vec4 Shape, Clip, Kind, Rest, Letter, First, Second, Third, Fourth;

uniform sampler2D letters, icons, picture;

out vec4 colour;

float part(float x) { return clamp(x, 0.0, 1.0); }

// From here on alpha is premultiplied.
vec4 paint(vec4 c, float covered) { return vec4(c.rgb, 1.0) * (c.a * covered); }

#ifdef PLAIN
void main()
{
    vec2 inside = step(Clip.xy, pixel) * step(pixel, Clip.zw);
    colour = paint(mix(First, Second, 0.5 - at.y / halfSize.y * 0.5), Rest.x * inside.x * inside.y);
}
#else

const int BOX = 0, SHADOW = 1, LETTER = 2, ICON = 3, ARC = 4, RAYS = 5, SEAM = 6, STRIPES = 7, TAIL = 8, GLINT = 9, PICTURE = 10, DOTS = 11;
const float TURN = 6.2831853, QUARTER = TURN / 4.0;

// The angle between a point and the x axis. In the middle there is none, and some drivers return "not a number" for atan(0, 0).
float angleOf(vec2 p) { return p == vec2(0.0) ? 0.0 : atan(p.y, p.x); }

// The distance to the edge of a rounded box. The radii are those of the corners, clockwise from the upper left.
float toBox(vec2 p, vec2 size, vec4 radii)
{
    vec2 side = p.x > 0.0 ? radii.yz : radii.xw;
    float radius = min(p.y > 0.0 ? side.x : side.y, min(size.x, size.y));
    vec2 beyond = abs(p) - size + radius;
    return min(max(beyond.x, beyond.y), 0.0) + length(max(beyond, 0.0)) - radius;
}

vec2 texturePlace(vec2 p) { return mix(Shape.xy, Shape.zw, vec2(0.5, 0.5) + p / halfSize * vec2(0.5, -0.5)); }

float letterDistance(vec2 p)
{
    if (any(greaterThan(abs(p), halfSize))) return -1000.0;
    return (textureLod(letters, texturePlace(p), 0.0).r - 0.5) * Kind.w;
}

vec4 letter()
{
    float inside = letterDistance(at);
    if (Letter.z > 0.0) inside = max(inside, letterDistance(at + vec2(0, Letter.z)));
    float run = mix(Letter.x, Letter.y, 0.5 - at.y / halfSize.y * 0.5);
    return paint(mix(First, Second, part(run)), part(inside + Kind.y + 0.5));
}

vec4 tinted(vec4 c)
{
    if (Rest.w > 0.0)
    {
        float light = dot(c.rgb, vec3(0.3, 0.59, 0.11));
        c.rgb = mix(c.rgb, mix(vec3(0.753, 0.706, 0.784) * c.a, vec3(light), 0.55), Rest.w);
    }
    return c * vec4(First.rgb * First.a, First.a);
}

// For a picture that is filled like a clock, beginning at the top: how much of this pixel is filled.
float reached()
{
    if (Letter.x <= 0.0) return 1.0;
    float angle = mod(angleOf(at.yx) + TURN, TURN), far = length(at);
    return part(0.5 + min(Letter.x - angle, angle + 1.0) * far);
}

// The icon's place is given in pixels, because the atlas grows. Nearer to its edge than half a pixel of the mipmap, the next icon would show.
vec4 icon()
{
    float edge = 0.5 * exp2(ceil(Kind.y));
    vec2 place = clamp(texturePlace(at), Shape.xy + edge, Shape.zw - edge);
    return tinted(textureLod(icons, place / vec2(textureSize(icons, 0)), Kind.y)) * reached();
}

vec4 shadow()
{
    float covered = part((Kind.z - toBox(at, halfSize, Shape)) / (2.0 * Kind.z));
    return paint(First, covered * covered * (3.0 - 2.0 * covered));
}

vec4 box(vec4 face)
{
    float distance = toBox(at, halfSize, Shape);
    if (Kind.w != 0.0)
    {
        // The lit rim is what lies outside of the same shape moved down, or up.
        float rim = toBox(at + vec2(0, Kind.w), halfSize - Kind.y, max(Shape - Kind.y, 0.0));
        face = mix(face, vec4(Fourth.rgb, 1), Fourth.a * smoothstep(-0.6, 0.6 + Kind.z, rim));
    }
    if (Kind.y > 0.0) face = mix(face, Third, part(0.5 + distance + Kind.y) * Third.a);
    return paint(face, part(0.5 - distance));
}

#ifdef RARE
vec4 arc()
{
    float width = Kind.y * 0.5, radius = halfSize.x - width;
    float angle = mod(angleOf(at.yx) - Shape.x + TURN, TURN);
    bool within = angle <= Shape.y;
    float distance = abs(length(at) - radius) - width;
    if (!within)
    {
        vec2 begin = radius * vec2(sin(Shape.x), cos(Shape.x)), end = radius * vec2(sin(Shape.x + Shape.y), cos(Shape.x + Shape.y));
        distance = min(length(at - begin), length(at - end)) - width;
    }
    float along = within ? angle / max(Shape.y, 0.001) : angle - Shape.y < TURN - angle ? 1.0 : 0.0;
    return paint(mix(First, Second, along), part(0.5 - distance));
}

vec4 rays()
{
    float far = length(at), angle = angleOf(at) / TURN * Shape.x + Kind.w;
    float width = TURN * far / Shape.x, edge = abs(fract(angle) - 0.5) * 2.0;
    return paint(mix(Second, First, part((edge - 0.5) * width * 0.25 + 0.5)), 1.0 - smoothstep(halfSize.x * Shape.y, halfSize.x, far));
}

vec4 seam()
{
    // How far along a quarter of the edge this pixel is. The quarter is the upper side, the corner and then the right side.
    float radius = Shape.x;
    vec2 p = abs(at), straight = halfSize - radius, corner = p - straight;
    float bend = radius * QUARTER, whole = straight.x + bend + straight.y, along;
    if (corner.x > 0.0 && corner.y > 0.0) along = straight.x + bend * atan(corner.x, corner.y) / QUARTER;
    else if (corner.y > corner.x) along = min(p.x, straight.x);
    else along = whole - min(p.y, straight.y);
    float stride = whole / max(floor(whole / (Shape.y + Shape.z) + 0.5), 1.0);
    float fromStitch = max(abs(fract(along / stride + 0.5) - 0.5) * stride - Shape.y * 0.5, 0.0);
    float distance = length(vec2(fromStitch, toBox(at, halfSize, vec4(radius))));
    return paint(First, part(0.5 + Kind.y * 0.5 - distance));
}

vec4 stripes()
{
    float from = abs(fract((at.x - at.y * 0.7 - Kind.z) / Kind.w) - 0.5) * Kind.w;
    return paint(mix(First, Second, part(from - Kind.w * 0.25 + 0.5)), part(0.5 - toBox(at, halfSize, Shape)));
}

vec4 tail()
{
    float depth = Shape.x;
    float notch = (at.x * Kind.w - halfSize.x + depth * (1.0 - abs(at.y) / halfSize.y)) / sqrt(1.0 + depth * depth / (halfSize.y * halfSize.y));
    float distance = max(toBox(at, halfSize, vec4(Kind.y)), notch);
    return paint(mix(First, Second, part(0.5 - at.y / halfSize.y * 0.5)), part(0.5 - distance));
}

vec4 glint()
{
    float from = abs(at.x - at.y * 0.45 - Kind.w) - Kind.y;
    return paint(First, part(0.5 - toBox(at, halfSize, Shape)) * (1.0 - smoothstep(-Kind.z, Kind.z, from)));
}

vec4 dots()
{
    vec2 grid = fract(mat2(0.7071, -0.7071, 0.7071, 0.7071) * at / Kind.w) - 0.5;
    return paint(First, part(0.5 - toBox(at, halfSize, Shape)) * part(0.5 + Kind.y - length(grid) * Kind.w));
}

vec4 pictureAt(vec2 p) { return textureLod(picture, texturePlace(p), 0.0); }

vec4 image()
{
    const float STRAIGHT = 0.0, SHAPE_ONLY = 2.0;
    // A photo is often shown much smaller than it is. One sample for each pixel would miss most of it, so there are four, and it needs no mipmaps.
    vec2 taken = abs(Shape.zw - Shape.xy) * vec2(textureSize(picture, 0)) / (2.0 * halfSize);
    float aside = 0.25 * clamp(min(taken.x, taken.y) - 1.0, 0.0, 1.0);
    vec4 c = 0.25 * (pictureAt(at + aside) + pictureAt(at - aside) + pictureAt(at + vec2(aside, -aside)) + pictureAt(at - vec2(aside, -aside)));
    if (Kind.w == STRAIGHT) c.rgb *= c.a;
    else if (Kind.w == SHAPE_ONLY) c.rgb = vec3(c.a);
    return tinted(c) * reached() * part(0.5 - toBox(at, halfSize, vec4(Kind.y)));
}
#endif

void main()
{
    float seen = Rest.x * part(0.5 - toBox(pixel - (Clip.xy + Clip.zw) * 0.5, (Clip.zw - Clip.xy) * 0.5, vec4(Rest.y)));
    if (seen <= 0.0) discard;
    int what = int(Kind.x + 0.5);
#ifdef RARE
    if (what == ARC) colour = arc();
    else if (what == RAYS) colour = rays();
    else if (what == SEAM) colour = seam();
    else if (what == STRIPES) colour = stripes();
    else if (what == TAIL) colour = tail();
    else if (what == GLINT) colour = glint();
    else if (what == DOTS) colour = dots();
    else colour = image();
#else
    if (what == LETTER) colour = letter();
    else if (what == BOX) colour = box(mix(First, Second, part(0.5 - at.y / halfSize.y * 0.5)));
    else if (what == SHADOW) colour = shadow();
    else colour = icon();
#endif
    colour *= seen;
}
#endif
