using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

/// Generates the cue sheets of the voices. They need no files: each line is spoken in the girl's wordless voice.
public sealed partial class VoiceSheets
{
    static readonly JsonSerializerOptions Json = new(JsonSerializerOptions.Web) { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly Dictionary<string, PersonalVoice> people;
    readonly List<Remark> remarks;
    readonly Dictionary<(int Profile, int Sound, int Cue), string> serifs;
    readonly Dictionary<string, ILookup<int, Line>> lines;

    /// <param name="read">Returns a table of the content by its path.</param>
    /// <param name="language">The column of the lines: "ja" or "en".</param>
    public VoiceSheets(Func<string, Csv> read, string language)
    {
        people = PersonalVoice.ReadAll(read(PersonalVoice.Table));
        remarks = read("sound/speakers/lines.csv").Rows.ConvertAll(row => Remark.Of(row.Fields));
        serifs = MasterTableFile.Read<CharacterSerifInVoice>(read("master/CharacterSerifInVoice.csv"))
            .ToDictionary(row => (row.characterProfileId, row.soundId, row.cueId), row => row.serif);
        lines = remarks.Select(remark => remark.File).Distinct().ToDictionary(file => file, Lines);

        ILookup<int, Line> Lines(string file)
        {
            var table = read($"story/lines/{file}.csv");
            int text = Array.IndexOf(table.Columns, language), mood = Array.IndexOf(table.Columns, "mood");
            return table.Rows.ToLookup(row => int.Parse(row.Fields[1], CultureInfo.InvariantCulture), row => new Line(row.Fields[text], row.Fields[mood]));
        }
    }

    /// The sheets of all girls with lines.
    public IEnumerable<string> Names => lines.Values.First().Select(person => person.Key).SelectMany(NamesOf);

    public static string[] NamesOf(int profileId) =>
        [AudioManager.GetSystemVoiceAcbFile(profileId), AudioManager.GetProfileVoiceAcbFile(profileId), AudioManager.GetCardVoiceAcbFile(profileId)];

    /// Generates the "cues.json" of a sheet; null when it isn't a voice sheet.
    public byte[]? Write(string name)
    {
        var match = SheetName().Match(name);
        if (!int.TryParse(match.Groups[2].ValueSpan, CultureInfo.InvariantCulture, out int id)) return null;
        var (kind, prefix, sound) = match.Groups[1].Value switch
        {
            "system_voice_profile" => ("system", $"system_voice_{id:d3}_", -1),
            "voice_profile" => ("voice", $"profile_{id:d3}_voice_", 0),
            _ => ("voice", $"character_{id:d6}_voice_", id),
        };
        // Rivals only have the lines that are written for their cards.
        bool talks = lines.Values.First().Contains(id);
        // A "profile_" line replaces the preceding "voice_" line, which remains for her cards.
        var spoken = remarks.Where(remark => remark.Kind == kind || sound == 0 && remark.Kind == "profile")
            .Where(remark => talks || serifs.ContainsKey((id, sound, remark.Cue)))
            .GroupBy(remark => remark.Cue).Select(same => same.Last()).ToList();
        if (spoken.Count == 0) return null;
        var own = people[PersonIds.Of(id)];
        return JsonSerializer.SerializeToUtf8Bytes(spoken.ToDictionary(remark => $"{prefix}{remark.Cue:000}", remark =>
        {
            var line = serifs.GetValueOrDefault((id, sound, remark.Cue)) is { } serif ? new(serif, "") : LineOf(id, remark);
            return new { own.Speaker, own.Pitch, Mood = line.Mood != "" ? line.Mood : MoodOf(remark, line.Text), line.Text };
        }), Json);
    }

    // Quiet words are never laughed or shouted, and loud ones never have a calm face.
    static string MoodOf(Remark remark, string text) => (remark.Mood, IsLoud(text)) switch
    {
        ("Happy" or "Surprised", false) => "Calm",
        ("Calm", true) => "Happy",
        _ => remark.Mood,
    };

    static bool IsLoud(string text) => text.IndexOfAny(['!', '！']) >= 0 && text[0] is not ('…' or '.' or '(' or '（');

    // Not every girl has this line.
    Line LineOf(int id, Remark remark) => remark.Number is { } number
        ? lines[remark.File][id].ElementAt(number - 1)
        : lines[remark.File][id].FirstOrDefault() ?? new("", "");

    [GeneratedRegex("^(system_voice_profile|voice_profile|voice_character)_([0-9]+)$")]
    private static partial Regex SheetName();

    /// <param name="Mood">Empty when the occasion and the words determine it.</param>
    sealed record Line(string Text, string Mood);

    /// A line that exists for all girls. The texts are in a file of "story/lines": the first one there, or the one with the number.
    sealed record Remark(string Kind, int Cue, string File, int? Number, string Mood)
    {
        /// Parses values such as "voice_004", "home 2", "Calm".
        public static Remark Of(string[] fields)
        {
            string[] name = fields[0].Split('_'), words = fields[1].Split(' ');
            return new(name[0], int.Parse(name[1], CultureInfo.InvariantCulture), words[0],
                words.Length > 1 ? int.Parse(words[1], CultureInfo.InvariantCulture) : null, fields[2]);
        }
    }
}
