namespace Quorvin.Match.Game.Ui;

/// What somebody calls out. It is gone after a while.
public sealed class UIBalloon : Component
{
    [Layout] readonly Text text = null!;
    [Layout] readonly float seconds = 2.5f;

    protected override void OnCreated() => After(seconds, Object.Destroy);

    // Nobody has heard the end of it.
    protected override void OnDisabled() => Object.Destroy();

    public void SetText(string words) => text.Value = words;
}
