// The sky behind everything.
passed vec3 way;

#ifdef VERTEX

uniform vec3 corner, across, up; // directions to the lower left corner of the picture and along its edges

void main()
{
    vec2 at = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    way = corner + across * at.x + up * at.y;
    gl_Position = vec4(at * 2.0 - 1.0, 1.0, 1.0);
}

#else

uniform sampler2D picture; // the whole sky, once around from left to right, and from straight up to straight down
uniform float exposure, turned;

void main()
{
    vec3 to = normalize(way);
    vec2 place = vec2(atan(to.x, to.z) * 0.15915494 + 0.5 + turned, acos(clamp(to.y, -1.0, 1.0)) * 0.31830989);
    vec3 root = textureLod(picture, place, 0.0).rgb;
    seen = vec4(graded(root * root * 2.6 * exposure), 1.0);
}

#endif
