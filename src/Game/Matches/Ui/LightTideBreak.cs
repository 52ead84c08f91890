namespace Quorvin.Match.Game.Ui;

using System.Collections;
using Quorvin.Match.Animation.NeoStage;

/// Small cards for girls who turn the game, one after the other. A tap on one plays the full scene.
public sealed class LightTideBreak : Component
{
    [Layout] readonly SceneObject[] animParents = null!; // the newest card is in the first
    [Layout] readonly SceneObject outAnimParent = null!, card = null!, rivalCard = null!;
    [Layout] readonly float popSpan = 0.5f;

    readonly Queue<(TideBreaker? Breaker, bool Own)> breaks = [];
    readonly List<LightTideBreakAnimationController> anims = []; // the newest comes first
    bool isPause, isFinish;
    double nextPop;

    protected override void OnCreated() => Context.Displays.LightTideBreak = this;

    protected override void OnFrame()
    {
        if (breaks.Count > 0 && !isPause && !isFinish && World.Time >= nextPop) Show();
    }

    /// <param name="own">For the player's side.</param>
    public void Set(int breakOwnerId, bool own) => breaks.Enqueue((TideBreaker.Find(breakOwnerId, own), own));

    /// If all places are taken, the next card waits until the oldest is about to leave.
    void Show()
    {
        anims.RemoveAll(anim => !anim.Alive());
        if (anims.Count >= animParents.Length && !anims[^1].IsOutState) return;
        nextPop = World.Time + popSpan;
        var (breaker, own) = breaks.Dequeue();
        if (breaker == null)
        {
            Log.Error("No table knows this turn of the tide");
            return;
        }
        anims.Insert(0, (own ? card : rivalCard).Copy<LightTideBreakAnimationController>(animParents[0]));
        for (int i = 1; i < anims.Count; i++) anims[i].SetParent(animParents.ElementAtOrDefault(i) ?? outAnimParent);
        anims[0].SetTideBreak(breaker, () => TideBreakCutIn(breaker, own));
    }

    void TideBreakCutIn(TideBreaker breaker, bool own)
    {
        if (!isFinish && Context.Sequence is { } sequence) sequence.Run(PlayCutIn(StageDirector.GetLibrettoTideBreak(breaker, sequence.CutInParent, own)));
    }

    static IEnumerator PlayCutIn(Libretto libretto)
    {
        using var hold = Speed.Hold();
        yield return libretto.Play();
    }

    /// The cards stop during scenes.
    public void Pause(bool isPause)
    {
        this.isPause = isPause;
        foreach (var anim in anims)
            if (anim.Alive()) anim.Pause(isPause);
    }

    /// Called when the match is over.
    public void Finish()
    {
        isFinish = true;
        foreach (var anim in anims)
            if (anim.Alive()) anim.Leave();
    }
}
