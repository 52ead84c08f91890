namespace Quorvin.GUI;

/// How long the next point of stamina takes; nothing while there is none to wait for.
public sealed class ActRecoverTimeText : Component
{
    [Layout] readonly Text? recoverTimeText;

    protected override void OnStarted() => Watch(() => Player.User.User?.RemainingTime, left =>
    {
        if (left is { } time) recoverTimeText?.Value = time > TimeSpan.Zero ? Localize.I.Format("ActRecoverTimeFormat", time.Minutes, time.Seconds) : "";
    });
}
