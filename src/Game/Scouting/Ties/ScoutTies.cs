namespace Quorvin;

/// Exchanges remaining scouting ties.
static class ScoutTies
{
    const string TicketOffice = "shop/exchange/2";

    /// True for the ties of a theme. Those of permanent scoutings don't expire.
    public static bool EndsSometime(GachaConversion ties) => ties.EndAt < TimeManager.Now.AddYears(1);

    /// Waits for the player's answer. The question says what the ties are converted to.
    public static Wait AskToConvert(GachaConversion ties, Action converted) => Wait.For(done =>
    {
        uint souvenirs = Player.Gacha.Data?.memoryPiece?.amount ?? 0;
        string[] words =
        [
            Localize.I.Get("ScoutMemoryPieceConversionDescription"), "",
            Localize.I.Format("ScoutTiesAmount", ties.title, ties.point), Localize.I.Format("ScoutSouvenirsAmount", souvenirs, souvenirs + ties.point),
        ];
        OkCancelDialog.Ask(OkCancelDialog.Argument.Question(Localize.I.Get("MemoryPiece"), string.Join('\n', words)), yes =>
        {
            if (yes) NetworkManager.I.Connect(new(new GachaPointRemainderConversionTask(ties.pointId)) { OnSuccess = done + converted, OnCanceled = done });
            else done();
        });
    });

    /// Converts the ties of all themes that have finally ended, without asking.
    public static void ConvertEnded(IEnumerable<RemainderConversion> ended)
    {
        List<RemainderConversion> ties = [.. ended];
        if (ties.Count > 0) NetworkManager.I.Connect(new(ties.ConvertAll<ApiTask>(theme => new GachaPointRemainderConversionTask(theme.pointId)))
        {
            OnSuccess = () => Tell(Localize.I.Format("ScoutSouvenirsGained", ties.Sum(theme => theme.point))),
        });
    }

    /// Announces souvenir tickets, with a button to the place where they can be used.
    public static void Tell(string news) => PassingNote.Show(news, () => SceneUtility.ChangeSceneByPath(TicketOffice));
}
