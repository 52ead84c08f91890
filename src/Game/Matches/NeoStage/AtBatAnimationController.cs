namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Model;

/// A scene about one play. Its animation has a way for each kind.
public sealed class AtBatAnimationController : CharacterAnimationController
{
    /// Who slides into a base on a bunt, or home.
    [Layout] readonly CharacterImage? buntRunner;

    public void SetOffenseTrigger() => SetTriggerDelay("Offense");
    public void SetBeatenTrigger() => SetTriggerDelay("Beaten");
    public void SetFinePlayTrigger() => SetTriggerDelay("FinePlay");
    public void SetNicePitchTrigger() => SetTriggerDelay("NicePitch");
    public void SetCaughtStealingTrigger() => SetTriggerDelay("CaughtStealing");
    public void SetStolenBaseTrigger() => SetTriggerDelay("StolenBase");
    public void SetGrounderCatchTrigger() => SetTriggerDelay("GrounderCatch");
    public void SetJumpingCatchCatchTrigger() => SetTriggerDelay("JumpingCatch");

    public void SetBunt(ICharacter runner)
    {
        buntRunner?.SetCharacter(runner);
        SetTriggerDelay("Bunt");
    }
}
