/*
 * Leads to the archive screens and hands the story lists their chapters. Each start sends two
 * requests together; on success, the ids of the chapters are kept in chapterIds, and the balloon
 * shows the number of unread character stories. The chapter buttons filter the master data with
 * these ids only when clicked.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The shelf with everything that the player has read so far.
[TipsTag("common")]
[SceneManifest("StoryListTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class StoryListTopScene : SceneBase<StoryListTopScene>
{
    [Layout] readonly Button historyButton = null!, eventButton = null!, orivelleButton = null!, charaHistoryButton = null!;
    [Layout] readonly CountPopupBalloon newCharacterStoryCountBalloon = null!;

    /// <summary>
    /// Empty until the first successful answer; until then, both chapter buttons open lists without
    /// chapters.
    /// </summary>
    List<int> chapterIds = [];

    protected override void OnCreated()
    {
        historyButton.OnOneClick(() => StoryListScene.ChangeScene(StoryListScene.ViewMode.Chapter, Chapters(festivals: false)));
        eventButton.OnOneClick(() => StoryListScene.ChangeScene(StoryListScene.ViewMode.Event, Chapters(festivals: true)));
        orivelleButton.OnOneClick(() => StoryListSuccessScene.ChangeScene());
        charaHistoryButton.OnOneClick(() => StoryListCharacterScene.ChangeScene());
    }

    protected override void SceneStart()
    {
        // Clears the old count until the answer arrives.
        newCharacterStoryCountBalloon.Count = 0;
        var read = new StairStoryChapterTask();
        NetworkManager.I.Connect(new(new MypageTask(), read)
        {
            OnSuccess = () =>
            {
                chapterIds = read.GetResultIds();
                newCharacterStoryCountBalloon.Count = Player.Mypage.Data?.mypage?.icon.unreadCharacterStories ?? 0;
            },
        });
    }

    List<OrivelleStairsChapter> Chapters(bool festivals) =>
        Master.OrivelleStairsChapter.ObjectList.FindAll(chapter => chapter.IsFestival == festivals && chapterIds.Contains(chapter.id));
}
