namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;
using Quorvin.Match.Game.Ui;

public sealed class NeoTideMeterDisplay : TideMeterDisplay, NeoMatchUiGadget
{
    public ReloadType ReloadType => ReloadType.Delay;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The first match does without it: none of its orders ride on it.
        if (Sequence.Sequence.IsTutorial) Rect.Scale = Vector2.Zero;
    }

    public void OnStop() => ShowDetail();
    public void OnPlay() => HideDetail();
    public void OnWildView(bool on) => Object.Active = !on;

    /// A duel may end while the whole field is shown.
    public void OnDramaMode(bool on) => Object.Active = true;
}
