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
        foreach (var reward in MatchReward.Merge([.. result.Budget, .. result.DropRewards, .. result.setClearRewards, .. result.dailyRewards]))
            rewardIcon.Add(dropItemPosition, reward.giftableType, reward.giftableId, reward.quantity);
        // The little that a lost match brings is no find.
        bool consoles = argument.IsDefeat && result is { AllRewards.Count: 0, gainClubBudget: > 0 };
        dropItemPosition.Active = !consoles;
        noReward.Object.Active = consoles || dropItemPosition.Children.Count == 0 && result.AllRewards.Count == 0;
        noReward.Value = consoles ? Localize.I.Format("MatchResultConsolation", result.gainClubBudget) : argument.Mode.NothingFound(argument);
        dropItemPosition.Rect.Scale = new(Math.Min(1, MostAbreast / Math.Max(1, dropItemPosition.Children.Count)));
    }
}
