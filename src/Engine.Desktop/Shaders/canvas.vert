#version 330 core
// Places one quad. A large box is drawn as four strips round a hole, so that its plain middle is not computed.
layout(location = 0) in vec4 place;     // centre and half size
layout(location = 1) in vec4 axes;      // the directions of its own x and y
layout(location = 2) in vec4 shape;
layout(location = 3) in vec4 clip;
layout(location = 4) in vec4 kind;      // kind, border, softness, extra
layout(location = 5) in vec4 rest;      // opacity, radius of the clip window, hole, greyed
layout(location = 6) in vec4 letter;    // colour gradient, drop, depth in the picture
layout(location = 7) in vec4 first;
layout(location = 8) in vec4 second;
layout(location = 9) in vec4 third;
layout(location = 10) in vec4 fourth;

uniform vec4 size;                      // of the picture, in pixels

out vec2 at;                            // measured from the quad's centre, in its own directions
out vec2 pixel;                         // in the picture
flat out vec2 halfSize;
flat out vec4 Shape, Clip, Kind, Rest, Letter, First, Second, Third, Fourth;

const vec2 corners[6] = vec2[](vec2(-1, -1), vec2(-1, 1), vec2(1, 1), vec2(-1, -1), vec2(1, 1), vec2(1, -1));
const int SHADOW = 1, LETTER = 2, ICON = 3, SEAM = 6, PICTURE = 10;

void main()
{
    int what = int(kind.x + 0.5);
    vec2 corner = corners[gl_VertexID % 6];
    int strip = gl_VertexID / 6;

    // Smooth edges, blurs, stitches and the drop of letters reach beyond the box.
    vec2 reach = place.zw;
    if (what == SHADOW) reach += 1.0 + kind.z;
    else if (what == SEAM) reach += 1.0 + kind.y * 0.5;
    else if (what == LETTER) reach.y += letter.z;
    else if (what != ICON && what != PICTURE) reach += 1.0;

    float hole = what == SEAM ? kind.y + shape.x * 0.3 + 2.0 : rest.z;
    vec2 inner = max(place.zw - hole, 0.0);
    at = strip == 0 ? corner * reach : vec2(0);
    if (hole < 0.0) at = strip == 0 ? corner * (place.zw + hole) : vec2(0);
    else if (hole > 0.0)
    {
        vec2 part = corner * 0.5 + 0.5;
        if (strip == 0) at = vec2(corner.x * reach.x, mix(-reach.y, -inner.y, part.y));
        else if (strip == 1) at = vec2(corner.x * reach.x, mix(inner.y, reach.y, part.y));
        else if (strip == 2) at = vec2(mix(-reach.x, -inner.x, part.x), corner.y * inner.y);
        else at = vec2(mix(inner.x, reach.x, part.x), corner.y * inner.y);
    }

    pixel = place.xy + axes.xy * at.x + axes.zw * at.y;
    halfSize = place.zw;
    Shape = shape; Clip = clip; Kind = kind; Rest = rest; Letter = letter;
    First = first; Second = second; Third = third; Fourth = fourth;
    gl_Position = vec4(pixel / size.xy * 2.0 - 1.0, letter.w, 1);
}
