/*
 * Plays one of two animations, for a new rank or a new level, and closes with true when it
 * finishes or the player goes back.
 */
using Quorvin.Characters;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Announces that trust has grown, and closes by itself.
public sealed class TrustRankUpLevelUpAnimationDialog : DialogBase<TrustRankUpLevelUpAnimationDialog, TrustRankUpLevelUpAnimationDialog.Argument, bool>
{
    public sealed record Argument(int ProfileId, bool IsRankUp);

    [Layout] readonly Animator rankUp = null!, levelUp = null!;
    [Layout] readonly Portrait girl = null!;
    [Layout] readonly Text rankText = null!;
    [Layout] readonly Marks steps = null!;

    protected override void OnBackEvent() => Close(true);

    public override void Show(Argument argument)
    {
        // Rank and marks come from the player's current profile, not from the argument, so the
        // growth must already be in the model.
        var profile = Player.CharacterProfiles.GetOrCreateByProfileId(argument.ProfileId);
        (rankUp.Object.Active, levelUp.Object.Active) = (argument.IsRankUp, !argument.IsRankUp);
        girl.Person = PersonIds.Of(argument.ProfileId);
        rankText.Value = $"{profile.trustRank}";
        steps.ShowTrust(argument.ProfileId, profile.Step);
    }

    protected override void OnFrame()
    {
        // Only the animator that Show activated is asked whether it has reached its end.
        if ((rankUp.Object.Active ? rankUp : levelUp).Is("Finish")) Close(true);
    }
}
