/*
 * Keeps shader names as plain constants; ShaderUtil.GetShader answers null for every path, so
 * passing one there yields no shader.
 */
namespace Zorpa;

/// <summary>Names of shaders that content may still carry.</summary>
public static class ShaderType
{
    public const string DEFAULT_SHADER = "Mobile/Unlit (Supports Lightmap)";
    public const string CUSTOM_UNLIT_SHADER = "Unlit/CustomUnlit";
    public const string GRAYSCALE_SHADER = "Unlit/CustomGrayscale";
    public const string CLIPPING_SHADER = "Custom/ClippingGroup";
    public const string VERTEXKIT_SHADER = "Mobile/VertexLit";
    public const string RIM_LIGHT_SHADER = "Unlit/RimLightUnlit";
}
