// People, items and everything else that can move: lit by the soft light around it and by the sun.
passed vec2 place;
passed vec4 paint;
passed vec3 soft;
passed vec3 direct;

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 extra; // shade, glow

uniform mat4 toWorld, toClip;
uniform vec3 eye, sunFrom, sunColor;
uniform vec3 around[6]; // the light that arrives from east, west, above, below, north and south
uniform vec4 tint;
uniform vec4 pictureArea; // scale, offset
uniform float glow;

void main()
{
    vec4 at = toWorld * vec4(position, 1.0);
    vec3 n = normalize(mat3(toWorld) * normal);
    vec3 toEye = normalize(eye - at.xyz);
#ifdef TWO_SIDED
    if (dot(n, toEye) < 0.0) n = -n;
#endif
    vec3 share = n * n;
    vec3 light = share.x * (n.x > 0.0 ? around[0] : around[1])
        + share.y * (n.y > 0.0 ? around[2] : around[3])
        + share.z * (n.z > 0.0 ? around[4] : around[5]);
    float rim = pow(1.0 - max(dot(n, toEye), 0.0), 3.0);
    soft = (light + rim * 0.25 * around[2]) * extra.x;
    float facing = clamp((dot(n, sunFrom) + 0.22) / 1.22, 0.0, 1.0);
    direct = sunColor * facing * mix(1.0, extra.x, 0.4);
    soft = mix(soft, vec3(1.5), max(glow, extra.y));

    place = uv * pictureArea.xy + pictureArea.zw;
    paint = color * tint;
    gl_Position = toClip * at;
}

#else

uniform sampler2D picture;
uniform float exposure, opacity;

void main()
{
    vec4 painted = texture(picture, place) * paint;
#ifdef CUT_OUT
    if (painted.a < 0.5) discard;
#endif
#ifdef FLAT
    seen = vec4(painted.rgb, painted.a * opacity);
#else
    seen = vec4(graded(painted.rgb * painted.rgb * (soft + direct) * exposure), painted.a * opacity);
#endif
}

#endif
