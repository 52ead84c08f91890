namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;

/// Scenes that play while the at-bat goes on beside them. Until the last one is over nobody changes the speed.
sealed class SideScenes(Sequence sequence) : IDisposable
{
    readonly List<(Libretto Libretto, IWait End)> playing = [];
    IDisposable? held;

    public bool Any => playing.Count > 0;

    /// <param name="holdsResult">Until <see cref="ShowResults"/>.</param>
    public IEnumerator Begin(Libretto? libretto, bool holdsResult = false)
    {
        if (libretto == null) yield break;
        yield return sequence.Pause(5);
        held ??= sequence.Lock();
        if (holdsResult) libretto.Held = [Libretto.StageState.Result];
        playing.Add((libretto, sequence.Run(libretto.Play())));
    }

    public IEnumerator Until(Predicate<Libretto> reached)
    {
        // A scene that has failed has ended, whatever its libretto says.
        while (playing.Exists(scene => !scene.End.Done && !reached(scene.Libretto))) yield return null;
    }

    public void ShowResults() => Hold();

    /// Who comes home waits until she is there.
    public IEnumerator ShowFlight()
    {
        Hold(Libretto.StageState.Score, Libretto.StageState.Trust);
        yield return Until(scene => scene.IsPast(Libretto.StageState.Result));
    }

    void Hold(params Libretto.StageState[] states) => playing.ForEach(scene => scene.Libretto.Held = states);

    /// Somebody's picture lies over what is said at the lower edge, or is about to.
    public bool HideWords => playing.Exists(scene => !scene.End.Done && !scene.Libretto.IsPast(Libretto.StageState.Result));

    /// Somebody's picture still comes in, and what it tells of the play would be known before.
    public bool HoldsResult => playing.Exists(scene => !scene.End.Done && !scene.Libretto.HasToldResult);

    public IEnumerator End()
    {
        ShowResults();
        yield return Until(libretto => libretto.IsCompleted);
        if (Any) yield return null;     // one may be tapped away before the stand has answered
        Dispose();
    }

    public void Dispose()
    {
        ShowResults();
        held?.Dispose();
        held = null;
    }
}
