namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;

/// The game may turn with the next batter, in a duel.
public sealed class TurningAnimationController : CharacterAnimationController
{
    public void SetOffenseTrigger() => SetTriggerDelay("Offense");
    public void SetDefenseTrigger() => SetTriggerDelay("Defense");

    /// Stays in sight until the duel stands there, or the field would come back for a moment.
    protected override void OnSceneOver()
    {
        if (World.Drawn) World.StillUntil = World.RealTime + StillPicture.Longest;
    }
}
