/*
 * Shows one reward as an icon with a detail popup, plus a badge for first-time rewards;
 * GameClearView makes a copy of it for each reward.
 */
namespace Quorvin.Scene.OrivelleAdventure.UI;

/// A reward that was brought home from a journey.
public sealed class ClearRewardIcon : Component
{
    [Layout] readonly GiftableObjectIcon giftableObjectIcon = null!;
    [Layout] readonly SceneObject firstTimeBadge = null!;

    public void Init(GiftableReward reward, bool isFirstTimeReward)
    {
        giftableObjectIcon.SetGiftItem(reward);
        giftableObjectIcon.RegisterItemDetailPopup();
        firstTimeBadge.Active = isFirstTimeReward;
    }
}
