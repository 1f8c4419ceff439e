// What all shaders know about the current picture. The struct ViewData fills it.
layout(std140) uniform View {
    mat4 uClip;            // from the world to the screen
    mat4 uSunClip;         // from the world to the shadow map
    vec4 uEye;             // the place of the camera; w: seconds, for what sways and flows
    vec4 uRight;           // right, up and ahead of the camera, as long as half the picture at a distance of 1; w: size of a pixel
    vec4 uUp;
    vec4 uAhead;           // w: how far the ground sinks, for the square of the distance
    vec4 uMap;             // x: width of the shadow map; y: size of its texels on the ground, at a depth of 1; z: where the winding begins
    vec4 uPeephole;        // see the struct Peephole

    // The light of the place. The struct LightData fills it.
    vec4 uSunWay;          // towards the sun
    vec4 uSun;             // its light
    vec4 uSkyLight;        // light from above, which is also the colour of shadows; w: saturation
    vec4 uGroundLight;     // light reflected by the ground; w: strength of the light lines under water
    vec4 uRim;
    vec4 uFog;             // w: density
    vec4 uSkyTop;          // w: where the fog begins
    vec4 uSkyHorizon;      // w: how quickly the sky changes from horizon to top
    vec4 uSunDisc;         // w: the height at which the sky begins to change
    vec4 uCorners;         // the colour by which the corners of the picture are darkened; w: contrast
    vec4 uFogCurve;        // how much the fog is squared, exponential and linear
    vec4 uSkyPicture;      // its tint and exposure; w: how far it is turned, in whole turns

    vec4 uWinding[16];     // two places each, 8 metres apart: how far the land there is drawn to the side and up
};

// Normalizes a direction. For one of length 0, as at the end of a rope, normalize() gives black, white or "not a number", depending on the driver.
vec3 unit(vec3 way) {
    return way * inversesqrt(max(dot(way, way), 1e-24));
}
