/*
 * Builds the layouts of standing figures in memory when they are asked for. Serve adds one
 * instance to ContentFiles.Sources, and Open then answers each path: a figure's layout is written
 * by Write for the person and outfit that its digits select, and a face definition of any number
 * leads to the one shared faces.json. Other paths get null.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Quorvin.Characters;

namespace Quorvin.UniqueCharacter;

/// The templates of all standing girls, and their default faces. The first digit of a template is 1, followed by the numbers of the girl and her clothes.
sealed partial class StandingTemplates : IContentSource
{
    const string Faces = "data/UniqueCharacter/faces.json";

    static readonly string[] Outfits = ["summer", "school", "track"];

    // Indexed by the numbers of the faces.
    static readonly string[] Expressions = ["normal", "blink", "sad", "shy", "laugh", "serious", "surprised"];

    [StartUp(StartUp.BeforeFirstScene)]
    static void Serve()
    {
        // The check keeps a repeated call from adding a second instance.
        if (!ContentFiles.Sources.Any(source => source is StandingTemplates)) ContentFiles.Sources = ContentFiles.Sources.Add(new StandingTemplates());
    }

    /// <summary>
    /// For example, chara10201.xml asks for person 02 and outfit 01, "school". An outfit number
    /// above 02, or a person whom the kit doesn't have, gives null.
    /// </summary>
    public Stream? Open(string path)
    {
        if (FaceFile().IsMatch(path)) return ContentFiles.Open(Faces);
        if (Girl().Match(path) is not { Success: true } girl) return null;
        string person = PersonIds.Of(Number(girl.Groups[1]));
        return CharacterStudio.Game.Kit.Find(person) != null && Outfits.ElementAtOrDefault(Number(girl.Groups[2])) is { } outfit
            ? new MemoryStream(Encoding.UTF8.GetBytes(Write(person, outfit)))
            : null;
    }

    static int Number(Capture digits) => int.Parse(digits.ValueSpan, CultureInfo.InvariantCulture);

    static string Write(string person, string outfit)
    {
        var faces = Expressions.Select((expression, i) =>
        {
            // Only the first face starts active. The names count from 1 in the order of
            // Expressions, so "laugh" at index 4 becomes face005, and reordering that array would
            // change what a face number shows.
            string active = i == 0 ? "true" : "false", pose = expression == "laugh" ? "wave" : "rest";
            return $"""<LiveFigure name="face{i + 1:000}" active="{active}" person="{person}" outfit="{outfit}" """
                + $"""expression="{expression}" pose="{pose}" target="false" />""";
        });
        return $"""<Object size="1140x1520"><Object name="body01">{string.Concat(faces)}</Object></Object>""";
    }

    public IEnumerable<string> List(string folder) => [];

    [GeneratedRegex(@"^layouts/Episode/CharaPrefab/chara1(\d{2})(\d{2})\.xml$")]
    private static partial Regex Girl();

    [GeneratedRegex(@"^data/UniqueCharacter/unique_face_voice_define_\d{3}\.json$")]
    private static partial Regex FaceFile();
}
