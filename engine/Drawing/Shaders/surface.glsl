// Still things: their light was traced ahead. It lies on the map or at the points; where it lies on one, the other is white.
passed vec4 places; // on the picture, on the light map
passed vec4 paint;  // colour with the light at the points, sun's share
#ifdef SHINY
passed vec4 at;     // in the world, roughness
passed vec4 facing; // normal, shine
#endif

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normal; // roughness
layout(location = 2) in vec2 uv;
layout(location = 3) in vec2 mapPlace;
layout(location = 4) in vec4 color;  // shine
layout(location = 5) in vec4 light;  // sun's share

uniform mat4 toClip;
uniform vec4 pictureArea;

void main()
{
    places = vec4(uv * pictureArea.xy + pictureArea.zw, mapPlace);
    paint = vec4(color.rgb * light.rgb, light.a);
#ifdef FLAT
    paint.rgb = color.rgb;
#endif
#ifdef SHINY
    at = vec4(position, normal.w);
    facing = vec4(normal.xyz, color.a);
#endif
    gl_Position = toClip * vec4(position, 1.0);
}

#else

uniform sampler2D picture, lightMap;
uniform float exposure;

void main()
{
    vec4 painted = texture(picture, places.xy);
#ifdef CUT_OUT
    if (painted.a < 0.5) discard;
#endif
#ifdef FLAT
    seen = vec4(painted.rgb * paint.rgb, painted.a);
#else
    vec4 stored = texture(lightMap, places.zw);
    vec3 root = painted.rgb * paint.rgb * stored.rgb;
    vec3 light = root * root * (16.0 * exposure);
    seen = vec4(graded(light), painted.a);
#endif
}

#endif
