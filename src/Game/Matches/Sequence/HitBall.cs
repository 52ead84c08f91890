namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// Shows the way of the ball for the current at-bat.
public sealed class HitBall : Component
{
    public void ShowTrajectory()
    {
        var data = Get<Sequence>()!.Data;
        if (data.GetCurrentAtBat() is not { } atBat || atBat.IsStealBase()) return;
        var fielders = Data.defensePositions.Select(position => (position, Member: data.GetCurrentDefense(position)))
            .Where(at => at.Member != null).ToDictionary(at => at.position, at => at.Member!);
        Context.GameSequence.HitBall?.Set(atBat, fielders, data.IsPlayerTurn);
    }

    public void HideTrajectory() => Context.GameSequence.HitBall?.Object.Active = false;
}
