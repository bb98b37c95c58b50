// People, items and everything else that can move: lit by the soft light around them and by the sun.
passed vec2 place;
passed vec4 paint;
passed vec3 lit;
#ifdef SHINY
passed vec3 at;
passed vec3 facing;
#endif

#ifdef DIRTY
passed vec3 lying; // the point's place on the mesh at rest
#endif

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec4 color;
layout(location = 4) in vec4 extra; // shade, glow
layout(location = 5) in vec3 rest;

uniform mat4 toWorld, toClip;
uniform vec3 eye, sunFrom, sunColor, keyFrom;
uniform vec3 below[6], above[6]; // the light that arrives from east, west, above, below, north and south, at the thing's foot and top
uniform vec4 reach;              // height of foot and top, the sun's share at both
uniform vec4 tint;
uniform vec4 pictureArea;        // scale, offset
uniform float glow, exposure, fill, rimLight, keyLight, swell;

void main()
{
    vec4 there = toWorld * vec4(position, 1.0);
    // If a thing is stretched, its normals turn the other way.
    mat3 axes = mat3(toWorld);
    vec3 stretch = vec3(dot(axes[0], axes[0]), dot(axes[1], axes[1]), dot(axes[2], axes[2]));
    vec3 n = normalize(axes * (normal / max(stretch, vec3(1e-6))));
    vec3 toEye = normalize(eye - there.xyz);
#ifdef TWO_SIDED
    if (dot(n, toEye) < 0.0) n = -n;
#endif
    float up = clamp((there.y - reach.x) / max(reach.y - reach.x, 0.01), 0.0, 1.0);
    vec3 share = n * n;
    ivec3 side = ivec3(lessThan(n, vec3(0.0)));
    vec3 light = share.x * mix(below[side.x], above[side.x], up)
        + share.y * mix(below[2 + side.y], above[2 + side.y], up)
        + share.z * mix(below[4 + side.z], above[4 + side.z], up);
    // Blue sky and green lawn would turn skin grey.
    light.r = max(light.r, light.g * 1.25);
    light.b = min(light.b, mix(light.b, light.g, 0.6));
    // A little of the light from behind creeps round the rim and lifts the shape off the wall.
    float rim = 1.0 - max(dot(n, toEye), 0.0);
    light += rim * rim * rim * 0.35 * mix(below[2], above[2], up);
    light += fill * vec3(1.1, 0.98, 0.86) * (0.3 + 0.7 * max(dot(n, normalize(toEye + vec3(0.0, 0.5, 0.0))), 0.0));
    float inSun = clamp((dot(n, sunFrom) + 0.22) / 1.22, 0.0, 1.0) * mix(reach.z, reach.w, up);
    lit = light * mix(vec3(0.55, 0.30, 0.32) * extra.x, vec3(1.0), extra.x) + sunColor * inSun * mix(1.0, extra.x, 0.4);
    // A film's lamp is warm, and the side away from it cool and deep.
    lit *= mix(vec3(1.0), mix(vec3(0.42, 0.38, 0.52), vec3(1.42, 1.34, 1.20), smoothstep(-0.75, 0.8, dot(n, keyFrom))), keyLight);
    // In the full sun bright things would burn out.
    lit /= 1.0 + 0.5 * max(max(lit.r, max(lit.g, lit.b)) * exposure - 1.2, 0.0);
    lit = mix(lit, vec3(1.6), max(glow, extra.y));

    place = uv * pictureArea.xy + pictureArea.zw;
    paint = color * tint;
    // A film's light from behind. Hair and dark cloth shine at their rim as much as skin does.
    float dark = 1.2 / (0.08 + dot(paint.rgb * paint.rgb, vec3(0.3, 0.59, 0.11)));
    lit += smoothstep(0.5, 0.95, rim) * (0.45 + 0.55 * n.y) * rimLight * dark * vec3(1.0, 0.95, 0.86);
#ifdef MARK
    paint = tint;
    there.xyz += n * swell;
#endif
#ifdef SHINY
    at = there.xyz;
    facing = n;
#endif
#ifdef DIRTY
    lying = rest;
#endif
    gl_Position = toClip * there;
#ifdef LIQUID
    place = (gl_Position.xy * 0.5) * pictureArea.xy + 0.5;
#endif
}

#else

uniform sampler2D picture;
uniform float exposure, opacity, mark; // mark: if 0 or more, it is left in the fourth channel of solid things
#ifdef SHINY
uniform vec2 finish; // roughness, shine
#endif

#ifdef DIRTY
uniform sampler2D dirt;
uniform vec3 kind;
uniform float wet; // 1: splashes of clear water
uniform vec4 dirtColor; // the colour, and how much of the surface it covers

// The pattern is laid on from three sides, and runs down on each.
vec3 soiled(vec3 color)
{
    vec3 facing = normalize(cross(dFdy(lying), dFdx(lying)) + vec3(1e-20));
    vec3 side = facing * facing;
    side *= side;
    side /= side.x + side.y + side.z;
    // Blots are larger than powder.
    vec3 at = lying * vec3(2.0, -2.0, 2.0) * mix(1.0, 0.7, kind.r);
    float thick = dot(kind, texture(dirt, at.zy).rgb * side.x + texture(dirt, at.xz).rgb * side.y + texture(dirt, at.xy).rgb * side.z);
    // Frost settles like snow, on everything that faces up.
    thick += kind.b * (0.42 * facing.y - 0.1);
    float over = thick - (1.0 - dirtColor.a);
    vec3 own = dirtColor.rgb * dirtColor.rgb;
    // Liquids have a dark edge and a bright, thick rim within it, and frost a blue one.
    own *= mix(1.0, 0.55 + 0.6 * smoothstep(0.02, 0.07, over) - 0.15 * smoothstep(0.12, 0.22, over), kind.r);
    own *= mix(vec3(1.0), mix(vec3(0.42, 0.66, 0.92), vec3(1.05), smoothstep(0.02, 0.16, over)), kind.b);
    own = mix(own, color * vec3(0.5, 0.58, 0.74), wet);
    // Where frost leaves the surface bare, it is blue with cold.
    color = mix(color, vec3(0.34, 0.62, 0.95) * (0.12 + dot(color, vec3(0.3, 0.6, 0.1))), kind.b * 0.45 * smoothstep(-0.3, 0.0, over));
    return mix(color, own, smoothstep(0.0, dot(kind, vec3(0.025 + 0.1 * wet, 0.38, 0.05)), over) * dot(kind, vec3(1.0, 0.8, 0.96)));
}
#endif

void main()
{
#ifdef MARK
    seen = paint;
    return;
#endif
#ifdef LIQUID
    // The fourth channel says how thick the drops are here; the others are their
    // colours, weighted by that. The light comes from the upper left.
    const float edge = 0.21;
    vec4 blot = textureLod(picture, place, 0.0);
    float above = textureLod(picture, place + vec2(-0.003, 0.007), 0.0).a;
    vec3 liquid = blot.rgb / max(blot.a, 0.01) * mix(0.86, 1.0, smoothstep(edge, 0.5, blot.a));
    liquid = mix(liquid, liquid * 0.45 + 0.6, smoothstep(edge + 0.1, edge - 0.04, above));
    seen = vec4(liquid, smoothstep(edge - 0.03, edge + 0.03, blot.a) * opacity);
    return;
#endif
    vec4 painted = texture(picture, place) * paint;
#ifdef PAINTED
    seen = vec4(painted.rgb, painted.a * opacity);
    return;
#endif
#ifdef CUT_OUT
    if (painted.a < 0.5) discard;
#endif
    vec3 color = painted.rgb * painted.rgb;
#ifdef DIRTY
    color = soiled(color);
#endif
#ifdef FLAT
    vec3 light = color * 2.2;
#else
    vec3 light = color * lit;
#ifdef SHINY
    vec3 shone = shining(at, facing, finish.x, finish.y, color, dot(lit, vec3(0.3, 0.5, 0.2)));
    light += shone;
    painted.a = min(1.0, painted.a + max(shone.r, max(shone.g, shone.b)));
#endif
#endif
    seen = vec4(graded(light * exposure), mark < 0.0 ? painted.a * opacity : mark);
}

#endif
