using System.Globalization;

namespace Quorvin.Manager;

/// Lines that no cue sheet knows, each in the wordless voice of its speaker.
public sealed partial class AudioManager
{
    const string SpeakersPath = "sound/speakers/people.csv";

    readonly Lazy<Dictionary<string, (string Speaker, float Pitch)>> speakers = new(() =>
    {
        using var file = ContentFiles.Open(SpeakersPath);
        return file == null ? []
            : Csv.Read(file).Rows.ToDictionary(row => row.Fields[0], row => (row.Fields[1], float.Parse(row.Fields[2], CultureInfo.InvariantCulture)));
    });

    /// The person goes by her id in the art kit. Silent for those without a voice.
    public void PlayVoiceLine(string person, string line, Mood mood)
    {
        if (speakers.Value.TryGetValue(person, out var voiceOf)) voice.Speak(voiceOf.Speaker, line, mood, voiceOf.Pitch);
    }
}
