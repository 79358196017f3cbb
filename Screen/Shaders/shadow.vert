#version 330
in vec3 vertexPosition;
layout(location = 10) in mat4 instanceTransform; // in all shaders alike, since a mesh remembers it

uniform mat4 mvp;

void main()
{
    mat4 place = instanceTransform;
    place[0].w = place[1].w = place[2].w = 0.0; // the look, see world.vert
    gl_Position = mvp * (place * vec4(vertexPosition, 1.0));
}
