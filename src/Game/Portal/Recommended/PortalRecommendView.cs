/*
 * Lists a girl's chapters and training stories under two headings, or shows a placeholder when
 * there are neither. Show removes the old rows, then rebuilds them from the list kept for this
 * girl, or requests that list along with the chapters and stories and builds the rows on success.
 * The two nullable fields form a cache for one girl: a list that is not null belongs to
 * previousProfileId.
 */
namespace Quorvin.Scene.CharacterPortalDetail;

/// The chapters in which a girl appears or which have materials for her, and the training stories in which the player met her.
public sealed class PortalRecommendView : PortalViewBase
{
    [Layout] readonly SceneObject chapterLabelOrigin = null!, orivelleStoryLabelOrigin = null!, contentRoot = null!, missingChapterObject = null!;
    [Layout] readonly RecommendChapterItem chapterItem = null!;
    [Layout] readonly RecommendOrivelleStoryItem orivelleStoryItemOrigin = null!;

    CharacterRecommendEpisodeList? characterRecommendEpisodeList;
    int? previousProfileId;

    public override void Show(int profileId)
    {
        CommonHeader.SetTitle("CharacterPortalRecommendViewTitle");
        Clear();
        // Another girl drops the kept list, while reopening the view for the same girl needs no
        // new request.
        if (previousProfileId != profileId) (previousProfileId, characterRecommendEpisodeList) = (profileId, null);
        if (characterRecommendEpisodeList != null)
        {
            AddItems(profileId);
            return;
        }
        var task = new CharacterRecommendEpisodeTask(profileId);
        NetworkManager.I.Connect(new(task, new ChaptersTask(), new StoriesTask())
        {
            OnSuccess = () =>
            {
                // The view may already show another girl.
                if (previousProfileId != profileId || characterRecommendEpisodeList != null) return;
                // When two requests for the same girl overlap, only the first answer gets here, as
                // a second would add the rows twice. A missing result becomes an empty list, which
                // still counts as loaded.
                characterRecommendEpisodeList = task.Result ?? new();
                AddItems(profileId);
            },
        });
    }

    void Clear()
    {
        contentRoot.DestroyChildren();
        missingChapterObject.Active = false;
    }

    void AddItems(int profileId)
    {
        // Chapters without master data are left out, because RecommendChapterItem.Set relies on
        // finding it.
        var chapters = characterRecommendEpisodeList!.chapters.FindAll(chapter => Master.OrivelleStairsChapter.Get(chapter.chapterId) != null);
        var trainings = Player.StoryListSuccess.GetChaptersByProfileId(profileId).ToList();
        missingChapterObject.Active = chapters.Count + trainings.Count == 0;
        if (chapters.Count > 0) chapterLabelOrigin.Copy(contentRoot);
        foreach (var chapter in chapters) chapterItem.Object.Copy<RecommendChapterItem>(contentRoot).Set(chapter);
        if (trainings.Count > 0) orivelleStoryLabelOrigin.Copy(contentRoot);
        foreach (var training in trainings) orivelleStoryItemOrigin.Object.Copy<RecommendOrivelleStoryItem>(contentRoot).Set(training, profileId);
    }
}
