/*
 * Shows one ending as a book in one of two states, depending on whether Init gets a cleared
 * record. A tap on a cleared book sets the album's page and opens the detail view, while a tap on
 * an uncleared one opens a dialog with the hint. Init has to run before the first tap, because the
 * button's handler reads the ending stored there.
 */
using Quorvin.Adventure;
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// A book on the shelf. Its title stays hidden until the player has reached the ending.
public sealed class EndingElementView : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly Image bookImage = null!;
    [Layout] readonly RankMark bestClearRankImage = null!;
    [Layout] readonly Text indexText = null!, titleText = null!, clearCountText = null!;
    [Layout] readonly SceneObject clearDataBase = null!, rareFrameObj = null!;
    [Layout] readonly GiftableObjectIcon giftableIcon = null!;

    AdventureEnding? ending;
    bool cleared;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        if (cleared) OpenDetail();
        else OkCancelDialog.OpenSimpleDialog(Localize.I.Get("OrivelleAdventureEndingAlbumUnknownTitle"), ending!.hint);
    });

    void OpenDetail()
    {
        AdventureManager.I.Album.SetDisplayClearedEndingInfoIndexByEndingId(ending!.id);
        OrivelleAdventureScene.CurrentInstance?.ShowEndingDetail();
    }

    public void Init(AdventureEnding master, AdventureEndingInfo? clearedInfo)
    {
        (ending, cleared) = (master, clearedInfo != null);
        // An uncleared book without a hint has nothing to open, so it takes no taps.
        button.Interactable = cleared || master.HasHint;
        bestClearRankImage.Object.Active = clearDataBase.Active = cleared;
        rareFrameObj.Active = cleared && master.rarity > 0;
        bookImage.Color = cleared ? AlbumColorSetting.GetClearedBookColor(master.rarity) : AlbumColorSetting.UnclearedBookColor;
        indexText.Value = master.Label;
        titleText.Value = cleared ? master.title : Localize.I.Get("OrivelleAdventureEndingAlbumUnknownTitle");
        // Without a record the count becomes an empty text, and the rank below is worked out from
        // a score of 0 for an image that is already inactive.
        clearCountText.Value = $"{clearedInfo?.clearCount}";
        bestClearRankImage.Rank = $"{Manager.Master.AdventureGradeScore.CalculateRankByGradeScore(clearedInfo?.highestGradeScore ?? 0)}";
        // Just the first entry is shown, and only as long as the ending is uncleared.
        var reward = master.FirstClearReward.FirstOrDefault();
        giftableIcon.Object.Active = !cleared && reward != null;
        if (giftableIcon.Object.Active) giftableIcon.SetGiftItem(reward!.ToGiftable());
    }
}
