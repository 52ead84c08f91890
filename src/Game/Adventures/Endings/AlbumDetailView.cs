/*
 * Pages through the endings in the album's ClearedEndingInfos, with the shared
 * DisplayClearedEndingInfoIndex as the page number. That index has to be set before Enter, which
 * shows the records from the album's cache or requests them first. The two buttons move the index
 * and call Enter again.
 */
using Quorvin.Adventure;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// An open book: the ending, and how players reached it.
public sealed class AlbumDetailView : Component, IOrivelleAdventureView
{
    [Layout] readonly Text indexAndTitleText = null!, descriptionText = null!;
    [Layout] readonly List<EndingRecordView> ownRecords = [], otherRecords = [];
    [Layout] readonly Shape bookImage = null!;
    [Layout] readonly Button prevButton = null!, nextButton = null!;

    static Data.AlbumContext Album => AdventureManager.I.Album;

    protected override void OnCreated()
    {
        prevButton.OnOneClick(() => Turn(-1));
        nextButton.OnOneClick(() => Turn(1));
    }

    void Turn(int pages)
    {
        Album.DisplayClearedEndingInfoIndex += pages;
        Enter();
    }

    /// Opens after its data has loaded.
    public void Enter()
    {
        // An index outside the list, or an ending without master data, leaves the view as it is,
        // so a closed view stays closed.
        if (Album.ClearedEndingInfos.ElementAtOrDefault(Album.DisplayClearedEndingInfoIndex)?.Master is not { } ending) return;
        if (Album.DetailResponses.TryGetValue(ending.id, out var known))
        {
            Show(ending, known);
            return;
        }
        var task = new AdventureEndingDetailTask(ending.id);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // Stored under the ending's id, for the lookup above when the player turns back to
                // this page.
                Album.AddDetailResponseCache(ending.id, task.Response!);
                Show(ending, task.Response!);
            },
        });
    }

    void Show(Model.Master.AdventureEnding ending, AdventureAlbumPage records)
    {
        Object.Active = true;
        // With three endings, index 0 hides the previous button and index 2 the next one.
        prevButton.Object.Active = Album.DisplayClearedEndingInfoIndex > 0;
        nextButton.Object.Active = Album.DisplayClearedEndingInfoIndex < Album.ClearedEndingInfos.Count - 1;
        bookImage.Fill = AlbumColorSetting.GetClearedBookColor(ending.rarity);
        (indexAndTitleText.Value, descriptionText.Value) = ($"{ending.Label} {ending.title}", ending.description);
        ownRecords.ForEach(view => view.Show(records.endingRecords));
        otherRecords.ForEach(view => view.Show(records.otherEndingRecords));
    }

    public void Exit() => Object.Active = false;
}
