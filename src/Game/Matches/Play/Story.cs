namespace Quorvin.Match.Game.Play;

using Quorvin.Match.Game.Sequence;

/// What happens when while a play is shown, as shares of the wait after the stroke: the ball flies, somebody deals with it, all run on.
static class Story
{
    public const float BallArrives = 0.375f, BallIsThrown = 0.58f, ThrowArrives = 0.76f, RunnersArrive = 0.94f;

    /// Units in which a batter walks up.
    public const int StepsIn = 180;

    const float RunnersStart = 0.08f, RunnersHurry = 0.6f, FirstPart = 0.3f;

    /// How much of her way a runner has behind her. She sees the ball first, then she hurries.
    public static float Run(Beat play) => FirstPart * play.Within(RunnersStart, RunnersHurry) + (1 - FirstPart) * play.Within(RunnersHurry, RunnersArrive);
}
