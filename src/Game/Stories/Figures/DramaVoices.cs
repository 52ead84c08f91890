using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Plays the voice of the speaker and moves her mouth, on the stage or in the dialog window.
public sealed class DramaVoices : Component
{
    string? speaker, lastSpeaker;

    /// Starts a new line; a line without a voice belongs to nobody.
    public void Say(SpokenLine? line)
    {
        MoveMouths(false);
        if (line != null && line.Person != lastSpeaker) StageFigure.Of(line.Person)?.Begin();
        speaker = lastSpeaker = line?.Person;
        line?.Play();
    }

    protected override void OnFrame()
    {
        if (speaker == null) return;
        bool speaks = AudioManager.I.IsAnyVoicePlaying();
        MoveMouths(Mouth.Open);
        if (!speaks) speaker = null;
    }

    void MoveMouths(bool open)
    {
        if (speaker == null) return;
        if (StageFigure.Of(speaker) is { } figure) figure.MouthOpen = open;
        else if (CommonDef.FindByRoot(CommonDef.MessageWindowAsset)?.Get<MessageWindow>() is { } window) window.MouthOpen = open;
    }
}
