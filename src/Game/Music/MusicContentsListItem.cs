/*
 * Shows one tune in a row and passes presses back to the owner of the list. OnCreated connects the
 * buttons once to two stored delegates; Set replaces these delegates and everything visible, so a
 * row can take another tune without collecting handlers. The row only shows the selection and
 * playback that Set is told.
 */
using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// A piece of music: a press selects it, its button plays and stops it.
public sealed class MusicContentsListItem : Component
{
    [Layout] readonly Text titleText = null!;
    [Layout] readonly MusicTrackCountdownTimer countdownTimer = null!;
    [Layout] readonly Button playButton = null!, stopButton = null!;
    [Layout] readonly SceneObject selectedFrame = null!, newIcon = null!, playingMark = null!;

    /// <summary>
    /// Null until the first Set; a press before that does nothing.
    /// </summary>
    Action? select, press;

    protected override void OnCreated()
    {
        Get<Button>()!.OnOneClick(() => select?.Invoke());
        playButton.OnOneClick(() => press?.Invoke());
        stopButton.OnOneClick(() => press?.Invoke());
    }

    public void Set(ClubroomBgmSound tune, bool isNew, bool selected, bool played, Action<ClubroomBgmSound> onSelected, Action<ClubroomBgmSound> onPressed)
    {
        (select, press) = (() => onSelected(tune), () => onPressed(tune));
        titleText.Value = tune.title;
        countdownTimer.SetExpiredTime(tune.DeliveryEndAt);
        (selectedFrame.Active, newIcon.Active) = (selected, isNew && !played);
        (playButton.Object.Active, stopButton.Object.Active, playingMark.Active) = (!played, played, played);
    }
}
