/*
 * Shows the stages of the selected chapter without the tabs, which OnExit brings back for the
 * lists.
 */
namespace Quorvin.Scene.Stair;

/// The chapter sets the music, not this view.
sealed class StageViewState(StageView view, RootTab tabs, Image background) : BaseViewState(view.Object)
{
    public override void OnEnter()
    {
        background.Object.Active = tabs.Object.Active = false;
        Context.ownerScene.Header.SetTitle("StageViewTitle");
        base.OnEnter();
        view.Set(Context.currentSelectedChapter);
    }

    public override void OnExit()
    {
        base.OnExit();
        // Drops the picture so that the next chapter doesn't begin with this one's background.
        background.Picture = null;
        background.Object.Active = false;
        tabs.Object.Active = true;
    }
}
