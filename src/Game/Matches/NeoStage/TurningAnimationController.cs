namespace Quorvin.Match.Animation.NeoStage;

/// The game may turn with the next batter.
public sealed class TurningAnimationController : CharacterAnimationController
{
    public void SetOffenseTrigger() => SetTriggerDelay("Offense");
    public void SetDefenseTrigger() => SetTriggerDelay("Defense");
}
