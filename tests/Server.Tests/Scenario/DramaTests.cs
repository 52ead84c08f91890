/*
 * Plays the drama scripts to their ends in both languages with one DramaRehearsal and lets no
 * warning pass.
 */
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
        var scripts = DramaRehearsal.Scripts.ToList();
        // At least one script must have been played twice, or no other answer was tried.
        Assert.InRange(scripts.Sum(rehearsal.Play), scripts.Count + 1, scripts.Count * 3);      // once for each answer of the longest choice
        Assert.Empty(log.Lines);
    }
}
