/*
 * Merges the given rewards, sorts them by id and shows each on an icon button taken from a
 * reusable pool. A click or the initial selection only calls OnSelect; the owner's handler has to
 * mark the button and call ShowDetail, which writes the title and description.
 */
namespace Quorvin.Dialog;

/// The rewards of a journey side by side, with a description of the selected one.
public sealed class RewardWithDetailView : Component
{
    [Layout] readonly GiftableObjectIconButton iconButtonOrigin = null!;
    [Layout] readonly SceneObject icons = null!;
    [Layout] readonly Text rewardTitleText = null!, rewardDescriptionText = null!;

    readonly List<GiftableObjectIconButton> iconButtons = [];

    /// <summary>
    /// Looked up at the moment of the click, so a handler set later also serves buttons that
    /// already exist. With null, a click does nothing.
    /// </summary>
    public Action<GiftableReward>? OnSelect { get; set; }

    public IEnumerable<GiftableObjectIconButton> ActiveIconButtons => iconButtons.Where(button => button.Object.Active);

    static string RewardDescription => Localize.I.Get("OrivelleAdventureSupportItemReward");

    /// Shows each item once, by its id.
    public void Show(IEnumerable<GiftableReward> rewards, bool isFirstItemSelectOnShow)
    {
        Object.Active = true;
        // Hiding the buttons returns them to the pool, where GetIconButton looks for them.
        foreach (var button in iconButtons) button.Object.Active = false;
        var shown = GiftableReward.Merge(rewards).OrderBy(reward => reward.giftableId).ToList();
        (rewardTitleText.Value, rewardDescriptionText.Value) = ("", shown.Count > 0 ? Localize.I.Get("JourneyRewardHint") : "");
        foreach (var reward in shown) GetIconButton().Init(reward, () => OnSelect?.Invoke(reward));
        if (isFirstItemSelectOnShow && shown is [var first, ..]) OnSelect?.Invoke(first);
    }

    /// <summary>
    /// Reuses a hidden button before copying a new one: with three in the pool and five rewards,
    /// three are reused and two copied. The button is activated here, or the next call would find
    /// the same one again.
    /// </summary>
    GiftableObjectIconButton GetIconButton()
    {
        var button = iconButtons.Find(button => !button.Object.Active);
        if (button == null) iconButtons.Add(button = iconButtonOrigin.Object.Copy<GiftableObjectIconButton>(icons));
        button.Object.Active = true;
        return button;
    }

    public void ShowDetail(GiftableReward clickedItem) => (rewardTitleText.Value, rewardDescriptionText.Value) = GetTitleAndDescription(clickedItem);

    public static (string Title, string Description) GetTitleAndDescription(GiftableReward reward)
    {
        // Journey resources take their texts from the localization and leave before the master
        // lookup. A reward whose master is neither points nor an item gets two empty texts.
        GiftableTypeHelper.Parse(reward.giftableType, out var type, out int kind);
        if (type == GiftableType.Adventure) return OfJourney((AdventureResourceType)kind);
        string suffix = reward.OutlastsAdventure ? RewardDescription : "";
        return GiftableTypeHelper.GetMaster(reward.giftableType, reward.giftableId) switch
        {
            Model.Master.PointResource points => (points.title, points.description + suffix),
            MasterItem item => (item.title, item.description + suffix),
            _ => ("", ""),
        };
    }

    static (string, string) OfJourney(AdventureResourceType type) => type switch
    {
        AdventureResourceType.Point => (Localize.I.Get("OrivelleAdventurePoint"), Localize.I.Get("OrivelleAdventurePointDescription")),
        AdventureResourceType.TrustPoint => (Localize.I.Get("OrivelleAdventureTrustPoint"), Localize.I.Get("OrivelleAdventureTrustPointDescription")),
        _ => ("", ""),
    };
}
