using Quorvin.Characters;

namespace Quorvin.Dirarorev;

/// Lets whoever speaks be heard, and moves her mouth: on the stage, or in the picture at the window.
public sealed class DramaVoices : Component
{
    const double SyllableTime = 0.17, OpenTime = 0.09;

    // Nobody waits until a whole line has been read aloud.
    const int SpokenLetters = 22;

    Person? speaker;

    /// A new line of the one whose name is at the window.
    public void Say(string line)
    {
        MoveMouths(false);
        string name = DirarorevManager.I!.CurrentSpeaker;
        speaker = name == "" ? null : CharacterStudio.Game.Kit.People.Values.FirstOrDefault(person => name == person.Name || name == person.Latin);
        if (speaker == null) return;
        // Its last sign makes the melody.
        string spoken = line.Length > SpokenLetters ? line[..SpokenLetters] + line[^1] : line;
        AudioManager.I.PlayVoiceLine(speaker.Id, spoken, OnStage?.Mood ?? Mood.Calm);
    }

    StageFigure? OnStage => DirarorevManager.I?.rootObject?.AllInChildren<StageFigure>().Find(figure => figure.Person == speaker?.Id);

    protected override void OnFrame()
    {
        if (speaker == null) return;
        bool speaks = AudioManager.I.IsAnyVoicePlaying();
        MoveMouths(speaks && World.Time % SyllableTime < OpenTime);
        if (!speaks) speaker = null;
    }

    void MoveMouths(bool open)
    {
        if (speaker == null) return;
        if (OnStage is { } figure) figure.MouthOpen = open;
        else if (CommonDef.FindByRoot(CommonDef.MessageWindowAsset)?.Get<MessageWindow>() is { } window) window.MouthOpen = open;
    }
}
