/*
 * Shows what the next level of a link brings and costs, then buys it. Show fills both levels and
 * the materials, and leaves it to the routes button to deal with what is lacking. Submit sends the
 * purchase, and the answer is true only if that succeeds, which lets the board go on to the scene.
 */
using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.Dialog;

/// Creates a link or raises its level, for thread. True when the player has done so.
public sealed class MemorialLinkLevelUpConfirmDialog : DialogBase<MemorialLinkLevelUpConfirmDialog, MemorialLink, bool>
{
    MemorialLink model = null!;

    [Layout] readonly Text titleText = null!, description = null!, linkType = null!, submitText = null!;
    [Layout] readonly LinkEffectDetailView currentDetail = null!, nextDetail = null!;
    [Layout] readonly SceneObject requireItemIconBase = null!, itemIcon = null!;
    [Layout] readonly Button submitButton = null!, cancelButton = null!;
    [Layout] readonly RoutesButton routesButton = null!;

    protected override void OnCreated()
    {
        submitButton.OnOneClick(Submit);
        cancelButton.OnOneClick(() => Close(false));
    }

    public override void Show(MemorialLink link)
    {
        model = link;
        // The key of the title, and with a suffix also that of the description.
        string action = link.IsLock ? "MemorialLinkOpen" : "MemorialLinkLevelUp";
        (titleText.Value, description.Value, linkType.Value) = (Localize.I.Get(action), Localize.I.Get(action + "Description"), link.LinkType.TypeText());
        submitText.Value = Localize.I.Get(link.IsLock ? "RelationTie" : "MemorialLinkRaise");
        currentDetail.Set(link.LinkType, link.level);
        // One above the present level: a link at level 2 is compared with level 3.
        nextDetail.Set(link.LinkType, link.level + 1);
        // Without a list of materials no icons are made, and the routes button gets an empty list.
        var materials = link.MemorialLinkRequireMaterialsForNextLevel ?? [];
        foreach (var material in materials)
            itemIcon.Copy<GiftableObjectIconWithObtainingRouteAndAmount>(requireItemIconBase).Show(material.itemType, material.itemId, material.amount);
        routesButton.ShowUnlessEnough(submitButton, materials.Select(material => (material.itemType, material.itemId, material.amount)));
    }

    /// <summary>
    /// Items and user are loaded again in the same request, because the purchase spends materials.
    /// </summary>
    void Submit() =>
        NetworkManager.I.Connect(new(new MemorialLinkLevelUpTask(model.userCharacterId, model.characterMemorialLinkId), new ItemsTask(), new UserTask())
        {
            OnSuccess = () => Close(true),
        });
}
