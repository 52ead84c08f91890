namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;

/// Scenes that are shown while the at-bat goes on. The speed is fixed until the last one is over.
sealed class SideScenes(Sequence sequence) : IDisposable
{
    readonly List<(Libretto Libretto, IWait End)> playing = [];
    IDisposable? held;

    public bool Any => playing.Count > 0;

    /// <param name="holdsResult">Shows no result until <see cref="ShowResults"/>.</param>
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
        // A scene that has failed counts as ended, whatever its libretto says.
        while (playing.Exists(scene => !scene.End.Done && !reached(scene.Libretto))) yield return null;
    }

    public void ShowResults() => Hold();

    /// Lets the ball fly; scoring runners wait for their scene.
    public IEnumerator ShowFlight()
    {
        Hold(Libretto.StageState.Score, Libretto.StageState.Trust);
        yield return Until(scene => scene.IsPast(Libretto.StageState.Result));
    }

    void Hold(params Libretto.StageState[] states) => playing.ForEach(scene => scene.Libretto.Held = states);

    /// A girl's picture covers the text at the lower edge, or is about to.
    public bool HideWords => playing.Exists(scene => !scene.End.Done && !scene.Libretto.IsPast(Libretto.StageState.Result));

    /// A girl's picture is still coming in, so the result mustn't be shown yet.
    public bool HoldsResult => playing.Exists(scene => !scene.End.Done && !scene.Libretto.HasToldResult);

    public IEnumerator End()
    {
        ShowResults();
        yield return Until(libretto => libretto.IsCompleted);
        if (Any) yield return null;     // a scene may be skipped before the spectators have reacted
        Dispose();
    }

    public void Dispose()
    {
        ShowResults();
        held?.Dispose();
        held = null;
    }
}
