using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Lets whoever speaks be heard, and moves her mouth: on the stage, or in the picture at the window.
public sealed class DramaVoices : Component
{
    string? speaker, lastSpeaker;

    /// A new line, of nobody when it has no voice.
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
