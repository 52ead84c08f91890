/*
 * Shows the list of chapters with the music and title of the hub, opened at the chapter selected
 * in the context.
 */
namespace Quorvin.Scene.Stair;

sealed class ChapterViewState(ChapterView view) : BaseViewState(view.Object)
{
    public override bool IsReady => view.IsReady;

    public override void OnEnter()
    {
        AudioManager.I.PlayBgm(HubBgm, isLoop: true, fade: false);
        base.OnEnter();
        Context.ownerScene.Header.SetTitle("ChapterViewTitle");
        // Has to read the selection before the next line clears it.
        view.Set(PlayerPrefsForCurrentSeries.GetCurrentSeries(), Context.currentSelectedChapter);
        (Context.currentSelectedChapter, Context.fromChapterSelected) = (0, true);
    }

    public override void OnTransit() => view.OnTransit();
}
