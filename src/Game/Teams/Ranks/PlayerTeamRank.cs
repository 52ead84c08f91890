namespace Quorvin.Scene;

/// Leads to the rewards for the team's rank, while the line-up is saved.
public sealed class PlayerTeamRank : Component
{
    [Layout] readonly Button rankupRewardButton = null!;
    [Layout] readonly SceneObject rankupRewardButtonDisabled = null!;

    public Action? OnRankupRewardButtonClick { get; set; }

    protected override void OnCreated()
    {
        rankupRewardButton.OnOneClick(() => OnRankupRewardButtonClick?.Invoke());
        SetButtonActive(true);
    }

    public void SetButtonActive(bool active) => (rankupRewardButton.Object.Active, rankupRewardButtonDisabled.Active) = (active, !active);
}
