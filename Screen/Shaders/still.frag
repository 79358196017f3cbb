#version 330
in vec2 fragTexCoord;
out vec4 finalColor;

uniform sampler2D texture0;   // the still world
uniform sampler2D shade;      // the same without the sun
uniform sampler2D depths;
uniform sampler2D shadowMap;  // of what moves
uniform mat4 toLight;
uniform vec2 softness;
uniform float farther;

void main()
{
    float depth = texture(depths, fragTexCoord).r;
    if (depth == 1.0) discard;
    vec3 at = (toLight * vec4(vec3(fragTexCoord, depth) * 2.0 - 1.0, 1.0)).xyz * 0.5 + 0.5;
    vec4 first = vec4(texture(shadowMap, at.xy + softness).r, texture(shadowMap, at.xy - softness).r,
        texture(shadowMap, at.xy + vec2(softness.x, -softness.y)).r, texture(shadowMap, at.xy + vec2(-softness.x, softness.y)).r);
    float hidden = dot(vec4(lessThan(first, vec4(at.z - 0.0006))), vec4(0.25));
    finalColor = vec4(mix(texture(texture0, fragTexCoord).rgb, texture(shade, fragTexCoord).rgb, hidden), 1.0);
    gl_FragDepth = depth + farther;
}
