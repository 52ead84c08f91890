/*
 * Checks the engine's own shader compiler against Skia. The same text runs once through
 * ShaderCompiler and EffectPicture and once through SKRuntimeEffect, both over one gradient
 * picture, and Colors turns each result into bytes to compare. Texts beyond the compiler's means
 * must make Compile return null.
 */
using SkiaSharp;

namespace Quorvin.Engine;

public class ShaderTests
{
    const int Width = 45, Height = 20;

    /// The processor's result looks like that of Skia.
    [Theory]
    [InlineData("half4 main(float2 at) { return seen.eval(at + float2(3.25, -2)); }")]
    [InlineData("half4 main(float2 at) { half4 own = seen.eval(at); own *= 0.5; return half4(own.bgr, own.a) + 0.1; }")]
    [InlineData("uniform half3 toned; half4 main(float2 at) { half4 own = seen.eval(at); return half4(mix(own.rgb, toned * dot(own.rgb, half3(0.3, 0.6, 0.1)), 0.7), own.a); }", 0.9f, 0.8f, 0.2f)]
    [InlineData("half4 main(float2 at) { float2 way = at / 9; return seen.eval(at + 4 * float2(sin(way.y), -cos(way.x - 1) * .5)); }")]
    [InlineData("half4 main(float2 at) { half most = 0; for (int i = 0; i < 3; i++) { most = max(most, seen.eval(at + float(i)).r); } return half4(smoothstep(0.2, 1, most)); }")]
    public void The_processor_draws_what_Skia_would(string text, params float[] values)
    {
        using var picture = Pixels.Paint(Width, Height, canvas =>
        {
            // The gradient runs from solid orange to transparent, so colour and alpha both vary
            // under the shaders.
            using var paint =
                new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(Width, Height), [SKColors.Orange, SKColors.Blue, SKColors.Transparent],
                    SKShaderTileMode.Clamp) };
            canvas.DrawPaint(paint);
        });
        using var seen = picture.ToSmoothShader(SKMatrix.Identity);
        var program = ShaderCompiler.Compile(Shader.Begin + text);
        Assert.NotNull(program);
        var frame = new EffectPicture(seen, new(0, 0, Width, Height), new(Width, Height), 1, Pixels.Paint, OnCard: false, []);
        using var computed = frame.Through(program, values, [seen]).Picture;

        using var effect = SKRuntimeEffect.CreateShader(Shader.Begin + text, out _);
        using var uniforms = new SKRuntimeEffectUniforms(effect);
        // Every uniform gets the whole array, so a text may declare one at most; "toned" takes all
        // three numbers. Without uniforms the loop does nothing.
        foreach (var name in uniforms.Names) uniforms[name] = values;
        using var drawn = effect.ToShader(uniforms, new(effect) { ["seen"] = seen });
        // Rounding may differ, so each byte has a leeway of 2.
        Assert.Equal(Colors(drawn), Colors(computed), (a, b) => Math.Abs(a - b) <= 2);
    }

    static byte[] Colors(SKShader shader)
    {
        using var bitmap = new SKBitmap(Width, Height);
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
        // Bytes is a copy and stays valid once the bitmap is disposed.
        return bitmap.Bytes;
    }

    /// <summary>
    /// Each text uses something that those above don't: writing to a single component, a choice
    /// with ?:, or length(). Null is the sign to fall back, so a wrong picture would be worse than
    /// a refusal.
    /// </summary>
    [Theory]
    [InlineData("half4 main(float2 at) { half4 own = seen.eval(at); own.r = 1; return own; }")]
    [InlineData("half4 main(float2 at) { return at.x > 3 ? seen.eval(at) : half4(0); }")]
    [InlineData("half4 main(float2 at) { return half4(length(at)); }")]
    public void What_it_does_not_understand_is_left_to_Skia(string text) => Assert.Null(ShaderCompiler.Compile(Shader.Begin + text));
}
