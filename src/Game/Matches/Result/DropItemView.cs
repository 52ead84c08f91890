namespace Quorvin.Scene.MatchResult;

/// The things that a match has brought, side by side, but for those that come in dialogs of their own.
public sealed class DropItemView : Component
{
    const float MostAbreast = 6;

    [Layout] readonly SceneObject dropItemPosition = null!;
    [Layout] readonly Text noReward = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;

    public void Set(MatchResultScene.Argument argument)
    {
        dropItemPosition.DestroyChildren();
        if (argument.Result is not { } result) return;
        foreach (var reward in MatchReward.Merge([.. result.Budget, .. result.DropRewards, .. result.dailyRewards]))
            rewardIcon.Add(dropItemPosition, reward.giftableType, reward.giftableId, reward.quantity);
        noReward.Object.Active = dropItemPosition.Children.Count == 0 && result.AllRewards.Count == 0;
        noReward.Value = argument.Mode.NothingFound;
        dropItemPosition.Rect.Scale = new(Math.Min(1, MostAbreast / Math.Max(1, dropItemPosition.Children.Count)));
    }
}
