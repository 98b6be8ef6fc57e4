namespace Zorpa;

/// <summary>Looks for shaders by name. There are none: grey, light and masks are properties of what is drawn.</summary>
public sealed class ShaderUtil : Component
{
    public static object? GetShader(string shaderPath) => null;
}
