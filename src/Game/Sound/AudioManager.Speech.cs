namespace Quorvin.Manager;

/// Plays lines without a cue, each in the wordless voice of its speaker.
public sealed partial class AudioManager
{
    readonly Lazy<Dictionary<string, PersonalVoice>> personalVoices = new(() =>
    {
        using var file = ContentFiles.Open(PersonalVoice.Table);
        return file == null ? [] : PersonalVoice.ReadAll(Csv.Read(file));
    });

    /// Takes the person's id in the art kit. Silent for people without a voice.
    public void PlayVoiceLine(string person, string line, Mood mood)
    {
        if (personalVoices.Value.TryGetValue(person, out var own)) voice.Speak(own.Speaker, line, mood, own.Pitch);
    }
}
