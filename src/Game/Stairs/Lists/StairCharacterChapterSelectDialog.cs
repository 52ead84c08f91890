/*
 * Works in two steps within one dialog. Choosing a girl requests her recommended chapters and
 * their details, fills the list and then switches to it; a button leads back to the girls.
 * Choosing a chapter closes the dialog and passes the id to the caller.
 */
using System.Collections;
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// Finds the chapters that suit a girl. The player chooses the girl first, then a chapter.
public sealed class StairCharacterChapterSelectDialog : DialogBase<StairCharacterChapterSelectDialog, StairCharacterChapterSelectDialog.Argument, bool>
{
    public sealed record Argument(Context Context, Action<uint> OnChapterClicked);

    Argument argument = null!;

    [Layout] readonly CharacterSelectView characterSelectView = null!;
    [Layout] readonly ChapterList chapterSelectView = null!;
    [Layout] readonly SceneObject listItemUnlocked = null!, listItemLocked = null!, emptyAlertText = null!;
    [Layout] readonly Button closeButton = null!, changeViewButton = null!;

    ApiCache Cache => argument.Context.apiCache;

    protected override void OnCreated()
    {
        closeButton.OnOneClick(() => Close(true));
        changeViewButton.OnOneClick(() => ChangeView(isCharacterSelect: true));
        // The girls are built once here, while the chapters are built anew for each choice.
        characterSelectView.Set(profileId => Run(OnCharacterSelected(profileId)));
    }

    public override void Show(Argument argument)
    {
        this.argument = argument;
        characterSelectView.ScrollToTop();
        ChangeView(isCharacterSelect: true);
    }

    void ChangeView(bool isCharacterSelect)
    {
        characterSelectView.Object.Active = isCharacterSelect;
        chapterSelectView.Object.Active = changeViewButton.Object.Active = !isCharacterSelect;
        // Reads the list, so it has to be filled before the view changes to it.
        emptyAlertText.Active = !isCharacterSelect && chapterSelectView.IsEmpty;
    }

    IEnumerator OnCharacterSelected(int profileId)
    {
        var recommended = new CharacterRecommendEpisodeTask(profileId);
        yield return NetworkManager.I.RequestSerialAsync(new(recommended, new ChaptersTask(), new StoriesTask()));
        // If the request fails, the girls stay on the screen and another can be chosen.
        if (recommended.Result?.chapters is not { } episodes) yield break;
        // The callback runs even when details are missing, and ChapterList then leaves those
        // chapters out.
        yield return ChapterDetails.Fetch(Cache, episodes.Select(episode => (uint)episode.chapterId), details => SetChapterSelectView(episodes, details));
        ChangeView(isCharacterSelect: false);
    }

    void SetChapterSelectView(List<CharacterRecommendEpisode> episodes, Dictionary<uint, ChapterDetail> details)
    {
        chapterSelectView.Clear();
        // True sorts above false, so the unlocked chapters come first. A group without episodes
        // doesn't exist and gets no heading.
        foreach (var section in episodes.GroupBy(episode => episode.unlocked).OrderByDescending(section => section.Key))
        {
            chapterSelectView.Add(section.Key ? listItemUnlocked : listItemLocked);
            // A row counts as locked when opensBy isn't null. A locked episode without a condition
            // therefore gets an empty one, or its row could be pressed.
            foreach (var episode in section)
                chapterSelectView.Add(Cache.GetChapterResponse((uint)episode.chapterId), details.GetValueOrDefault((uint)episode.chapterId), Choose,
                    opensBy: section.Key ? null : episode.unlockCondition ?? new());
        }
    }

    void Choose(uint chapterId)
    {
        // The dialog closes before the callback, so whatever that opens comes after it.
        Close(true);
        argument.OnChapterClicked(chapterId);
    }
}
