/*
 * Feeds damaged content to the engine and checks what is logged and what is still shown. The test
 * class is itself a content source, with its files in a dictionary, and it collects the log lines
 * in a list. Both are hooked in globally by the constructor and must be taken out again by
 * Dispose.
 */
using System.Text;

namespace Quorvin.Engine;

/// A damaged file causes one line in the log, and the screen works without it.
public sealed class DamageTests : IContentSource, IDisposable
{
    readonly Dictionary<string, string> files = [];
    readonly List<string> log = [];
    /// <summary>
    /// Field initializers run before the constructor's body, so this still holds the writer that
    /// the body replaces.
    /// </summary>
    readonly Action<LogLevel, string> before = Log.Write;
    readonly TestHost host = new();

    public DamageTests()
    {
        // In first place, so that these files are asked for before those of other sources.
        ContentFiles.Sources = ContentFiles.Sources.Insert(0, this);
        Log.Write = (_, line) => log.Add(line);
    }

    public void Dispose()
    {
        ContentFiles.Sources = ContentFiles.Sources.Remove(this);
        Log.Write = before;
        // Pictures are kept beyond one test, so those made from these files must not be met by the
        // next.
        Picture.Forget();
    }

    public Stream? Open(string path) => files.TryGetValue(path, out var text) ? new MemoryStream(Encoding.UTF8.GetBytes(text)) : null;
    public IEnumerable<string> List(string folder) => files.Keys;

    /// <summary>
    /// Forgetting alone must not make a second object for the same content. Only the changed
    /// viewBox gives a new picture, seen by its size of 8.
    /// </summary>
    [Fact]
    public void A_forgotten_picture_comes_back_unless_its_file_has_changed()
    {
        files["art/odd.svg"] = "<svg viewBox='0 0 9 9'/>";
        var shown = Picture.Find("odd");
        Picture.Forget();
        Assert.Same(shown, Picture.Find("odd"));
        files["art/odd.svg"] = "<svg viewBox='0 0 8 8'/>";
        Picture.Forget();
        Assert.Equal(8, Picture.Find("odd")!.Size.X);
    }

    [Theory]
    [InlineData("svg", "<svg viewBox='0 0 9 9'>\n<path d='M0 0h9v9z' fill='blau'/></svg>", "art/odd.svg:2: 'blau' is not a color")]
    [InlineData("svg", "<svg viewBox='0 0 9 9'>\n\n<text>no</text></svg>", "art/odd.svg:3: <text> is left out")]
    [InlineData("svg", "<svg viewBox='0 0 9 9'>\n<path d='M0", "art/odd.svg:2:")]
    [InlineData("svg", "no drawing", "art/odd.svg:1:")]
    [InlineData("png", "no picture", "art/odd.png: this is not a picture")]
    public void A_picture_has_a_stand_in(string kind, string content, string expected)
    {
        files[$"art/odd.{kind}"] = content;
        host.Show("""<Image at="0,0" size="90x90" picture="odd" />""");
        // It is drawn twice with a step between, so a fault told at each drawing would break the
        // Single below.
        using (host.Picture()) { }
        host.Step();
        using (host.Picture()) { }
        Assert.StartsWith(expected, Assert.Single(log));
    }

    [Fact]
    public void Particles_lose_one_value()
    {
        files["particles/odd.txt"] = "pictures ui/fx/petal-1\nbrust 9\nrate 10";
        host.Show("""<Particles kind="odd" />""");
        host.Step(20);
        using (host.Picture()) { }
        Assert.Equal("particles/odd.txt:2: particles have no 'brust'", Assert.Single(log));
        Assert.NotEqual(0, host.World.Scenes.Find<Particles>()!.Count);
    }
}
