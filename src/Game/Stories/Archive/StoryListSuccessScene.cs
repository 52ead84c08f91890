/*
 * Moves through three levels, from the trainings to one training's scenes to one partner's
 * practices, with a component for each. SceneStart picks the entry level from the argument; the
 * click callbacks set in OnCreated lead deeper. Each Show method activates its component through
 * SetViewMode before filling it, while the back key only changes the active component and loads
 * nothing.
 */
using Quorvin.Model.StoryListSuccess;

namespace Quorvin.Scene;

/// The dramas of the story training: the list of trainings, the scenes seen in one of them, and the special practices with a partner.
[TipsTag("success")]
[SceneManifest("StoryListSuccess", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class StoryListSuccessScene : SceneBase<StoryListSuccessScene, StoryListSuccessScene.Argument>
{
    /// <summary>
    /// The order matters: the back key subtracts 1, so PartnerSection (2) leads to Section (1) and
    /// then to Chapter (0).
    /// </summary>
    public enum ViewMode { Chapter, Section, PartnerSection }

    /// If the screen was opened for one story or girl, the back button closes it.
    public sealed record Argument(Chapter? Chapter = null, PartnerCharacter? PartnerCharacter = null);

    [Layout] readonly SuccessChapterMode chapter = null!;
    [Layout] readonly SuccessSectionMode section = null!;
    [Layout] readonly SuccessPartnerSectionMode partnerSection = null!;

    ViewMode viewMode;
    bool cameDirectlyChapter;

    protected override void OnCreated()
    {
        chapter.OnClickItem = ShowSection;
        section.OnClickPartner = ShowPartnerSection;
    }

    protected override void SceneStart(Argument? argument)
    {
        cameDirectlyChapter = argument?.Chapter != null;
        if (argument?.Chapter is not { } wanted) ShowChapter();
        else if (argument.PartnerCharacter is { } partner) ShowPartnerSection(wanted, partner);
        else ShowSection(wanted);
    }

    void ShowChapter()
    {
        SetViewMode(ViewMode.Chapter);
        chapter.Show();
    }

    void ShowSection(Chapter chapter)
    {
        SetViewMode(ViewMode.Section);
        section.Show(chapter);
    }

    void ShowPartnerSection(Chapter chapter, PartnerCharacter partner)
    {
        SetViewMode(ViewMode.PartnerSection);
        partnerSection.Show(chapter, partner);
    }

    void SetViewMode(ViewMode nextMode)
    {
        viewMode = nextMode;
        (chapter.Object.Active, section.Object.Active, partnerSection.Object.Active) =
            (nextMode == ViewMode.Chapter, nextMode == ViewMode.Section, nextMode == ViewMode.PartnerSection);
    }

    public override void SceneBackKeyDelegate()
    {
        // After a direct start, Show did not run for the levels above, so the key goes to the base
        // class instead of stepping back.
        if (cameDirectlyChapter || viewMode == ViewMode.Chapter) base.SceneBackKeyDelegate();
        else SetViewMode(viewMode - 1);
    }
}
