using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;
using Quorvin.Characters;
using Quorvin.Model.Master;

namespace Quorvin.Manager;

/// Makes the cue sheets of the voices. They have no files: everybody says her lines in a voice of her own, without words.
public sealed partial class VoiceSheets
{
    static readonly JsonSerializerOptions Json = new(JsonSerializerOptions.Web) { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly Dictionary<string, string[]> people;
    readonly List<string[]> voices;
    readonly Dictionary<(int Profile, int Sound, int Cue), string> serifs;
    readonly Dictionary<string, ILookup<int, string>> lines;

    /// <param name="read">Gives the tables of the content by their paths.</param>
    /// <param name="language">The column of the lines: "ja" or "en".</param>
    public VoiceSheets(Func<string, Csv> read, string language)
    {
        people = Fields("sound/speakers/people.csv").ToDictionary(fields => fields[0]);
        voices = Fields("sound/speakers/lines.csv");
        serifs = MasterTableFile.Read<CharacterSerifInVoice>(read("master/CharacterSerifInVoice.csv"))
            .ToDictionary(row => (row.characterProfileId, row.soundId, row.cueId), row => row.serif);
        lines = voices.Select(voice => voice[1].Split(' ')[0]).Distinct().ToDictionary(file => file, Lines);

        List<string[]> Fields(string path) => read(path).Rows.ConvertAll(row => row.Fields);

        ILookup<int, string> Lines(string file)
        {
            var table = read($"story/lines/{file}.csv");
            int column = Array.IndexOf(table.Columns, language);
            return table.Rows.ToLookup(row => int.Parse(row.Fields[1], CultureInfo.InvariantCulture), row => row.Fields[column]);
        }
    }

    /// The sheets of everybody who has lines.
    public IEnumerable<string> Names => lines.Values.First().Select(person => person.Key).SelectMany(NamesOf);

    public static string[] NamesOf(int profileId) =>
        [AudioManager.GetSystemVoiceAcbFile(profileId), AudioManager.GetProfileVoiceAcbFile(profileId), AudioManager.GetCardVoiceAcbFile(profileId)];

    /// The "cues.json" of a sheet; null when it is none of a voice.
    public byte[]? Write(string name)
    {
        var match = SheetName().Match(name);
        if (!int.TryParse(match.Groups[2].ValueSpan, CultureInfo.InvariantCulture, out int id)) return null;
        var (kind, prefix, sound) = match.Groups[1].Value switch
        {
            "system_voice_profile" => ("system_", $"system_voice_{id:d3}_", -1),
            "voice_profile" => ("voice_", $"profile_{id:d3}_voice_", 0),
            _ => ("voice_", $"character_{id:d6}_voice_", id),
        };
        // Rivals say no more than what is written for their cards.
        bool talks = lines.Values.First().Contains(id);
        // A "profile_" line takes the place of the "voice_" before it, which her cards keep.
        var spoken = voices.Where(voice => voice[0].StartsWith(kind) || sound == 0 && voice[0].StartsWith("profile_"))
            .Where(voice => talks || serifs.ContainsKey((id, sound, CueOf(voice))))
            .GroupBy(CueOf).Select(same => same.Last()).ToList();
        if (spoken.Count == 0) return null;
        string[] person = people[PersonIds.Of(id)];
        return JsonSerializer.SerializeToUtf8Bytes(spoken.ToDictionary(voice => $"{prefix}{CueOf(voice):000}", voice => new
        {
            Speaker = person[1],
            Pitch = float.Parse(person[2], CultureInfo.InvariantCulture),
            Mood = voice[2],
            Text = serifs.GetValueOrDefault((id, sound, CueOf(voice))) ?? Line(voice[1], id),
        }), Json);
    }

    static int CueOf(string[] voice) => int.Parse(voice[0].AsSpan(voice[0].IndexOf('_') + 1), CultureInfo.InvariantCulture);

    /// "home" is her first line there, "home 2" the second. Not everybody has a worry to tell.
    string Line(string place, int id) => place.Split(' ') is [var file, var number]
        ? lines[file][id].ElementAt(int.Parse(number, CultureInfo.InvariantCulture) - 1)
        : lines[place][id].FirstOrDefault() ?? "";

    [GeneratedRegex("^(system_voice_profile|voice_profile|voice_character)_([0-9]+)$")]
    private static partial Regex SheetName();
}
