/*
 * Combines an item icon with a button that opens the obtaining routes for whatever the icon
 * currently shows, and with an animation for a lacking item.
 */
namespace Quorvin.Scene;

/// An item that is needed. A tap shows where to get it.
public sealed class GiftableObjectIconWithObtainingRoute : Component
{
    [Layout] readonly GiftableObjectIcon icon = null!;
    [Layout] readonly SceneObject lackAnimation = null!;
    [Layout] readonly Button itemObtainingRouteButton = null!;

    protected override void OnCreated() => itemObtainingRouteButton.OnOneClick(() =>
    {
        // An empty type leaves nothing to look up, so the tap is ignored.
        if (icon.CurrentTypeString != "")
            ItemObtainingRouteDialog.Look(icon.CurrentTypeString, icon.CurrentId);
    });

    public void Set(string giftableType, int giftableId, bool isActiveLackAnimation)
    {
        icon.SetGiftItem(giftableType, giftableId, 0);
        // Reads the name from the icon, so the item must be set first.
        itemObtainingRouteButton.Get<Hint>()!.Words = $"{icon.Name}\n{Localize.I.Get("ObtainingRouteHint")}";
        lackAnimation.Active = isActiveLackAnimation;
    }
}
