namespace Quorvin.Scene;

/// Leads to what the rank of the stored line-up has brought.
public sealed class PlayerTeamRank : Component
{
    [Layout] readonly Button rankupRewardButton = null!;

    public Action? OnRankupRewardButtonClick { get; set; }

    protected override void OnCreated() => rankupRewardButton.OnOneClick(() => OnRankupRewardButtonClick?.Invoke());
}
