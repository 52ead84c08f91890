namespace Quorvin.Match.Game.NeoUi;

using System.Numerics;
using Quorvin.Match.Game.Ui;

public sealed class NeoTideMeterDisplay : TideMeterDisplay, NeoMatchUiGadget
{
    // From 0.
    const int FirstInning = 2;

    /// The first match does without it: none of its orders ride on it. In the next one the first innings have enough that is new.
    public static bool IsKnown => !Sequence.Sequence.IsTutorial && (Context.GameData is not { IsFirstAlone: true } || Context.Sequence?.InningIndex >= FirstInning);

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
