#version 330 core

uniform sampler2D picture;
uniform vec4 values;
in vec2 at;
out vec4 changed;

void main() {
    vec4 colour = texture(picture, at);
    changed = FORMULA;
}
