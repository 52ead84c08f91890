namespace Quorvin.Match.Game.Sequence;

/// Shows the way of the ball for the current at-bat, and what became of it.
public sealed class HitBall : Component
{
    public void ShowTrajectory()
    {
        var data = Get<Sequence>()!.Data;
        if (data.GetCurrentAtBat() is { } atBat && Context.GameSequence.LittleCharacter is { } figures)
            Context.GameSequence.HitBall?.Set(atBat, figures, data.IsPlayerTurn);
    }

    public void HideTrajectory() => Context.GameSequence.HitBall?.Leave();
}
