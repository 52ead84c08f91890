using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Quorvin.Engine;

/// Shows its object through a shader of content/shaders, by its name, with values for it:
/// <code>&lt;Image component="Material" shader="Makeup" values="thickness=3 colour=white" /&gt;</code>
public sealed class Material : Effect
{
    const float Margin = 32;        // what a shader may draw around its object

    static readonly ConcurrentDictionary<string, string?> Texts = [];
    readonly Dictionary<string, object> values = [];
    Shader? made;

    [Layout] public string Shader
    {
        get;
        set
        {
            if (field != value) made = null;
            Set(ref field, value);
        }
    } = "";

    /// Numbers ("3", "2,-1"), colours and pictures by the names of the shader's uniforms.
    [Layout] public string Values
    {
        get;
        set
        {
            Set(ref field, value);
            foreach (var word in value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                this[word.Split('=')[0]] = word.Split('=') is [_, var text] ? Read(text) : throw new FormatException($"'{word}' is no value: write NAME=VALUE");
        }
    } = "";

    /// A float, several floats, a colour or a picture.
    public object this[string name]
    {
        set
        {
            values[name] = value;
            Changed();
        }
    }

    static object Read(string text) =>
        char.IsDigit(text[0]) || text[0] == '-' ? Quorvin.Engine.Values.Numbers(text) is [var one] ? one : Quorvin.Engine.Values.Numbers(text)
        : Picture.Find(text) ?? (object)Theme.Colour(text);

    protected internal override bool Changes => Text(Shader) != null;
    protected internal override float Reach => Margin;

    // A missing or damaged shader leaves the picture as it is.
    static string? Text(string name) => Texts.GetOrAdd(name, static name =>
    {
        if (name == "") return null;
        string path = $"shaders/{name}.sksl";
        if (ContentFiles.Read(path) is not { } file)
        {
            Log.Error($"{path} is missing");
            return null;
        }
        string text = Encoding.UTF8.GetString(file);
        using var tried = SKRuntimeEffect.CreateShader(Quorvin.Engine.Shader.Begin + text, out var errors);
        if (tried == null) Log.Error($"{path}: {errors.Trim()}");
        return tried == null ? null : text;
    });

    protected internal override Seen Show(Seen seen)
    {
        made ??= new(Text(Shader)!);
        foreach (var (name, value) in values)
            switch (value)
            {
                case float number: made.Values[name] = number; break;
                case float[] numbers: made.Values[name] = numbers; break;
                case SKColor colour: made.Values[name] = (SKColorF)colour; break;
                case Picture picture when picture.ImageFor(seen.Size * seen.Scale) is { } image:
                    made.Shaders[name] = image.ToSmoothShader(SKShaderTileMode.Decal,
                        SKMatrix.CreateScale(seen.Size.X / image.Width, seen.Size.Y / image.Height));
                    break;
            }
        return made.Over(seen);
    }
}
