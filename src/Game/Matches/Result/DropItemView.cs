namespace Quorvin.Scene.MatchResult;

/// The things that a match has brought, side by side.
public sealed class DropItemView : Component
{
    const float MostAbreast = 6;

    [Layout] readonly SceneObject dropItemPosition = null!, firstWinMark = null!;
    [Layout] readonly Text noReward = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;

    public void Set(MatchResultScene.Argument argument)
    {
        dropItemPosition.DestroyChildren();
        if (argument.Result is not { } result) return;
        List<MatchReward> special = [.. result.setClearRewards, .. result.vipSetRewards, .. result.vipBossRewards, .. result.yellRewards];
        foreach (var reward in MatchReward.Merge(result.Budget.Concat(result.DirectEarnRewards).Concat(special))) Add(reward);
        foreach (var reward in result.firstWinRewards) firstWinMark.Copy(Add(reward));
        noReward.Object.Active = dropItemPosition.Children.Count == 0;
        noReward.Value = argument.Mode.NothingFound;
        dropItemPosition.Rect.Scale = new(Math.Min(1, MostAbreast / Math.Max(1, dropItemPosition.Children.Count)));
    }

    SceneObject Add(MatchReward reward) => rewardIcon.Add(dropItemPosition, reward.giftableType, reward.giftableId, reward.quantity).Object;
}
