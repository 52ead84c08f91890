
/*
 * Plays the champion's story whenever the object is enabled, with its own music, and cleans up
 * when the story ends. GloriousHistory must be set before enabling; without it the object hides
 * itself again at once, and OnComplete isn't called.
 */
namespace Quorvin.Scene.Competition;

/// Shows a champion's history once, on top of everything. Afterwards the previous music continues.
public sealed class CompetitionGloriousHistoryPresenter : Component
{
    const int BgmId = 68;

    string beforeBgmName = "";

    [Layout] readonly CompetitionGloriousHistoryController story = null!;

    public CompetitionGloriousHistory? GloriousHistory { get; set; }
    public Action? OnComplete { get; set; }

    protected override void OnCreated() => story.OnEnd += End;

    protected override void OnEnabled()
    {
        if (GloriousHistory == null)
        {
            Object.Active = false;
            return;
        }
        // Has to be read before the story's music starts, or End would bring back the wrong track.
        beforeBgmName = AudioManager.I.CurrentBgmName;
        AudioManager.I.PlayBgm(BgmId);
        story.SetGloriousData(GloriousHistory);
    }

    public void End()
    {
        Object.Active = false;
        // If no music was playing by name, there is nothing to go back to and the story's track is
        // just stopped.
        if (beforeBgmName == "") AudioManager.I.StopBgm();
        else AudioManager.I.PlayBgm(beforeBgmName);
        OnComplete?.Invoke();
    }
}
