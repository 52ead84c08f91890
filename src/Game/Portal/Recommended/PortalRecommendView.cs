namespace Quorvin.Scene.CharacterPortalDetail;

/// The chapters in which a girl has a part, or finds what she needs.
public sealed class PortalRecommendView : PortalViewBase
{
    [Layout] readonly SceneObject chapterLabelOrigin = null!, contentRoot = null!, missingChapterObject = null!;
    [Layout] readonly RecommendChapterItem chapterItem = null!;

    CharacterRecommendEpisodeList? characterRecommendEpisodeList;
    int? previousProfileId;

    public override void Show(int profileId)
    {
        CommonHeader.SetTitle("CharacterPortalRecommendViewTitle");
        Clear();
        if (previousProfileId != profileId) (previousProfileId, characterRecommendEpisodeList) = (profileId, null);
        if (characterRecommendEpisodeList != null)
        {
            AddChapterItem();
            return;
        }
        var task = new CharacterRecommendEpisodeTask(profileId);
        NetworkManager.I.Connect(new(task)
        {
            OnSuccess = () =>
            {
                // It may be about another girl by now.
                if (previousProfileId != profileId || characterRecommendEpisodeList != null) return;
                characterRecommendEpisodeList = task.Result ?? new();
                AddChapterItem();
            },
        });
    }

    void Clear()
    {
        contentRoot.DestroyChildren();
        missingChapterObject.Active = false;
    }

    void AddChapterItem()
    {
        var chapters = characterRecommendEpisodeList!.chapters.FindAll(chapter => Master.OrivelleStairsChapter.Get(chapter.chapterId) != null);
        missingChapterObject.Active = chapters.Count == 0;
        if (chapters.Count == 0) return;
        chapterLabelOrigin.Copy(contentRoot);
        foreach (var chapter in chapters) chapterItem.Object.Copy<RecommendChapterItem>(contentRoot).Set(chapter);
    }
}
