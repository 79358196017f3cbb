#version 330
in vec2 fragTexCoord;
out vec4 finalColor;

uniform sampler2D texture0;
uniform vec2 pixel;

float brightness(vec3 colour)
{
    return dot(colour, vec3(0.3, 0.59, 0.11));
}

float corner(ivec2 way)
{
    return brightness(texelFetch(texture0, ivec2(gl_FragCoord.xy) + way, 0).rgb);
}

vec3 along(vec2 way)
{
    return textureLod(texture0, fragTexCoord + way * pixel, 0.0).rgb;
}

// Mixes what lies along an edge, so that its steps run into one another. What is even stays as it is, and so do eyes.
void main()
{
    vec3 own = texelFetch(texture0, ivec2(gl_FragCoord.xy), 0).rgb;
    float middle = brightness(own), nw = corner(ivec2(-1, 1)), ne = corner(ivec2(1, 1)), sw = corner(ivec2(-1, -1)), se = corner(ivec2(1, -1));
    vec2 edge = vec2(nw + ne - sw - se, nw + sw - ne - se);
    edge = clamp(edge / (min(abs(edge.x), abs(edge.y)) + max(0.03 * (nw + ne + sw + se), 0.02)), vec2(-4.0, -1.5), vec2(4.0, 1.5));
    vec3 mixed = 0.5 * (along(edge * 0.3) + along(edge * -0.3));
    float result = brightness(mixed), low = min(min(nw, ne), min(sw, se)), high = max(max(nw, ne), max(sw, se));
    bool isEdge = middle > 0.2 && high - low > 0.06 && result > min(low, middle) && result < max(high, middle);
    finalColor = vec4(isEdge ? mixed : own, 1.0);
}
