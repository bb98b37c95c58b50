// The soft shadow under a thing.
passed vec2 at; // metres from the middle of the shadow

#ifdef VERTEX

uniform mat4 toClip;
uniform vec3 middle, right, ahead; // on the ground
uniform vec3 size;                 // half width, half depth, how far the shadow reaches

void main()
{
    at = (vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0) * (size.xy + size.z);
    gl_Position = toClip * vec4(middle + right * at.x + ahead * at.y, 1.0);
}

#else

uniform vec3 size;
uniform float strength;

void main()
{
    vec2 beyond = abs(at) - size.xy * 0.7;
    float away = length(max(beyond, 0.0)) + min(max(beyond.x, beyond.y), 0.0);
    float soft = size.z + 0.3 * min(size.x, size.y);
    float dark = 1.0 - clamp((away + soft * 0.2) / (soft * 1.2), 0.0, 1.0);
    seen = vec4(vec3(dark * dark * strength) * vec3(0.92, 1.0, 0.94), 1.0);
}

#endif
