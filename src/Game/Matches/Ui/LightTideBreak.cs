namespace Quorvin.Match.Game.Ui;

/// Small cards for those who turn the game, one after the other.
public sealed class LightTideBreak : Component
{
    protected override void OnCreated() => Context.GameSequence.LightTideBreak = this;

    public void Set(int breakOwnerId) { }
    public void Pause(bool isPause) { }
    public void Finish() { }
}
