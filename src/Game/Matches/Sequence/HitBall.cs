namespace Quorvin.Match.Game.Sequence;

/// Shows the way of the ball for the current at-bat, what became of it, and what the stand thinks of that.
public sealed class HitBall : Component
{
    public void ShowTrajectory()
    {
        var data = Get<Sequence>()!.Data;
        if (data.GetCurrentAtBat() is not { } atBat) return;
        Context.GameSequence.Stand?.Answer(atBat);
        if (Context.GameSequence.LittleCharacter is { } figures) Context.GameSequence.HitBall?.Set(atBat, figures, data.IsPlayerTurn);
    }

    public void HideTrajectory() => Context.GameSequence.HitBall?.Leave();
}
