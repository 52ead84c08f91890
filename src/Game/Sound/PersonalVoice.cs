using System.Globalization;

namespace Quorvin.Manager;

/// The sound of a person's voice: which wordless voice she has, and its pitch.
public sealed record PersonalVoice(string Speaker, float Pitch)
{
    public const string Table = "sound/speakers/people.csv";

    /// Keyed by the ids of the art kit.
    public static Dictionary<string, PersonalVoice> ReadAll(Csv people) =>
        people.Rows.ToDictionary(row => row.Fields[0], row => new PersonalVoice(row.Fields[1], float.Parse(row.Fields[2], CultureInfo.InvariantCulture)));
}
