// Put before every shader. "passed" values go from the points of a triangle to its inside.
#ifdef VERTEX
#define passed out
#else
#define passed in
out vec4 seen;
#endif

// From light to what the eye sees: bright places turn warm white in place of burning out, shadows keep their colour.
vec3 graded(vec3 light)
{
    float strongest = max(light.r, max(light.g, light.b));
    light = mix(light, vec3(dot(light, vec3(0.34, 0.50, 0.16))), 0.42 * smoothstep(0.9, 4.5, strongest));
    light = light * (1.0 + light * 0.045) / (1.0 + light * 0.86);
    light = mix(vec3(dot(light, vec3(0.30, 0.55, 0.15))), light, 1.13);
    light = sqrt(max(light, 0.0));
    return mix(light, light * light * (3.0 - 2.0 * light), 0.35);
}
