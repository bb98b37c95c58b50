// Put in front of every shader. "passed" values go from the points of a triangle to its inside.
#ifdef VERTEX
#define passed out
#else
#define passed in
out vec4 seen;
#endif

// Turns light into what the eye sees: bright places turn warm white instead of burning out, and shadows keep their colour.
vec3 graded(vec3 light)
{
    float strongest = max(light.r, max(light.g, light.b));
    light = mix(light, vec3(dot(light, vec3(0.34, 0.50, 0.16))), 0.42 * smoothstep(0.9, 4.5, strongest));
    light = light * (1.0 + light * 0.045) / (1.0 + light * 0.86);
    light = mix(vec3(dot(light, vec3(0.30, 0.55, 0.15))), light, 1.13);
    light = sqrt(max(light, 0.0));
    return mix(light, light * light * (3.0 - 2.0 * light), 0.35);
}

#ifdef SHINY
#ifdef FRAGMENT
uniform sampler2D mirror; // what the room looks like from its middle, in all directions
uniform vec3 eye, roomLeast, roomMost;

// The light that a surface reflects: metals in their own colour, everything else in white.
vec3 shining(vec3 at, vec3 normal, float roughness, float shine, vec3 color, float lit)
{
    vec3 from = normalize(at - eye);
    normal = normalize(normal);
    float away = 1.0 + min(dot(from, normal), 0.0);
    vec3 ray = reflect(from, normal);
    // The mirror shows the room from its middle, so the ray is followed to the wall.
    vec3 walls = (mix(roomLeast, roomMost, step(0.0, ray)) - at) / (ray + vec3(equal(ray, vec3(0.0))) * 1e-5);
    vec3 way = at + ray * max(min(walls.x, min(walls.y, walls.z)), 0.0) - (roomLeast + roomMost) * 0.5;
    way /= abs(way.x) + abs(way.y) + abs(way.z);
    vec2 place = way.y >= 0.0 ? way.xz : (1.0 - abs(way.zx)) * (step(0.0, way.xz) * 2.0 - 1.0);
    vec3 root = textureLod(mirror, place * 0.5 + 0.5, roughness * 4.6).rgb;

    away *= away;
    float share = shine * shine + 0.55 * (1.0 - 0.8 * roughness) * away * away * min(1.0, 6.0 * shine);
    float metal = step(0.395, shine);
    return root * root * 16.0 * mix(vec3(share), color * (shine * 1.6), metal) * min(1.0, 0.3 + lit * 1.5);
}
#endif
#endif
