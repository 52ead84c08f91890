using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// What one person has said, and how.
public sealed record SpokenLine(string Person, string Text, Mood Mood)
{
    // Nobody waits until a whole line has been read aloud.
    const int SpokenLetters = 22;

    /// Null when the name belongs to nobody with a face.
    public static SpokenLine? By(string speaker, string text)
    {
        var person = speaker == "" ? null : CharacterStudio.Game.Kit.People.Values.FirstOrDefault(person => speaker == person.Name || speaker == person.Latin);
        return person == null ? null
            : new(person.Id, text, StageFigure.Of(person.Id)?.Mood ?? CommonDef.FindByRoot(CommonDef.MessageWindowAsset)?.Get<MessageWindow>()?.Mood
                ?? Mood.Calm);
    }

    // The last sign makes the melody.
    public void Play() => AudioManager.I.PlayVoiceLine(Person, Text.Length > SpokenLetters ? Text[..SpokenLetters] + Text[^1] : Text, Mood);
}
