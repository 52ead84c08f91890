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

    /// The play has helped the other side, so the scene has its colour, and nothing shines behind ours.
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
