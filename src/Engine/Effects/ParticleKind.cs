using System.Collections.Concurrent;
using System.Numerics;
using System.Text;

namespace Quorvin.Engine;

/// The look and the movement of particles. Each line of a file in content/particles has the name of a value and the value. For a
/// range, each particle gets its own random value.
public sealed class ParticleKind
{
    static readonly ConcurrentDictionary<string, ParticleKind> Known = [];

    sealed record Drawing(float Scale, Task<ParticleSheet> Sheet);

    Drawing? drawing;

    [Layout] public List<Picture> Pictures { get; private set; } = [];

    /// Each particle shows all pictures one after the other. Otherwise it shows a random one.
    [Layout] public bool Series { get; private set; }

    /// The number of particles at the start, and for each second after that.
    [Layout] public int Burst { get; private set; }
    [Layout] public float Rate { get; private set; }

    /// Seconds that count as passed at the start.
    [Layout] public float Ready { get; private set; }

    /// Where they begin, in shares of the object's box: left, top, right, bottom.
    [Layout] public Padding Area { get; private set; } = new(0.5f, 0.5f, 0.5f, 0.5f);

    [Layout] public Vector2 Life { get; private set; } = Vector2.One;

    /// The width in pixels, and its factors at the beginning and the end.
    [Layout] public Vector2 Size { get; private set; } = new(24);
    [Layout] public Vector2 Grow { get; private set; } = Vector2.One;

    [Layout] public Vector2 Speed { get; private set; }

    /// The middle of the direction in degrees, 90 is up, and how wide it spreads.
    [Layout] public Vector2 Toward { get; private set; } = new(90, 360);
    [Layout] public float Gravity { get; private set; }

    /// The share of the speed that is lost each second.
    [Layout] public float Drag { get; private set; }

    /// Pixels to both sides, and seconds for there and back.
    [Layout] public Vector2 Sway { get; private set; } = new(0, 1);

    /// The angle at the start, and the degrees each second.
    [Layout] public Vector2 Turn { get; private set; }
    [Layout] public Vector2 Spin { get; private set; }

    /// How often it turns over in a second, like paper in the air.
    [Layout] public Vector2 Flip { get; private set; }

    /// The shares of a life for appearing and for fading.
    [Layout] public Vector2 Fade { get; private set; } = new(0, 0.3f);
    [Layout] public float Alpha { get; private set; } = 1;

    /// Adds light to the background.
    [Layout] public bool Glow { get; private set; }

    /// Stays in place when its object moves.
    [Layout] public bool Stays { get; private set; }

    internal int Most => Burst + (int)MathF.Ceiling(Rate * Life.Y) + 1;

    /// By the name of its file.
    public static ParticleKind Parse(string name)
    {
        if (Known.TryGetValue(name, out var known)) return known;
        string path = $"particles/{name}.txt";
        return Known[name] = Read(path, ContentFiles.Read(path) ?? throw new FileNotFoundException($"there are no particles '{name}'"));
    }

    // A mistake only affects its own line.
    static ParticleKind Read(string path, byte[] file)
    {
        var kind = new ParticleKind();
        int number = 0;
        foreach (var line in Encoding.UTF8.GetString(file).Split('\n', StringSplitOptions.TrimEntries))
        {
            number++;
            if (line == "") continue;
            try { kind.Take(line.Split(' ', 2)); }
            catch (Exception e) when (e is FormatException or FileNotFoundException) { Log.Error($"{path}:{number}: {e.Message}"); }
        }
        return kind;
    }

    void Take(string[] words)
    {
        if (words is ["pictures", var names]) Pictures.AddRange(names.Split(' ').Select(Picture.Parse));
        else if (LayoutMember.Find(typeof(ParticleKind), words[0]) is { } member)
            member.Set(this, Values.Parse(member.Type, words.ElementAtOrDefault(1) ?? "true"));
        else throw new FormatException($"particles have no '{words[0]}'");
    }

    /// Shared by all particles of this kind.
    internal Task<ParticleSheet> SheetFor(float scale)
    {
        if (drawing is not { } last || last.Scale != scale) drawing = last = new(scale, ParticleSheet.Make(this, scale));
        return last.Sheet;
    }
}
