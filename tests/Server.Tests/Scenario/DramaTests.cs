namespace Quorvin.Dirarorev;

public class DramaTests
{
    [Theory]
    [InlineData("Japanese")]
    [InlineData("English")]
    public void Every_drama_comes_to_its_end_whatever_the_player_answers(string language)
    {
        using var game = new ScreenGame();
        game.Go(() => FieldScene.ChangeScene("f"));
        using var log = new LogLines(LogLevel.Warning);
        Localize.I.SetLanguage(language);
        var rehearsal = new DramaRehearsal(game.Host);
        Assert.InRange(DramaRehearsal.Scripts.Sum(rehearsal.Play), 180, 250);
        Assert.Empty(log.Lines);
    }
}
