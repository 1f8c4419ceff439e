#version 330 core

uniform sampler2D picture;
uniform vec4 pace;      // xy: the distance from one sample to the next; z: what is darker than this does not glow
in vec2 at;
out vec4 colour;

void main() {
    vec3 sum = vec3(0.0);
    float weight = 0.0;
    for (int i = -5; i <= 5; i++) {
        float share = exp(-float(i * i) / 12.0);
        vec3 light = texture(picture, at + pace.xy * float(i)).rgb;
        float brightest = max(light.r, max(light.g, light.b));
        sum += light * smoothstep(pace.z, 1.0, brightest) * share;
        weight += share;
    }
    colour = vec4(sum / weight, 1.0);
}
