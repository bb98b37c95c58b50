// The shadows that people cast on what is around them. Here each body is a heap of balls.
passed vec2 place;

#ifdef VERTEX

void main()
{
    place = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    gl_Position = vec4(place * 2.0 - 1.0, 0.0, 1.0);
}

#else

uniform sampler2D depth;
uniform vec3 eye, corner, across, up, sunFrom;
uniform vec2 range; // turns depth into distance
uniform vec4 balls[72];
uniform int count;

void main()
{
    vec3 at = eye + (corner + across * place.x + up * place.y) * (range.x / (range.y - texture(depth, place).r * 2.0 + 1.0));
    vec3 normal = normalize(cross(dFdx(at), dFdy(at)));
    normal *= -sign(dot(normal, at - eye));
    float soft = 1.0, direct = 1.0;
    for (int i = 0; i < count; i++)
    {
        vec3 towards = balls[i].xyz - at;
        float square = dot(towards, towards), radius = balls[i].w;
        soft *= 1.0 - 0.8 * clamp(dot(normal, towards) * inversesqrt(square) * 2.0 * radius * radius / square, 0.0, 1.0);
        float ahead = dot(towards, sunFrom);
        float beside = sqrt(max(square - ahead * ahead, 0.0));
        direct *= 1.0 - step(0.0, ahead) * (1.0 - smoothstep(radius * 0.85, radius * 1.4 + ahead * 0.02, beside));
    }
    seen = vec4(1.0 - soft, 1.0 - direct, 0.0, 1.0);
}

#endif
