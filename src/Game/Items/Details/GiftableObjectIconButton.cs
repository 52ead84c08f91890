/*
 * Holds one reward and reports a tap to the action from Init. It doesn't select itself: the owner
 * has to call SetSelected.
 */
namespace Quorvin.Dialog;

/// One of several rewards to choose from.
public sealed class GiftableObjectIconButton : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly SceneObject selectedFrame = null!, rewardLabel = null!;

    Action? onClick;

    public GiftableReward? Reward { get; private set; }

    /// <summary>
    /// The action is looked up at the tap, so Init can replace it; before Init a tap does nothing.
    /// </summary>
    protected override void OnCreated() => button.OnOneClick(() => onClick?.Invoke());

    public void Init(GiftableReward reward, Action onClickAction)
    {
        (Reward, onClick) = (reward, onClickAction);
        icon.SetGiftItem(reward);
        rewardLabel.Active = reward.OutlastsAdventure;
        SetSelected(false);
    }

    public void SetSelected(bool isSelected) => selectedFrame.Active = isSelected;
}
