namespace Quorvin;

/// Exchanges scouting ties that are left over.
static class ScoutTies
{
    const string TicketOffice = "shop/exchange/2";

    /// True for the ties of a theme. Those of all other scouting stay.
    public static bool EndsSometime(GachaConversion ties) => ties.EndAt < TimeManager.Now.AddYears(1);

    /// Waits until the player has answered. The question says what they become.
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

    /// Exchanges the ties of all themes that are over for good, without asking.
    public static void ConvertEnded(IEnumerable<RemainderConversion> ended)
    {
        List<RemainderConversion> ties = [.. ended];
        if (ties.Count > 0) NetworkManager.I.Connect(new(ties.ConvertAll<ApiTask>(theme => new GachaPointRemainderConversionTask(theme.pointId)))
        {
            OnSuccess = () => Tell(Localize.I.Format("ScoutSouvenirsGained", ties.Sum(theme => theme.point))),
        });
    }

    /// Of souvenir tickets, with the way to where they are spent.
    public static void Tell(string news) => PassingNote.Show(news, () => SceneUtility.ChangeSceneByPath(TicketOffice));
}
