/*
 * Offers jobs for each language that either render a layout to a PNG or copy a comic or text byte
 * for byte. Jobs only lists the work; drawing, reading and writing happen when a job runs.
 */
using Quorvin.GUI;
using SkiaSharp;

namespace Quorvin.Pack;

/// Files that the game loads like web pages: longer texts, comics, and pictures that are drawn from the layouts below "Web".
sealed class WebPacker(SourceFiles sources, LayoutFiles layouts, string output)
{
    const string Drawn = "Web/";
    const float Frame = 1 / 30f;

    public IEnumerable<Job> Jobs() => Language.All.SelectMany(language => Pictures(language).Concat(Copies(language)));

    /// <summary>
    /// The layout "Web/Map" becomes "Map.png". The key texts join the layout's own sources, because
    /// the picture can show them.
    /// </summary>
    IEnumerable<Job> Pictures(Language language) =>
        from file in layouts.All
        let name = LayoutFiles.NameOf(file)
        where name.StartsWith(Drawn, StringComparison.Ordinal)
        let result = language.Web($"{name[Drawn.Length..]}.png")
        let job = layouts.Job(result, file, _ => Draw(name, language, Path.Combine(output, result)))
        select job with { Sources = [.. job.Sources, .. sources.Below("texts/keys", ".csv")], Results = [result] };

    /// <summary>
    /// The language belongs to the shared Localize.I, so it is set before the layout is fetched and
    /// drawn.
    /// </summary>
    static void Draw(string layout, Language language, string file)
    {
        var world = new World { Patience = TimeSpan.FromSeconds(10) };
        Localize.I.SetLanguage(language.Column);
        var drawn = Layouts.Get(layout).Copy();
        var still = drawn.Get<Still>();
        // Lets animations run before the snapshot: with 0.05 seconds it makes two steps, at 0 and
        // 1/30. Without a Still the comparison with null is false, and the world doesn't step.
        for (float time = 0; time < still?.Seconds; time += Frame) world.Step(Frame);
        using var picture = Renderer.Snapshot(drawn, still?.Scale ?? 1);
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        ResultFile.Write(file, png.ToArray());
    }

    IEnumerable<Job> Copies(Language language)
    {
        // For "en" the mark is ".en.", so "one.en.png" is published as "one.png".
        string mark = $".{language.Code}.";
        foreach (string comic in sources.Below("pages/comics", $"{mark}png"))
            yield return Copy(comic, language.Web($"broadcast_pictures/{Path.GetFileName(comic).Replace(mark, ".")}"));
        // Three segments, as in "pages/en/a.txt", admit only files directly in the language's
        // folder. Deeper ones could share a name and thus a result.
        foreach (string text in sources.Below($"pages/{language.Code}", ".txt").Where(file => file.Split('/').Length == 3))
            yield return Copy(text, language.Web($"assets/static/{Path.GetFileName(text)}"));
    }

    Job Copy(string from, string to) => new(to, [from], _ => ResultFile.Write(Path.Combine(output, to), sources.Bytes(from))) { Results = [to] };
}
