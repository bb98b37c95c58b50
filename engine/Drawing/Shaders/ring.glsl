// A line and a glow around highlighted things, equally wide everywhere.
passed vec2 place;

#ifdef VERTEX

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    place = corner;
    gl_Position = vec4(corner * 2.0 - 1.0, 0.0, 1.0);
}

#else

uniform sampler2D marked;
uniform vec2 texel; // of the window

// Things held in front of the highlighted ones are black and get no ring.
vec4 shape(vec2 at)
{
    vec4 found = texture(marked, at);
    return found * step(0.05, max(found.r, max(found.g, found.b)));
}

void main()
{
    vec4 inside = texture(marked, place);
    vec3 color = inside.rgb;
    float line = 0.0, glow = 0.0;
    for (int i = 0; i < 12; i++)
    {
        float angle = float(i) * 0.5236;
        vec2 way = vec2(cos(angle), sin(angle)) * texel;
        vec4 near = shape(place + way * 3.4), far = shape(place + way * 8.0);
        line += near.a;
        glow += far.a;
        color = max(color, max(near.rgb, far.rgb));
    }
    // Counts how much of the shape is near, not just whether any is, because the shape has jagged edges and the line mustn't.
    float shown = max(smoothstep(0.0, 0.32, line / 12.0), glow / 12.0 * 0.75) * (1.0 - smoothstep(0.2, 1.0, inside.a));
    seen = vec4(color, shown);
}

#endif
