#version 330 core

uniform sampler2D picture;
uniform sampler2D bloom;
in vec2 at;
out vec4 colour;

void main() {
    vec3 sharp = texture(picture, at).rgb;
    colour = vec4(1.0 - (1.0 - sharp) * (1.0 - texture(bloom, at).rgb * 0.3), 1.0);
}
