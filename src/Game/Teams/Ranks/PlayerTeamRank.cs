namespace Quorvin.Scene;

/// Leads to what the team's rank has brought, as long as the line-up is the stored one.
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
