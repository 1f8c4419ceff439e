// The part of a thing's light that the fog takes on its way to the camera.
float fogAt(float distance) {
    float far = max(distance - uSkyTop.w, 0.0) * uFog.w;
    return mix(1.0 - exp(-far * (far * uFogCurve.x + uFogCurve.y)), min(far, 1.0), uFogCurve.z);
}
