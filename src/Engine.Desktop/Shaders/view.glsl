// What every shader knows about the picture being drawn; filled from the struct ViewData.
layout(std140) uniform View {
    mat4 uClip;            // from the world to the screen
    mat4 uSunClip;         // from the world to the shadow map
    vec4 uEye;             // where the camera stands; w: seconds, for what sways and flows
    vec4 uRight;           // the camera's axes, as long as half the picture at a distance of 1; w: size of a pixel
    vec4 uUp;
    vec4 uAhead;           // w: how far the ground drops with the square of the distance
    vec4 uMap;             // x: width of the shadow map; y: size of its texels on the ground, at a depth of 1; z: where the winding begins
    vec4 uPeephole;        // see the struct Peephole

    // The light of the place; filled from the struct LightData.
    vec4 uSunWay;          // towards the sun
    vec4 uSun;             // its light
    vec4 uSkyLight;        // light from above, which is also the tint of shadows; w: saturation
    vec4 uGroundLight;     // light thrown back by the ground; w: strength of light lines under water
    vec4 uRim;
    vec4 uFog;             // w: density
    vec4 uSkyTop;          // w: where the fog begins
    vec4 uSkyHorizon;      // w: how fast the sky turns from horizon to top
    vec4 uSunDisc;         // w: height at which the sky begins to turn
    vec4 uCorners;         // what the corners of the picture are darkened to; w: contrast
    vec4 uFogCurve;        // the shares of squared, exponential and linear fog
    vec4 uSkyPicture;      // its tint and exposure; w: how far it is turned, in whole turns

    vec4 uWinding[16];     // two places each, 8 metres apart: how far aside and how far up the land is seen there
};

// Of a way without length, as at the end of a rope, normalize() makes what each driver pleases: black, white, or no number.
vec3 unit(vec3 way) {
    return way * inversesqrt(max(dot(way, way), 1e-24));
}
