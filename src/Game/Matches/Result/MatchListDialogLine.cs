/*
 * Fills one copied row with texts, a shade and optional icons, each set by its own call from the
 * list's owner.
 */
using SkiaSharp;

namespace Quorvin.Dialog;

/// A line in a list of points. Every other line is darker.
public sealed class MatchListDialogLine : Component
{
    [Layout] readonly Text[] column = [];
    [Layout] readonly Visual background = null!;
    [Layout] readonly SKColor oddColor;
    /// <summary>
    /// A layout may lack these icons; the calls that set them then do nothing.
    /// </summary>
    [Layout] readonly SceneObject? acquiredIcon, bonusIcon;
    [Layout] readonly GiftableObjectIcon? rewardIcon;

    protected override void OnCreated() => rewardIcon?.RegisterItemDetailPopup();

    public void SetText(params string[] texts)
    {
        // Zip stops at the shorter side: with three columns and two texts, the third column keeps
        // its old text.
        foreach (var (text, value) in column.Zip(texts)) text.Value = value;
    }

    public void SetReward(string giftableType, int giftableId) => rewardIcon?.SetGiftItem(giftableType, giftableId, 0);

    public void SetColor(int index) => background.Color = index % 2 == 0 ? SKColors.White : oddColor;

    public void SetAcquiredIconActive(bool active) => acquiredIcon?.Active = active;

    public void SetBonusIconActive(bool active) => bonusIcon?.Active = active;
}
