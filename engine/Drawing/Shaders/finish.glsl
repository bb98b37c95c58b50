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

#ifdef SMOOTH_EDGES

float brightness(vec3 color) { return color.g * 0.6 + color.r * 0.3 + color.b * 0.1; }

#ifdef SHADED
uniform sampler2D shade;
#endif

// Looks for the direction of an edge and blurs along it.
void main()
{
    vec4 here = texture(picture, place);
    vec3 middle = here.rgb;
    float m = brightness(middle);
    float nw = brightness(texture(picture, place + texel * vec2(-0.5, 0.5)).rgb), ne = brightness(texture(picture, place + texel * vec2(0.5, 0.5)).rgb);
    float sw = brightness(texture(picture, place + texel * vec2(-0.5, -0.5)).rgb), se = brightness(texture(picture, place + texel * vec2(0.5, -0.5)).rgb);
    float least = min(m, min(min(nw, ne), min(sw, se))), most = max(m, max(max(nw, ne), max(sw, se)));

    vec2 along = vec2(sw + se - nw - ne, nw + sw - ne - se);
    float calm = max((nw + ne + sw + se) * 0.03, 0.008);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + calm), -6.0, 6.0) * texel;
    vec3 near = 0.5 * (texture(picture, place - along * 0.1667).rgb + texture(picture, place + along * 0.1667).rgb);
    vec3 far = 0.5 * near + 0.25 * (texture(picture, place - along * 0.5).rgb + texture(picture, place + along * 0.5).rgb);
    float b = brightness(far);
    vec3 smoothed = b < least || b > most ? near : far;
    smoothed = most - least < max(0.03, most * 0.08) ? middle : smoothed;
#ifdef SHADED
    // The fourth channel is 0 on people and things, and from 0.3 on the share of the sun in the light of a place.
    vec2 dark = texture(shade, place).rg;
    float sun = clamp((here.a - 0.3) / 0.7, 0.0, 1.0);
    smoothed *= mix(1.0, sqrt((1.0 - 0.85 * dark.x) * (1.0 - 0.92 * dark.y * sun)), clamp(here.a * 4.0, 0.0, 1.0));
#endif
    seen = vec4(smoothed, 1.0);
}

#elif defined(BRIGHT)

// Only what shines, four points at once.
void main()
{
    vec3 sum = texture(picture, place + texel * vec2(-1.0, -1.0)).rgb + texture(picture, place + texel * vec2(1.0, -1.0)).rgb
        + texture(picture, place + texel * vec2(-1.0, 1.0)).rgb + texture(picture, place + texel * vec2(1.0, 1.0)).rgb;
    sum *= 0.25;
    float most = max(sum.r, max(sum.g, sum.b));
    seen = vec4(sum * smoothstep(0.72, 1.0, most), 1.0);
}

#elif defined(BLUR)

uniform vec2 along;

void main()
{
    vec3 sum = texture(picture, place).rgb * 0.227
        + (texture(picture, place + along * 1.385).rgb + texture(picture, place - along * 1.385).rgb) * 0.316
        + (texture(picture, place + along * 3.231).rgb + texture(picture, place - along * 3.231).rgb) * 0.0703;
    seen = vec4(sum, 1.0);
}

#else

uniform sampler2D halo;
uniform float haloStrength, vignette;

void main()
{
    vec3 color = texture(picture, place).rgb;
    vec3 shine = texture(halo, place).rgb * haloStrength;
    color = color + shine * (1.0 - color);
    vec2 off = place - 0.5;
    color *= 1.0 - vignette * dot(off, off) * vec3(0.75, 1.0, 0.8);
    seen = vec4(color, 1.0);
}

#endif
#endif
