namespace Quorvin.Match.Game.Play;

using Quorvin.Match.Data;
using Quorvin.Match.Game.Sequence;

/// What happens when while a play is shown, as shares of the wait after the stroke: the ball flies, somebody deals with it, all run on.
static class Story
{
    public const float BallArrives = 0.375f, HomeRunLands = 0.6f, HomeRunIsCheered = 0.8f, BallIsThrown = 0.56f,
        RelayArrives = 0.65f, ThrowArrives = 0.74f, LateThrowArrives = 0.9f, FieldersReturn = 0.8f, BatterHasMissed = 0.22f, BatterLeaves = 0.45f;

    /// So long before the ball is there somebody bends down or stretches for it. Once she has it, she takes aim.
    public const float AwaitsBall = 0.1f, ThrowerSets = 0.45f;

    /// She was out at first base, and has run on over it.
    public const float IsPastFirst = 0.95f;

    /// Of a ball that has rolled to the fence: the fielder gets up, and has it.
    public const float Chases = 0.46f, IsThrownIn = 0.74f;

    /// To a ball that is over their heads.
    public const float FieldersTurn = 0.06f;

    /// She has let the bat go.
    public const float BatterIsOff = 0.25f;

    public const float CatcherGetsUp = 0.58f;

    /// At a runner who steals, in a wait of its own.
    public const float CatcherThrows = 0.4f;

    /// Of the pitch before it.
    public const float BatterSwings = 0.78f;

    /// Units in which a batter walks up.
    public const int StepsIn = 140;

    /// When those who don't play have come to the plate.
    public const float MatesAreThere = 0.58f;

    /// The scene about a home run shows the ball. Then she trots home, and her mates come out.
    public const float HomeRunIsSeen = 0.4f;

    public const float RunnersArrive = 0.86f;

    const float RunnersStart = 0.08f, BatterStarts = 0.19f, RunnersHurry = 0.6f, FirstPart = 0.26f, BetweenRunners = 0.08f;

    /// When everybody can see what became of it. A ball on the ground has to be thrown before anybody is out.
    public static float EndOf(IUsableAtBat atBat) => !atBat.IsBat() ? 0 : atBat.IsHomeRun() ? HomeRunLands
        : atBat.IsCaughtBattingOut() && atBat.Ballistic?.Angle == Ballistic.AngleEnum.Grounder ? ThrowArrives : BallArrives;

    /// When it can be told. How far a long hit leads, and whether a throw comes too late, is only seen when the runner is there.
    public static float TellingOf(IUsableAtBat atBat) =>
        atBat.IsDouble() || atBat.IsTriple() || atBat.IsInfieldHit() || atBat.IsSacrificefly() ? RunnersArrive : EndOf(atBat);

    /// When a scene may lie over the field: whoever scores has been seen, and the fireworks for a home run. The last steps of a run that
    /// wins the match belong to its scene.
    public static float WordsFor(IUsableAtBat atBat) =>
        atBat.IsHomeRun() ? HomeRunIsCheered : atBat.IsWalkOff() ? ThrowArrives : atBat.IsOffenceScored() ? RunnersArrive : TellingOf(atBat);

    /// How much of her way a runner has behind her. She sees what the ball does, then she hurries; for a long way there is no time to wait.
    /// <param name="swings">She has hit the ball, and has to let the bat go round first.</param>
    /// <param name="followers">They come home one after the other.</param>
    public static float Run(Beat play, bool swings, int bases, int followers)
    {
        float first = FirstPart * (1 + bases) / 2, earlier = BetweenRunners * followers;
        return first * play.Within(Start(swings), RunnersHurry - earlier) + (1 - first) * play.Within(RunnersHurry - earlier, RunnersArrive - earlier);
    }

    /// The same for somebody who is out then.
    public static float RunUntil(Beat play, bool swings, float end) => play.Within(Start(swings), end);

    static float Start(bool swings) => swings ? BatterStarts : RunnersStart;
}
