namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.GUI;

/// Announces that the next at-bat, a duel, may turn the game.
public sealed class TurningAnimationController : CharacterAnimationController
{
    public void SetOffenseTrigger() => SetTriggerDelay("Offense");
    public void SetDefenseTrigger() => SetTriggerDelay("Defense");

    /// Stays visible until the duel is there. Otherwise the field would appear for a moment.
    protected override void OnSceneOver()
    {
        if (World.Drawn) World.StillUntil = World.RealTime + StillPicture.Longest;
    }
}
