namespace Quorvin;

/// A game on the home screen, with a school that has finished the tutorial.
public abstract class GameFixture(bool whole = false) : IDisposable
{
    private protected readonly TestGame game = TestGame.Ready(whole);

    public void Dispose() => game.Dispose();

    /// Waits long enough for the next tap to count as a new one.
    private protected void Tap(string name)
    {
        game.Tap(name);
        game.Host.Seconds(0.8f);
    }

    /// Needed because all girls of a new school are in the team.
    private protected void TakeOut(params ulong[] girls) =>
        game.Send(new OrderSaveTask(Player.Team.GetTeamCharacters().Where(cell => !girls.Contains(cell.id)), Player.Team.Data!.order!.CaptainId));

    private protected void Await<T>() where T : Component
    {
        game.Until(() => game.Shows<T>());
        game.Host.Seconds(0.8f);
    }

    /// Presses a button of a dialog as soon as it is open.
    private protected void Answer<T>(string button = "okButton") where T : GUI.DialogBase
    {
        Await<T>();
        Tap(button);
    }
}
