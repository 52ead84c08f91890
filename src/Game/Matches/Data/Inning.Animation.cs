/*
 * Picks one at-bat of the half-inning and the scene that stands for it. SelectAnimationAtBat tries
 * the first run of the game, then follows separate rules for the player's offence and defence,
 * based on the score at the start of the half. Set stores the at-bat and its scene together. Game
 * then reads the Can properties, which depend on that scene, and writes animationType, so the
 * selection has to run first.
 */
namespace Quorvin.Match.Data;

// Chooses the at-bat that is shown for the half-inning.
public sealed partial class Inning
{
    public AnimationType animationType;
    public AnimationScene animationScene;
    public IUsableAtBat? animationAtBat;

    bool IsAnyHit => animationScene is AnimationScene.HomeRun or AnimationScene.Triple or AnimationScene.Double or AnimationScene.Single;

    public bool CanPickup => animationType == AnimationType.None && (IsAnyHit || animationScene == AnimationScene.Out);
    public bool CanCutin => animationType == AnimationType.None && (isPlayerTurn ? IsAnyHit : animationScene == AnimationScene.Retire);
    /// <summary>
    /// Unlike the other two, this accepts Score, and Retire for either side, but not Out. A scene
    /// of None passes none of the three checks, so such a half-inning gets no animation type.
    /// </summary>
    public bool CanAnnouncement => animationType == AnimationType.None && (IsAnyHit || animationScene is AnimationScene.Score or AnimationScene.Retire);

    public void SelectAnimationAtBat()
    {
        // The first run of the game comes before everything else.
        if (atBats.Count == 0 || SetByResult(atBat => atBat.IsOffenceFirstPoint())) return;
        if (isPlayerTurn) SelectOffenseAnimationAtBat();
        else SelectDefenseAnimationAtBat();
    }

    void SelectOffenseAnimationAtBat()
    {
        if (IsPlayerWinningAtStart)
        {
            if (IsOffenceScored) SetBiggest(atBats, singles: false);
            else SetLast(AnimationScene.Retire);
        }
        else if (SetEqualizedOrReversedAnimationAtBat()) return;
        else if (PointDiffAtStart <= 1) SetCloseGame();
        else if (SetStoppedChance()) return;
        else if (IsOffenceScored) SetFirstScore();
        else SetLast(AnimationScene.Retire);
    }

    void SelectDefenseAnimationAtBat()
    {
        // The player's lead with its sign, while the rival bats: three runs behind gives -3 and
        // ends in the default case.
        int lead = IsPlayerLosingAtStart ? -PointDiffAtStart : PointDiffAtStart;
        switch (lead)
        {
            case 0 or 1:
                if (!SetEqualizedOrReversedAnimationAtBat()) SetCloseGame();
                break;
            case > 1:
                if (SetEqualizedOrReversedAnimationAtBat() || SetStoppedChance()) break;
                // With a lead of 2 to 4, Next(2) picks Retire about half of the time; from 5 on,
                // the scene is None and no random number is drawn.
                if (IsOffenceScored) SetFirstScore();
                else SetLast(lead < 5 && World.Current.Random.Next(2) == 0 ? AnimationScene.Retire : AnimationScene.None);
                break;
            case -1 or -2:
                if (IsOffenceScored) SetBiggest(atBats, singles: false);
                else SetLast(AnimationScene.Retire);
                break;
            default:
                if (IsOffenceScored) SetBiggest(Enumerable.Reverse(atBats), singles: false);
                else SetLast(AnimationScene.None);
                break;
        }
    }

    bool SetEqualizedOrReversedAnimationAtBat() => SetByResult(atBat => atBat.IsOffenceEqualized() || atBat.IsOffenceReversed());

    void SetCloseGame()
    {
        // Reversed, so the latest of several equal hits is taken. EndSituation can't be null,
        // because SelectAnimationAtBat returns early when there are no at-bats.
        if (IsOffenceScored) SetBiggest(Enumerable.Reverse(atBats), singles: true);
        else SetLast(EndSituation!.NumOfBaseRunner > 0 ? AnimationScene.Out : AnimationScene.Retire);
    }

    /// A home run would have tied the game or taken the lead, but no run scored.
    bool SetStoppedChance()
    {
        // Two runs behind, one runner on base makes a tying chance (2 = 1 + 1) and two runners a
        // chance to lead (2 <= 2). At-bats without a saved situation are passed over.
        var stopped = atBats.Find(atBat =>
            atBat.BeforeGameSituation is { } before && (before.IsOffenceEqualChance || before.IsOffenceReversalChance) && !atBat.IsOffenceScored());
        if (stopped != null) Set(stopped, AnimationScene.Out);
        return stopped != null;
    }

    void SetFirstScore() => Set(atBats.Find(atBat => atBat.IsOffenceScored())!, AnimationScene.Score);

    /// The longest hit that brought a run. Of several, the first in this order.
    void SetBiggest(IEnumerable<IUsableAtBat> order, bool singles)
    {
        // The kind of hit goes before the order: after a run on a single, a later double that
        // brings a run still wins. The list must not be empty, as scoring[0] is the fallback, so
        // callers check IsOffenceScored first.
        var scoring = order.Where(atBat => atBat.IsOffenceScored()).ToList();
        var biggest = scoring.Find(AtBatExtensions.IsHomeRun) ?? scoring.Find(AtBatExtensions.IsTriple) ?? scoring.Find(AtBatExtensions.IsDouble)
            ?? (singles ? scoring.Find(AtBatExtensions.IsSingle) : null);
        if (biggest != null) Set(biggest, SceneOf(biggest));
        else Set(scoring[0], AnimationScene.Score);
    }

    void SetLast(AnimationScene scene) => Set(atBats[^1], scene);

    bool SetByResult(Predicate<IUsableAtBat> which)
    {
        if (atBats.Find(which) is not { } atBat) return false;
        Set(atBat, SceneOf(atBat));
        return true;
    }

    void Set(IUsableAtBat atBat, AnimationScene scene) => (animationAtBat, animationScene) = (atBat, scene);

    /// <summary>
    /// A run can also come without a hit, as on a walk with full bases; that at-bat gets Score.
    /// </summary>
    static AnimationScene SceneOf(IUsableAtBat scoring) =>
        scoring.IsHomeRun() ? AnimationScene.HomeRun
        : scoring.IsTriple() ? AnimationScene.Triple
        : scoring.IsDouble() ? AnimationScene.Double
        : scoring.IsSingle() ? AnimationScene.Single
        : AnimationScene.Score;
}
