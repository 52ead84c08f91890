/*
 * Turns the motion names used on the field into the art and timing that draw them: a fixed table
 * holds one record per name, and a lookup hands out the record for a given girl. FigurePlace does
 * that lookup twice, when it has workers draw a coming motion and when it poses her, so both calls
 * have to use the same name for the prepared picture to fit. A Length above zero makes FigurePlace
 * start a clock and move her share from From to 1; with zero it gives no share, and From has no
 * effect. The records can't change once built, so figures may share them.
 */
namespace Quorvin.Match.Game.Play;

/// How small figures perform a motion of the field.
/// <param name="Frames">A motion or a single pose of the art kit.</param>
/// <param name="Length">The share of the wait that it takes. Repeated motions have none.</param>
/// <param name="From">The share that she has already done before that wait.</param>
/// <param name="Mirrored">Null if it depends on her hand.</param>
/// <param name="Watches">Whether she turns her head towards the action.</param>
/// <param name="LooksUp">Whether the action is in the sky.</param>
/// <param name="Rejoices">Whether each girl celebrates in her own way.</param>
public sealed record FigureMotion(string Frames, string? Wear = null, bool Repeats = true, float Length = 0, float From = 0,
    string Expression = "normal", bool? Mirrored = null, bool Watches = false, bool LooksUp = false, bool Rejoices = false)
{
    /// <summary>
    /// Cap and Helmet are values for Wear, Earnest is one for Expression, which is "normal" where
    /// an entry names none. Entries whose frames start with "behind-" leave Wear null, while the
    /// others name their headgear; a new entry should follow the same split.
    /// </summary>
    const string Cap = "cap", Helmet = "helmet", Earnest = "serious";
    /// <summary>
    /// Used as From, so a swing skips its first 0.4 and spreads the remaining 0.6 over its Length.
    /// For BatterSwing, with a Length of 0.16, the share is 0.4 when the pose begins, 0.7 after
    /// 0.08 of the wait and 1 after 0.16. A higher value leaves less of the swing for the same
    /// time, which makes it look slower.
    /// </summary>
    const float HitsBall = 0.4f; // the ball leaves the bat at once

    /// <summary>
    /// Some keys are put together at run time, so a search for the full name may not find their
    /// use. Figures joins "Catcher" or "Defense" to the name of a DefenseMotion value, and
    /// "Defense" or "LeftHander" to "Stretch" or "Reaches" and a side. A new or renamed
    /// DefenseMotion value therefore needs an entry under both prefixes. Left-handers get the
    /// opposite frames with the same Mirrored: DefenseStretchLeft takes "first-right",
    /// LeftHanderStretchLeft "first-left". The Lengths of the catcher's throws match the moments at
    /// which "CatcherWatches" follows, so change them together. A key entered twice silently keeps
    /// the later entry.
    /// </summary>
    static readonly Dictionary<string, FigureMotion> All = new()
    {
        ["PitcherPosture"] = new("pitch-1", Cap, Watches: true),
        ["PitcherPitch"] = new("pitch-plate", Cap, Length: 0.6f),
        ["DefensePosture"] = new("wait", Cap, Watches: true),
        ["DefenseWithFist"] = new("wait-fist", Cap, Watches: true),
        ["DefenseAtEase"] = new("wait-hip", Cap, Watches: true),
        ["DefenseReady"] = new("wait-toes", Cap, Expression: Earnest, Watches: true),
        ["DefenseTurns"] = new("behind-wait-turned"),
        ["DefensePoints"] = new("behind-wait-point"),
        ["DefenseChasesLeft"] = new("behind-chase", Mirrored: true),
        ["DefenseChasesRight"] = new("behind-chase", Mirrored: false),
        ["DefenseRunLeft"] = new("run-glove", Cap, Expression: Earnest, Mirrored: true),
        ["DefenseRunRight"] = new("run-glove", Cap, Expression: Earnest, Mirrored: false),
        ["DefenseDiveLeft"] = new("catch-dive-miss", Cap, Expression: "surprised", Mirrored: true),
        ["DefenseDiveRight"] = new("catch-dive-miss", Cap, Expression: "surprised", Mirrored: false),
        ["DefenseCatchDiveLeft"] = new("catch-dive", Cap, Expression: Earnest, Mirrored: true),
        ["DefenseCatchDiveRight"] = new("catch-dive", Cap, Expression: Earnest, Mirrored: false),
        ["DefenseBendsDown"] = new("catch-low-miss", Cap, Expression: Earnest),
        ["DefenseReachesLeft"] = new("first-right-miss", Cap, Expression: Earnest, Mirrored: false),
        ["DefenseReachesRight"] = new("first-left-miss", Cap, Expression: Earnest, Mirrored: true),
        ["LeftHanderReachesLeft"] = new("first-left-miss", Cap, Expression: Earnest, Mirrored: false),
        ["LeftHanderReachesRight"] = new("first-right-miss", Cap, Expression: Earnest, Mirrored: true),
        ["DefenseStretchLeft"] = new("first-right", Cap, Expression: Earnest, Mirrored: false),
        ["DefenseStretchRight"] = new("first-left", Cap, Expression: Earnest, Mirrored: true),
        ["LeftHanderStretchLeft"] = new("first-left", Cap, Expression: Earnest, Mirrored: false),
        ["LeftHanderStretchRight"] = new("first-right", Cap, Expression: Earnest, Mirrored: true),
        ["DefenseCatchGrounder"] = new("catch-low", Cap, Expression: Earnest),
        ["DefenseCatchLiner"] = new("catch-jump", Cap, Expression: Earnest),
        ["DefenseCatchFly"] = new("catch", Cap, Expression: Earnest),
        ["DefenseCatchLeftside"] = new("catch-side", Cap, Expression: Earnest),
        ["DefenseCatchRightside"] = new("catch-cross", Cap, Expression: Earnest),
        ["DefenseCantCatchPosture"] = new("wait-up", Cap, Expression: "surprised", Watches: true, LooksUp: true),
        ["DefenseCantCatchGrounder"] = new("catch-low-miss", Cap, Expression: "surprised"),
        ["DefenseCantCatchLiner"] = new("catch-jump-miss", Cap, Expression: "surprised"),
        ["DefenseCantCatchFly"] = new("catch-miss", Cap, Expression: "surprised"),
        ["DefenseCantCatchLeftside"] = new("catch-side-miss", Cap, Expression: "surprised"),
        ["DefenseCantCatchRightside"] = new("catch-cross-miss", Cap, Expression: "surprised"),
        ["DefenseSetsLeft"] = new("pickoff-right-1", Cap, Expression: Earnest, Mirrored: true),
        ["DefenseSetsRight"] = new("pickoff-right-1", Cap, Expression: Earnest, Mirrored: false),
        ["DefenseThrowLeft"] = new("thrown-right", Cap, Expression: Earnest, Mirrored: true),
        ["DefenseThrowRight"] = new("thrown-right", Cap, Expression: Earnest, Mirrored: false),
        ["DefenseTouchGloveLeft"] = new("catch-tag", Cap),
        ["DefenseTouchGloveRight"] = new("catch-tag-cross", Cap),
        ["DefenseFist"] = new("pitch-won", Cap, Expression: "laugh"),
        ["DefenseCheer"] = new("cheer", Cap, Expression: "laugh", Rejoices: true),
        ["CatcherPosture"] = new("behind-wait"),
        ["CatcherWatches"] = new("behind-up"),
        ["CatcherCatchGrounder"] = new("behind-catch-low"),
        ["CatcherCatchLiner"] = new("behind-catch-fly"),
        ["CatcherCatchFly"] = new("behind-catch-fly"),
        ["CatcherCatchLeftside"] = new("behind-catch-low"),
        ["CatcherCatchRightside"] = new("behind-catch-low"),
        ["CatcherCantCatchPosture"] = new("behind-wait"),
        ["CatcherCantCatchGrounder"] = new("behind-catch-low-miss"),
        ["CatcherCantCatchLiner"] = new("behind-catch-fly-miss"),
        ["CatcherCantCatchFly"] = new("behind-catch-fly-miss"),
        ["CatcherCantCatchLeftside"] = new("behind-catch-low-miss"),
        ["CatcherCantCatchRightside"] = new("behind-catch-low-miss"),
        ["CatcherHasPitch"] = new("behind-catch"),
        ["CatcherThrow"] = new("behind-throw", Length: Story.CatcherThrows),
        ["CatcherThrowsOut"] = new("behind-throw", Length: Story.BallIsThrown - Story.ThrowerSets),
        ["PitcherFollowsThrough"] = new("behind-chase-1"),
        ["CatcherAwaitsPitch"] = new("catch-low-miss", "mask", Expression: Earnest),
        ["CatcherShowsPitch"] = new("catch-low", "mask", Expression: Earnest),
        ["BatterMeetsPitch"] = new("swing-1", Helmet, Expression: Earnest),
        ["BatterFromLeft"] = new("walk-bat", Helmet, Mirrored: false),
        ["BatterFromRight"] = new("walk-bat", Helmet, Mirrored: true),
        ["BatterBackLeft"] = new("walk-bat", Helmet, Expression: "sad", Mirrored: true),
        ["BatterBackRight"] = new("walk-bat", Helmet, Expression: "sad", Mirrored: false),
        ["BatterOnDeck"] = new("bat", Helmet, Watches: true),
        ["BatterRestsLeft"] = new("walk-bat-2", Helmet, Mirrored: false),
        ["BatterRestsRight"] = new("walk-bat-2", Helmet, Mirrored: true),
        ["BatterPractices"] = new("swing", Helmet, Repeats: false),
        ["BatterPosture"] = new("behind-bat"),
        ["BatterBeginsSwing"] = new("behind-swing-1"),
        ["BatterSwing"] = new("behind-swing", Length: 0.16f, From: HitsBall),
        ["BatterMiss"] = new("behind-swing", Length: 0.14f, From: HitsBall),
        ["BatterSwingInVain"] = new("behind-swing", Length: 0.4f, From: HitsBall),
        ["BatterBuntPosture"] = new("behind-bat-bunt-1"),
        ["BatterBunt"] = new("behind-bunt", Length: 0.04f),
        ["RunnerLeadLeft"] = new("lead", Helmet, Mirrored: true),
        ["RunnerLeadRight"] = new("lead", Helmet, Mirrored: false),
        ["RunnerAway"] = new("behind-run"),
        ["RunnerLeft"] = new("run", Helmet, Mirrored: true),
        ["RunnerRight"] = new("run", Helmet, Mirrored: false),
        ["RunnerReachesFirst"] = new("run-reach", Helmet, Expression: Earnest, Mirrored: false),
        ["RunnerSlideLeft"] = new("slide", Helmet, Mirrored: true),
        ["RunnerSlideRight"] = new("slide", Helmet, Mirrored: false),
        ["RunnerOut"] = new("droop", Helmet, Expression: "sad", Watches: true),
        ["RunnerReturn0"] = new("cheer", Helmet, Expression: "laugh", Rejoices: true),
        ["MateRunsLeft"] = new("run", Cap, Expression: "laugh", Mirrored: true),
        ["MateRunsRight"] = new("run", Cap, Expression: "laugh", Mirrored: false),
        ["MateClaps"] = new("clap", Cap, Expression: "laugh"),
    };

    /// Raises dust where a player throws herself to the ground.
    public bool IsOnGround => Frames is "slide" or "catch-dive-miss";

    /// <summary>
    /// An unknown name throws a KeyNotFoundException, so a misspelled motion shows up only when it
    /// is first rehearsed or posed. The girl matters only for entries that rejoice, "DefenseCheer"
    /// and "RunnerReturn0": they come back as a copy whose Frames are her own joy, while headgear
    /// and expression stay as in the table. The copy leaves the shared entry alone; writing her
    /// frames into the table would give them to the next girl, too. Other names return the table's
    /// own record.
    /// </summary>
    public static FigureMotion Of(string name, ICharacter girl) => All[name] is { Rejoices: true } joy ? joy with { Frames = Feelings.JoyOf(girl) } : All[name];
}
