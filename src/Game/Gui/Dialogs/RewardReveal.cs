namespace Quorvin.GUI;

/// Lets rewards jump out one after the other.
public sealed class RewardReveal : Component
{
    [Layout] readonly SceneObject place = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;

    public bool IsMoving => place.Children.Any(icon => icon.HasTweens());

    public void Show(IEnumerable<MatchReward> rewards) => Show(rewards.Select(reward => new GiftableReward(reward)));

    public void Show(IEnumerable<GiftableReward> rewards)
    {
        place.DestroyChildren();
        int index = 0;
        foreach (var reward in rewards)
        {
            var icon = rewardIcon.Object.Copy<GiftableObjectIcon>(place);
            icon.SetGiftItem(reward);
            icon.Rect.Pop(index++);
        }
    }

    public void Complete()
    {
        foreach (var icon in place.Children) icon.CompleteTweens();
    }
}
