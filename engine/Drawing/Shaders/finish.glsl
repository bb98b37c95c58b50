// What happens to the whole picture once everything is drawn.
passed vec2 place;

#ifdef VERTEX

uniform vec4 area; // the part of the source that is used: corner, size

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    place = area.xy + corner * area.zw;
    gl_Position = vec4(corner * 2.0 - 1.0, 0.0, 1.0);
}

#else

uniform sampler2D picture;
uniform vec2 texel;

#if defined(STAGED) || defined(BEHIND)
uniform sampler2D depth;
uniform vec2 range; // turns depth into distance
uniform vec2 limits; // distances at which the room begins to get soft, and dark

// How far a point is behind both limits. People in the scene have 0 in the fourth channel
// and stay sharp. Loose things have 0.1 and get soft, but not dark.
vec2 away(vec2 at, float mark)
{
    float distance = range.x / (range.y - texture(depth, at).r * 2.0 + 1.0);
    // Blurs like a lens: a thing twice as far away is very soft, at any scale.
    vec2 behind = vec2((distance - limits.x - 0.12) / distance * 1.4, smoothstep(-2.2, -0.1, distance - limits.y));
    return clamp(behind, 0.0, 1.0) * clamp(vec2(mark * 12.0, mark * 6.0 - 0.8), 0.0, 1.0);
}
#endif

#ifdef SMOOTH_EDGES

float brightness(vec3 color) { return color.g * 0.6 + color.r * 0.3 + color.b * 0.1; }

#ifdef SHADED
uniform sampler2D shade;
#endif
#ifdef STAGED
uniform sampler2D soft;
uniform float strength, cool, vivid, lift;
uniform vec3 light, pale;
#endif

// Looks for the direction of an edge and blurs along it.
void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy), last = textureSize(picture, 0) - 1;
    vec4 here = texelFetch(picture, at, 0);
    float m = brightness(here.rgb);
    float n = brightness(texelFetch(picture, ivec2(at.x, min(at.y + 1, last.y)), 0).rgb), s = brightness(texelFetch(picture, ivec2(at.x, max(at.y - 1, 0)), 0).rgb);
    float e = brightness(texelFetch(picture, ivec2(min(at.x + 1, last.x), at.y), 0).rgb), w = brightness(texelFetch(picture, ivec2(max(at.x - 1, 0), at.y), 0).rgb);
    float least = min(m, min(min(n, s), min(e, w))), most = max(m, max(max(n, s), max(e, w)));

    vec2 along = vec2(s - n, w - e);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.02), -2.0, 2.0) * texel;
    vec3 smoothed = 0.5 * (texture(picture, place - along).rgb + texture(picture, place + along).rgb);
    // The result is never brighter or darker than the points around it, and flat places stay sharp.
    float b = brightness(smoothed);
    smoothed = b < least || b > most || most - least < max(0.04, most * 0.1) ? here.rgb : mix(here.rgb, smoothed, 0.75);
#ifdef SHADED
    // The fourth channel is at most 0.1 on people and things. From 0.3 on it is the sun's share of the light on still things.
    vec2 dark = texture(shade, place).rg;
    float sun = clamp((here.a - 0.3) / 0.7, 0.0, 1.0);
    dark *= clamp(here.a * 6.0 - 0.8, 0.0, 1.0);
    // The sun is taken out of the light itself; otherwise a bright floor would turn black under people.
    smoothed *= smoothed;
    smoothed /= 1.16 - 0.86 * smoothed;
    smoothed *= 1.0 - 0.92 * dark.y * sun;
    smoothed = sqrt(smoothed * 1.16 / (1.0 + 0.86 * smoothed) * (1.0 - 0.85 * dark.x));
#endif
#ifdef STAGED
    vec2 behind = away(place, here.a) * strength;
    vec4 near = texture(soft, place);
    smoothed = mix(smoothed, near.rgb / max(near.a, 0.01), smoothstep(0.0, 0.25, behind.x) * min(near.a * 8.0, 1.0));
    // Skin, wool and wood are warm, so the room behind gets a little cooler, and people stand out from it.
    float back = max(behind.x, behind.y);
    float grey = dot(smoothed, vec3(0.3, 0.59, 0.11));
    smoothed = max(mix(vec3(grey), smoothed, 1.0 + vivid * back), 0.0);
    smoothed = mix(smoothed, vec3(grey), back * cool) * mix(vec3(1.0), light, back);
    // Like a stage: a dark room is lit in its own colours, and a pale one a little dimmed.
    smoothed *= mix(1.0, clamp(pow((grey + 0.02) / 0.68, -lift), 0.86, 1.7), back * strength);
    smoothed *= mix(vec3(1.0), pale, smoothstep(0.55, 0.95, grey) * back * strength);
    // A pool of light on the wall behind the people: what is dark there shines in its own colour.
    vec2 off = (place - vec2(0.5, 0.58)) * vec2(1.5, 1.1);
    float pool = max(1.0 - 1.1 * dot(off, off), 0.0);
    pool *= pool;
    vec3 lit = mix(sqrt(smoothed), smoothed, 0.3);
    lit = max(mix(vec3(dot(lit, vec3(0.3, 0.59, 0.11))), lit, 1.25 + vivid), 0.0);
    smoothed = mix(smoothed, lit, back * strength * (0.2 + 0.65 * pool) * clamp(1.35 - 1.1 * grey, 0.3, 1.0));
    // Light without shadows would look milky.
    smoothed = mix(smoothed, smoothed * smoothed * (3.0 - 2.0 * smoothed), 0.5 * back * strength);
#endif
    seen = vec4(smoothed, 1.0);
}

#elif defined(BRIGHT)

// Keeps only what shines, four points at a time.
void main()
{
    vec3 sum = texture(picture, place + texel * vec2(-1.0, -1.0)).rgb + texture(picture, place + texel * vec2(1.0, -1.0)).rgb
        + texture(picture, place + texel * vec2(-1.0, 1.0)).rgb + texture(picture, place + texel * vec2(1.0, 1.0)).rgb;
    sum *= 0.25;
    float most = max(sum.r, max(sum.g, sum.b));
    seen = vec4(sum * smoothstep(0.80, 1.0, most), 1.0);
}

#elif defined(BEHIND)

// Keeps only what will be soft, so that nobody's colours run into it.
void main()
{
    seen = vec4(0.0);
    for (int i = 0; i < 4; i++)
    {
        vec2 at = place + texel * vec2(i % 2 * 2 - 1, i / 2 * 2 - 1);
        vec4 here = texture(picture, at);
        seen += vec4(here.rgb, 1.0) * (0.25 * min(away(at, here.a).x * 4.0, 1.0));
    }
}

#elif defined(PLAIN)

void main() { seen = texture(picture, place); }

#elif defined(BLUR)

uniform vec2 along;

void main()
{
    seen = texture(picture, place) * 0.227
        + (texture(picture, place + along * 1.385) + texture(picture, place - along * 1.385)) * 0.316
        + (texture(picture, place + along * 3.231) + texture(picture, place - along * 3.231)) * 0.0703;
}

#else

uniform sampler2D halo;
uniform float haloStrength, vignette, streak, punch;

void main()
{
    vec3 color = texture(picture, place).rgb;
#ifdef STREAKED
    for (int i = 1; i < 4; i++) color += texture(picture, mix(place, vec2(0.5), streak * float(i))).rgb;
    color *= 0.25;
#endif
    vec3 shine = texture(halo, place).rgb * haloStrength;
    color = color + shine * (1.0 - color);
    vec2 off = place - 0.5;
    color *= 1.0 - vignette * dot(off, off) * vec3(0.75, 1.0, 0.8);
#ifdef PUNCHY
    // Deep shadows, bright lights, and more colour where there is little. Wood must not turn orange.
    color *= 1.0 + 0.06 * punch;
    color = mix(color, color * color * (3.0 - 2.0 * color), 0.38 * punch);
    float most = max(color.r, max(color.g, color.b)), least = min(color.r, min(color.g, color.b));
    color = max(mix(vec3(dot(color, vec3(0.3, 0.59, 0.11))), color, 1.0 + punch * mix(0.2, -0.16, most - least)), 0.0);
#endif
    seen = vec4(color, 1.0);
}

#endif
#endif
