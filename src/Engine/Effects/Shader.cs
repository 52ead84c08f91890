using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Quorvin.Engine;

/// A shader written in SkSL, with its values. In the text, the picture is the shader "seen".
public sealed class Shader(string sksl)
{
    public const string Begin = "uniform shader seen;\n";

    // Kept as long as the program runs, because disposing a builder would dispose its effect, too.
    readonly SKRuntimeShaderBuilder builder = SKRuntimeEffect.BuildShader(Begin + sksl);
    readonly bool readsOften = sksl.Split("seen.eval").Length > 2;
    Task<ShaderCompiler.Program?>? compiled;

    public SKRuntimeEffectUniforms Values => builder.Uniforms;
    public SKRuntimeEffectChildren Shaders => builder.Children;

    public EffectPicture Over(EffectPicture seen)
    {
        if (!seen.OnCard && Vector256.IsHardwareAccelerated && Program is { } program)
        {
            builder.Children["seen"] = seen.Picture;
            using var values = Values.ToData();
            return seen.Through(program, MemoryMarshal.Cast<byte, float>(values.AsSpan()).ToArray(), Shaders.ToArray());
        }
        if (readsOften) seen = seen.Finish();
        builder.Children["seen"] = seen.Picture;
        return seen.With(builder.Build());
    }

    // Skia runs the shader until this is ready.
    ShaderCompiler.Program? Program
    {
        get
        {
            compiled ??= Task.Run(() => ShaderCompiler.Compile(Begin + sksl));
            return compiled.IsCompleted || Picture.WaitForAll ? compiled.Result : null;
        }
    }
}
