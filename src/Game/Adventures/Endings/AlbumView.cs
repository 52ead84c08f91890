/*
 * Fills the album's shelf whenever it is entered: the achievement rate as text and gauge, then one
 * book for each released ending.
 */
using Quorvin.Adventure;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The shelf with the endings.
public sealed class AlbumView : Component, IOrivelleAdventureView
{
    [Layout] readonly Text endingAchievementRateText = null!;
    [Layout] readonly Gauge endingGauge = null!;
    [Layout] readonly List<EndingElementView> elementViews = [];
    [Layout] readonly Button completeRewardButton = null!;

    protected override void OnCreated() => completeRewardButton.OnOneClick(() => AdventureEndingCompleteRewardListDialog.Open());

    public void Enter()
    {
        Object.Active = true;
        // The text takes the whole percentage and the gauge a fraction: 45 gives "45%" and 0.45.
        int rate = AdventureManager.I.EndingAchievementRate;
        (endingAchievementRateText.Value, endingGauge.Value) = ($"{rate}%", rate / 100f);
        var album = AdventureManager.I.Album;
        // Find gives null for an ending without a record, and the book's Init takes that as not
        // cleared.
        elementViews.Fill(album.ReleasedEndings,
            (book, ending) => book.Init(ending, album.ClearedEndingInfos.Find(info => info.adventureEndingId == ending.id)));
    }

    public void Exit() => Object.Active = false;
}
