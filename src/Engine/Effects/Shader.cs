using SkiaSharp;

namespace Quorvin.Engine;

/// A shader written in SkSL with its values. The text reads the picture through the shader "seen".
public sealed class Shader(string sksl)
{
    public const string Begin = "uniform shader seen;\n";

    // Disposing a builder would dispose its effect, too, so one lives as long as the program.
    readonly SKRuntimeShaderBuilder builder = SKRuntimeEffect.BuildShader(Begin + sksl);

    public SKRuntimeEffectUniforms Values => builder.Uniforms;
    public SKRuntimeEffectChildren Shaders => builder.Children;

    public SKShader Over(SKShader seen)
    {
        builder.Children["seen"] = seen;
        return builder.Build();
    }
}
