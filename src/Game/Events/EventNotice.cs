namespace Quorvin.Scene;

/// Says that an event isn't running, and leads home.
static class EventNotice
{
    public static void Show() => Tell(Localize.I.Get("Error"), Localize.I.Get("RankingOutsideEventDate"));

    /// For the OnError of a request. Shows nothing when the player has already seen the message.
    public static void Show(ErrorResponse error)
    {
        if (!error.Shown) Show();
    }

    /// The ranking is over, but the scores are still being counted.
    public static void ShowCounting(int rankingId) => Tell(Localize.I.Get("TeamContestInAggregatingTitle"),
        Localize.I.Format("RankingCountingDate", TimeUtil.FromUnixTime(new EventRound(WeeklyEvent.Ranking, rankingId).CountedAt)));

    static void Tell(string title, string words)
    {
        AudioManager.I.PlaySe(Sound.Refusal);
        OkCancelDialog.Ask(new() { title = title, description = words, cancelButton = null }, _ =>
        {
            DialogManager.Clear();
            MyPageScene.ChangeScene();
        });
    }
}
