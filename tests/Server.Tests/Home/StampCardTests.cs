using Quorvin.Scene;

namespace Quorvin.Home;

public sealed class StampCardTests : GameFixture
{
    /// Otherwise the home screen would collect the stamps of a new day by itself.
    public StampCardTests()
    {
        GiftScene.ChangeScene();
        game.Until(() => game.Shows<GiftScene>());
    }

    /// The stamped panels of a day, with their sheets.
    string ComeOn(int month, int day)
    {
        game.Pass(new DateTimeOffset(2026, month, day, 12, 0, 0, TimeSpan.Zero) - game.Host.World.Clock.GetUtcNow());
        var visit = new LoginBonusTask();
        game.Send(new LoginTask(), visit);
        return string.Join(' ', visit.LoginBonus?.specialLoginBonuses.Select(card => $"{card.loginBonusSheetId}-{card.panelNumber}") ?? []);
    }

    /// Sheet 31 is for players who were away for a week, the others are for the first two weeks of a month.
    [Fact]
    public void Each_visit_stamps_the_next_panel_until_a_card_is_full_or_over()
    {
        ulong budget = Player.User.User!.clubBudget;
        Assert.Equal(["31-1 41-1", "31-2 41-2", "31-3 41-3", "41-4"], new[] { 1, 2, 5, 6 }.Select(day => ComeOn(5, day)));
        Assert.Equal(["41-5", "41-6", "41-7", ""], new[] { 7, 8, 9, 10 }.Select(day => ComeOn(5, day)));
        Assert.Equal(["31-1 42-1", "31-2 42-2", "31-3", ""], new[] { 13, 14, 15, 16 }.Select(day => ComeOn(6, day)));
        Assert.Equal("31-1 44-1", ComeOn(12, 1));
        game.Send(new UserTask());
        Assert.True(Player.User.User!.clubBudget >= budget + 3 * 5000);
    }

    [Fact]
    public void A_clock_that_goes_ahead_and_back_brings_nothing_twice()
    {
        Assert.Equal(["31-1 41-1", "31-1 42-1"], new[] { 5, 6 }.Select(month => ComeOn(month, 1)));
        Assert.Equal(["", "31-2 41-2"], new[] { 1, 2 }.Select(day => ComeOn(5, day)));
        Assert.Equal(["", "31-3 42-2"], new[] { 1, 2 }.Select(day => ComeOn(6, day)));
        Assert.Equal(["", "41-3"], new[] { 2, 3 }.Select(day => ComeOn(5, day)));
    }

    [Fact]
    public void A_quick_press_shows_a_card_whole_at_once()
    {
        game.Pass(new DateTimeOffset(2026, 5, 1, 12, 0, 0, TimeSpan.Zero) - game.Host.World.Clock.GetUtcNow());
        MyPageScene.ChangeScene();
        SpecialLoginBonusView? Card() => game.Host.World.Scenes.Find<SpecialLoginBonusView>();
        game.Until(() => game.Host.World.Scenes.Find<NomalLoginBonusView>() != null);
        while (Card() == null)
        {
            game.Tap("touchArea");
            for (int frame = 0; frame < 40 && Card() == null; frame++) game.Step();
        }
        game.Host.Seconds(0.45f);       // the card is moving, and presses count again
        game.Tap("touchArea");
        game.Step(2);
        Assert.Equal(1, Card()!.Object.Find("board")!.Get<Group>()!.Alpha);
    }
}
