// Painted widgets, already multiplied by their alpha, in pixels from the upper left of the window.
uniform vec2 window;
uniform sampler2D page;

passed vec2 at;
passed vec4 tint;

#ifdef VERTEX
layout(location = 0) in vec2 place;
layout(location = 1) in vec2 pagePlace;
layout(location = 2) in vec4 color;

void main()
{
    at = pagePlace;
    tint = color;
    gl_Position = vec4(place.x / window.x * 2.0 - 1.0, 1.0 - place.y / window.y * 2.0, 0.0, 1.0);
}
#else
void main()
{
    seen = texture(page, at) * tint;
}
#endif
