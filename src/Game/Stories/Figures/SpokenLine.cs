using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// One spoken line, with its speaker and mood.
public sealed record SpokenLine(string Person, string Text, Mood Mood)
{
    // Only the start of a long line is spoken, because the player reads faster.
    const int SpokenLetters = 22;

    /// Null when the name belongs to nobody with a face.
    public static SpokenLine? By(string speaker, string text)
    {
        var person = speaker == "" ? null : CharacterStudio.Game.Kit.People.Values.FirstOrDefault(person => speaker == person.Name || speaker == person.Latin);
        return person == null ? null
            : new(person.Id, text, StageFigure.Of(person.Id)?.Mood ?? CommonDef.FindByRoot(CommonDef.MessageWindowAsset)?.Get<MessageWindow>()?.Mood
                ?? Mood.Calm);
    }

    // The last punctuation mark determines the melody.
    public void Play() => AudioManager.I.PlayVoiceLine(Person, Text.Length > SpokenLetters ? Text[..SpokenLetters] + Text[^1] : Text, Mood);
}
