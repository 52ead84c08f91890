namespace Quorvin.Match.Game.Play;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// The timetable of a play, as shares of the wait after the hit: the ball flies, a fielder gets it, the runners run.
static class Story
{
    public const float BallArrives = 0.375f, HomeRunLands = 0.6f, HomeRunIsCheered = 0.8f, BallIsThrown = 0.56f,
        RelayArrives = 0.65f, ThrowArrives = 0.74f, LateThrowArrives = 0.9f, FieldersReturn = 0.8f, BatterHasMissed = 0.22f, BatterLeaves = 0.45f;

    /// How long before the ball arrives the fielder bends down or stretches for it. Then she takes aim.
    public const float AwaitsBall = 0.1f, ThrowerSets = 0.45f;

    /// After an out at first base, the runner has run past it.
    public const float IsPastFirst = 0.95f;

    /// For a ball that has rolled to the fence: the fielder gets up, and later throws it in.
    public const float Chases = 0.46f, IsThrownIn = 0.74f;

    /// When fielders turn towards a ball that flies over them.
    public const float FieldersTurn = 0.06f;

    /// When the batter has dropped the bat and runs.
    public const float BatterIsOff = 0.25f;

    public const float CatcherGetsUp = 0.58f;

    /// For the throw to a base that is being stolen, which has its own wait.
    public const float CatcherThrows = 0.4f;

    /// As a share of the pitch before.
    public const float BatterSwings = 0.78f;

    /// The time in which a batter walks to the plate, in units.
    public const int StepsIn = 140;

    /// When the teammates have reached the plate.
    public const float MatesAreThere = 0.58f;

    /// A home run is shown by its own scene first. Then the batter trots home, and her teammates come out.
    public const float HomeRunIsSeen = 0.4f;

    public const float RunnersArrive = 0.86f;

    const float RunnersStart = 0.08f, BatterStarts = 0.19f, RunnersHurry = 0.6f, FirstPart = 0.26f, BetweenRunners = 0.08f;

    /// When the result of the play is visible. A ground ball has to be thrown before anybody is out.
    public static float EndOf(IUsableAtBat atBat) => !atBat.IsBat() ? 0 : atBat.IsHomeRun() ? HomeRunLands
        : atBat.IsCaughtBattingOut() && atBat.Ballistic?.Angle == Ballistic.AngleEnum.Grounder ? ThrowArrives : BallArrives;

    /// When the result can be announced. For a long hit or a late throw, this has to wait until the runner has reached her base.
    public static float TellingOf(IUsableAtBat atBat) =>
        atBat.IsDouble() || atBat.IsTriple() || atBat.IsInfieldHit() || atBat.IsSacrificefly() ? RunnersArrive : EndOf(atBat);

    /// When a scene may cover the field. Scoring runners and the fireworks for a home run have to be shown first, except for the
    /// last steps of the winning run, which belong to its scene.
    public static float WordsFor(IUsableAtBat atBat) =>
        atBat.IsHomeRun() ? HomeRunIsCheered : atBat.IsWalkOff() ? ThrowArrives : atBat.IsOffenceScored() ? RunnersArrive : TellingOf(atBat);

    /// The share of her way that a runner has covered. She watches the ball first, then she hurries. If the way is long, she
    /// starts at once.
    /// <param name="swings">She has just hit the ball, and has to finish her swing first.</param>
    /// <param name="followers">How many runners score after her.</param>
    public static float Run(Beat play, bool swings, int bases, int followers)
    {
        float first = FirstPart * (1 + bases) / 2, earlier = BetweenRunners * followers;
        return first * play.Within(Start(swings), RunnersHurry - earlier) + (1 - first) * play.Within(RunnersHurry - earlier, RunnersArrive - earlier);
    }

    /// The same for a runner who is out at the end.
    public static float RunUntil(Beat play, bool swings, float end) => play.Within(Start(swings), end);

    static float Start(bool swings) => swings ? BatterStarts : RunnersStart;
}
