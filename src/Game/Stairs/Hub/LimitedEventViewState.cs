/*
 * Shows the list of events, reset on each entry, and records that the player comes from a list.
 */
namespace Quorvin.Scene.Stair;

sealed class LimitedEventViewState(LimitedEventView view) : BaseViewState(view.Object)
{
    public override void OnEnter()
    {
        AudioManager.I.PlayBgm(HubBgm, isLoop: true, fade: false);
        base.OnEnter();
        Context.ownerScene.Header.SetTitle("EventViewTitle");
        view.ResetUI();
        Context.fromChapterSelected = true;
    }
}
