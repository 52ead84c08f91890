/*
 * Shows one way to draw from a scouting, with its price, notes and discount. SetScout has to run
 * before the first click, because the click hands the two stored fields to
 * ScoutConfirmProxy.TryScoutConfirm, which checks, asks and draws.
 */
namespace Quorvin.GUI;

/// Starts a draw, and shows its price.
public sealed class ScoutConfirmButton : Component
{
    Gacha? scout;
    GachaVariation? variation;

    [Layout] readonly Text caption = null!, price = null!, noteText = null!, discountText = null!;
    [Layout] readonly Image icon = null!;
    [Layout] readonly SceneObject note = null!, discount = null!;

    protected override void OnCreated() => Get<Button>().OnOneClick(() => ScoutConfirmProxy.TryScoutConfirm(scout!, variation!));

    public void SetScout(Gacha gacha, GachaVariation way)
    {
        (scout, variation) = (gacha, way);
        bool free = way.discountedResourceAmount == 0, ticket = way.resourceType == GachaVariation.ResourceType.GachaTicket;
        caption.Value = !TutorialData.GetTutorialFinished() ? Localize.I.Get("ScoutTakeForms")       // the first draw of the tutorial has a different label
            : free ? $"{way.GetButtonText()} {Localize.I.Get("ScoutFree")}" : way.GetButtonText();
        price.Value = $"{way.discountedResourceAmount:N0}";
        icon.Object.Active = price.Object.Active = !free;
        icon.Picture = ticket ? IconAtlasManager.I.GetItemIcon(Master.ItemGachaTicket.Get(way.resourceId)?.overrideImagePath ?? "")
            : Picture.Find("ui/icons/gem-color");
        noteText.Value = Localize.I.List(Notes(way));
        note.Active = noteText.Value != "";
        discount.Active = way.IsDiscounting && FromSecondDay.HasCome;
        // The division drops its fraction, so the discount rounds up: 250 instead of 300 gives 100
        // - 25000 / 300 = 100 - 83, shown as -17%.
        if (way.IsDiscounting) discountText.Value = $"-{100 - 100 * way.discountedResourceAmount / way.resourceAmount}%";
        // The first reason that holds is taken: no draw left, then too few tickets. Too few gems
        // is no reason here, since ScoutConfirmDialog then offers to buy more.
        Get<Button>()!.OpenUnless(!way.IsDrawPossible ? "ScoutNoDrawLeft" : !ticket || way.IsAffordable ? null : "ScoutNoTicket");
    }

    /// <summary>
    /// The order here is the order in the text. If nothing is to be told, the joined text decides
    /// in SetScout whether the note is shown.
    /// </summary>
    static IEnumerable<string> Notes(GachaVariation way)
    {
        if (way.description != "") yield return way.description;
        if (way.HasRestTimesForFree) yield return Localize.I.Format("ScoutDrawsUntilFree", way.loopDiscounts!.restDrawCount);
        if (way.HasDrawLimit && FromSecondDay.HasCome) yield return Localize.I.Format("ScoutDrawsLeft", way.drawLimits!.Smaller);
    }
}
