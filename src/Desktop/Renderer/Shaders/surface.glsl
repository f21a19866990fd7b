#include "lighting.glsl"

// A point of a mesh, from mesh.vertex.glsl.
in vec3 spot;           // in the world
in vec3 facing;
in vec4 onSurface;      // each mesh says something else by it
in vec4 painted;
out vec4 result;
