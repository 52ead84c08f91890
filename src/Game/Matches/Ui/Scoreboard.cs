namespace Quorvin.Match.Game.Ui;

/// The stadium's board: runs of each inning, totals and the count.
public sealed class Scoreboard : Component
{
    protected override void OnCreated() => Context.GameSequence.Scoreboard = this;

    public void PlayBall(bool isAllyTop) { }
    public void SetOnB(int count) { }
    public void SetOnS(int count) { }
    public void SetOnO(int count) { }
    public void SetScore(bool isAlly, int inningIndex, string text) { }
    public string GetScore(bool isAlly, int inningIndex) => "";
    public void SetRun(bool isAlly, int run) { }
    public void SetHit(bool isAlly, int hit) { }
    public void SetError(bool isAlly, int error) { }
    public void SetCurrentHalfInning(bool isAlly, int inningIndex) { }
    public void SetCurrentOffense(bool isAlly) { }
    public void SetActiveCurrentHalfInning(bool isActive) { }
    public void SetActiveCurrentOffense(bool isActive) { }
}
