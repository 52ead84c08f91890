using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model.Master;
using R3;

namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// A step of trust.
public sealed class EffectPanel : Panel
{
    [Layout] readonly SceneObject activeHeart = null!;

    /// One for each look of the step that shows a number.
    [Layout] readonly List<Text> numbers = [];

    int profileId;
    EffectPanel? beforePanel;

    public (int Rank, int Level) Step { get; private set; }

    /// The player can pay for this step and all steps before it.
    public bool CanBeOpened { get; private set; }

    public void Init(int profileId, TrustGrowthCurve step, EffectPanel? beforePanel)
    {
        (this.profileId, this.beforePanel, Step) = (profileId, beforePanel, (step.rank, step.level));
        foreach (var text in numbers) text.Value = $"{(step.level == 1 ? step.rank : step.level)}";
    }

    /// Has to be called in the order of the steps, because each depends on the previous one.
    public void Refresh(PlayerCharacterProfile profile)
    {
        bool reached = Step.CompareTo(profile.Step) <= 0;
        CanBeOpened = !reached && PanelOpenRequirements.Of(Master.TrustGrowthCurve.GetBetween(profileId, profile.Step, Step)).IsValid(profileId);
        PanelState = reached ? PanelState.Active : CanBeOpened || beforePanel is { CanBeOpened: true } or { PanelState: PanelState.Active }
            ? PanelState.Inactive : PanelState.Disable;
        activeHeart.Active = Step != profile.Step;      // the girl is standing there
        balloon.Active = CanBeOpened;
    }

    public override void Open()
    {
        var argument = new TrustRankUpLevelUpDialog.Argument(profileId, Player.CharacterProfiles.GetOrCreateByProfileId(profileId).Step, Step, PanelState);
        TrustRankUpLevelUpDialog.OpenAsObservable(argument).Where(grown => grown).Subscribe(_ =>
            // Updates the board even if the animation is interrupted.
            TrustRankUpLevelUpAnimationDialog.Ask(new(profileId, argument.IsRankUp), _ => Player.CharacterProfiles.DescribeOnUpdate(profileId)));
    }
}
