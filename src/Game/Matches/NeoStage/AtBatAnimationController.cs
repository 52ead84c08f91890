namespace Quorvin.Match.Animation.NeoStage;

using Quorvin.Model;

/// A scene about one play. Its animation has a state for each kind of play.
public sealed class AtBatAnimationController : CharacterAnimationController
{
    /// The runner who slides into a base on a bunt, or home.
    [Layout] readonly CharacterImage? buntRunner;

    public void SetOffenseTrigger() => SetTriggerDelay("Offense");
    public void SetBeatenTrigger() => SetTriggerDelay("Beaten");
    public void SetFinePlayTrigger() => SetTriggerDelay("FinePlay");
    public void SetNicePitchTrigger() => SetTriggerDelay("NicePitch");
    public void SetCaughtStealingTrigger() => SetTriggerDelay("CaughtStealing");
    public void SetStolenBaseTrigger() => SetTriggerDelay("StolenBase");
    public void SetGrounderCatchTrigger() => SetTriggerDelay("GrounderCatch");
    public void SetJumpingCatchCatchTrigger() => SetTriggerDelay("JumpingCatch");

    /// For a play that helped the other side: the scene gets that side's color, and our girl has no glow.
    public void SetInVain()
    {
        Object.Find("inVain")?.Active = true;
        foreach (var place in Object.AllInChildren<CharacterImage>(inactive: true)) place.Object.Find("shine")?.Active = false;
    }

    public void SetBunt(ICharacter runner)
    {
        buntRunner?.SetCharacter(runner);
        SetTriggerDelay("Bunt");
    }
}
