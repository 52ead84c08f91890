namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;
using Quorvin.Match.Game.Ui;

public sealed class NeoTideMeterDisplay : TideMeterDisplay, NeoMatchUiGadget
{
    /// Hidden in the tutorial and in the first match after it, which have enough new things.
    public static bool IsKnown => !Sequence.Sequence.IsTutorial && Context.GameData is not { IsFirstAlone: true };

    public ReloadType ReloadType => ReloadType.Delay;

    protected override void OnCreated()
    {
        base.OnCreated();
        var size = Rect.Scale;
        Watch(() => IsKnown, isSeen => Rect.Scale = isSeen ? size : Vector2.Zero);
    }

    public void OnStop() => ShowDetail();
    public void OnPlay() => HideDetail();
    public void OnWildView(bool on) => Object.Active = !on;

    /// A duel may end while the whole field is shown.
    public void OnDramaMode(bool on) => Object.Active = true;
}
