using System.Globalization;

namespace Quorvin.Manager;

/// How somebody sounds: which wordless voice speaks for her, and how high.
public sealed record PersonalVoice(string Speaker, float Pitch)
{
    public const string Table = "sound/speakers/people.csv";

    /// By the ids of the art kit.
    public static Dictionary<string, PersonalVoice> ReadAll(Csv people) =>
        people.Rows.ToDictionary(row => row.Fields[0], row => new PersonalVoice(row.Fields[1], float.Parse(row.Fields[2], CultureInfo.InvariantCulture)));
}
