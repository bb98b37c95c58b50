// Still things, whose light was traced ahead of time. It is stored on the light map or at the points; the one that isn't used is white.
passed vec4 places; // place on the picture, place on the light map
passed vec4 paint;  // colour with the light at the points, sun's share or opacity
#ifdef SHINY
passed vec4 at;     // in the world, roughness
passed vec4 facing; // normal, shine
#endif
#ifdef HAZY
passed float haze;
#endif
#ifdef WEATHERED
passed float snowed;
#endif

#ifdef VERTEX

layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normal; // roughness
layout(location = 2) in vec2 uv;
layout(location = 3) in vec2 mapPlace;
layout(location = 4) in vec4 color;  // shine
layout(location = 5) in vec4 light;  // sun's share or opacity

uniform mat4 toClip;
uniform vec4 pictureArea;
#ifdef HAZY
uniform float fogDensity;
#endif
#ifdef WEATHERED
uniform float snow, wetness;
#endif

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
#ifdef WEATHERED
    // Snow and rain settle on everything that faces up, but not below the ground.
    float open = smoothstep(0.3, 0.62, normal.y) * step(-0.1, position.y);
    snowed = snow * open;
    paint.rgb = mix(color.rgb * (1.0 - 0.2 * wetness * open), vec3(1.12, 1.13, 1.09), snowed) * light.rgb;
#ifdef SHINY
    at.w = mix(mix(at.w, 0.12, wetness * open), 0.9, snowed);
    facing.w = mix(mix(facing.w, 0.3, wetness * open), 0.02, snowed);
#endif
#endif
    gl_Position = toClip * vec4(position, 1.0);
#ifdef HAZY
    haze = 1.0 - exp(-fogDensity * gl_Position.w);
#endif
}

#else

uniform sampler2D picture, lightMap;
uniform float exposure;
#ifdef HAZY
uniform vec3 fog;
#endif

void main()
{
    vec4 painted = texture(picture, places.xy);
#ifdef CUT_OUT
    if (painted.a < 0.5) discard;
#endif
#ifdef WEATHERED
    // A little of the pattern shows through, so that a path stays a path.
    painted.rgb = mix(painted.rgb, vec3(0.72 + 0.28 * painted.g), snowed);
#endif
    float alpha = 0.3;
#ifdef CLEAR
    alpha = painted.a * paint.a;
#endif
#ifdef FLAT
    vec3 root = painted.rgb * paint.rgb;
    vec3 light = root * root * (2.2 * exposure);
#else
    vec4 stored = texture(lightMap, places.zw);
    vec3 root = painted.rgb * paint.rgb * stored.rgb;
    vec3 light = root * root * 16.0;
#ifndef CLEAR
    alpha = 0.3 + 0.7 * max(paint.a, stored.a);
#endif
#ifdef SHINY
    vec3 shone = shining(at.xyz, facing.xyz, at.w, facing.w, painted.rgb * painted.rgb, dot(light, vec3(0.4, 0.8, 0.3)));
#ifdef CLEAR
    alpha = min(1.0, alpha + max(shone.r, max(shone.g, shone.b)));
#endif
    light += shone;
#endif
    light *= exposure;
#endif
#ifdef HAZY
    light = mix(light, fog, haze);
#endif
    seen = vec4(graded(light), alpha);
}

#endif
