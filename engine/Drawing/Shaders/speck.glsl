// Particles and ribbons.
passed vec2 place;
passed vec4 paint;

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 color;

uniform mat4 toClip;

void main()
{
    place = uv;
    paint = color;
    gl_Position = toClip * vec4(position, 1.0);
}

#else

uniform sampler2D picture;
uniform float gloss; // 1: the picture's red is the shade of the colour, and its green a white shine on it

void main()
{
#ifdef BLOT
    vec2 off = place * 2.0 - 1.0;
    float near = max(1.0 - dot(off, off), 0.0);
    seen = vec4(paint.rgb, 1.0) * (near * near * 0.3);
#else
    vec4 drawn = texture(picture, place);
    seen = vec4(mix(drawn.rgb * paint.rgb, mix(paint.rgb * drawn.r, vec3(1.0), drawn.g), gloss), drawn.a * paint.a);
#endif
}

#endif
