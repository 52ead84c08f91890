/*
 * Switches one screen between three components: the yearly chapters, the festival chapters and the
 * stories of one chapter. SceneStart takes the mode and chapters from its argument; SetViewMode
 * leaves one component active and fills it if it is a chapter list. A click in either list leads
 * to ShowMainSection, and the back key returns to the list that was open before.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The chapters of the year or of its festivals, and the stories of the selected one.
[TipsTag("common")]
[SceneManifest("StoryList", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class StoryListScene : SceneBase<StoryListScene, StoryListScene.Argument>
{
    public enum ViewMode { Chapter, Event, Section }

    /// <param name="backButtonIntent">Another destination for the back button.</param>
    public sealed record Argument(ViewMode viewMode, List<OrivelleStairsChapter>? chapters, Intent? backButtonIntent = null);

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly MainChapterMode mainChapter = null!;
    [Layout] readonly EventChapterMode eventChapter = null!;
    [Layout] readonly MainSectionMode mainSection = null!;

    Argument argument = new(ViewMode.Chapter, null);
    ViewMode viewMode, lastChapterViewMode;

    public static void ChangeScene(ViewMode viewMode, List<OrivelleStairsChapter>? chapters) => ChangeScene(new Argument(viewMode, chapters));

    protected override void OnCreated() => mainChapter.OnClickItem = eventChapter.OnClickItem = ShowMainSection;

    protected override void SceneStart(Argument? argument)
    {
        // A start without an argument keeps the previous one; the first time, that is the chapter
        // mode with null chapters.
        this.argument = argument ?? this.argument;
        SetViewMode(this.argument.viewMode);
    }

    public void ShowMainSection(OrivelleStairsChapter chapter)
    {
        SetViewMode(ViewMode.Section);
        mainSection.Show(chapter);
    }

    public void SetViewMode(ViewMode nextMode)
    {
        // Must run before viewMode is overwritten: from Event to Section, it keeps Event for the
        // way back.
        if (nextMode == ViewMode.Section) lastChapterViewMode = viewMode;
        viewMode = nextMode;
        (mainChapter.Object.Active, eventChapter.Object.Active, mainSection.Object.Active) =
            (nextMode == ViewMode.Chapter, nextMode == ViewMode.Event, nextMode == ViewMode.Section);
        if (nextMode == ViewMode.Section) return;
        commonHeader.SetTitle(nextMode == ViewMode.Chapter ? "MainStoryHeader" : "EventStoryHeader");
        (nextMode == ViewMode.Chapter ? (StoryListChapterMode)mainChapter : eventChapter).UpdateList(argument.chapters);
    }

    public override void SceneBackKeyDelegate()
    {
        // A given intent wins in each mode, so even the stories are left at once.
        if (argument.backButtonIntent is { } intent) SceneManager.I.ChangeScene(intent);
        else if (viewMode == ViewMode.Section) SetViewMode(lastChapterViewMode);
        else base.SceneBackKeyDelegate();
    }
}
