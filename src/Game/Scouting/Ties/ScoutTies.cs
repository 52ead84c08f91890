namespace Quorvin;

/// What becomes of scouting ties that nobody needs any more.
static class ScoutTies
{
    const string TicketOffice = "shop/exchange/2";

    /// True for the ties of a theme. Those of all other scouting stay.
    public static bool EndsSometime(GachaConversion ties) => ties.EndAt < TimeManager.Now.AddYears(1);

    /// Waits until the player has answered. The question says what they become.
    public static Wait AskToConvert(GachaConversion ties, Action converted) =>
        Ask("ScoutMemoryPieceConversionDescriptionInPeriod", [(ties.pointId, ties.title, ties.point)], mustAnswer: false, converted);

    /// Tells of all themes at once that are over for good.
    public static Wait ConvertEnded(IEnumerable<RemainderConversion> ended) =>
        Ask("ScoutMemoryPieceConversionDescriptionOutOfPeriod", [.. ended.Select(ties => (ties.pointId, ties.title, ties.point))], mustAnswer: true);

    static Wait Ask(string question, List<(uint Id, string Title, uint Points)> ties, bool mustAnswer, Action? converted = null) => Wait.For(done =>
    {
        uint souvenirs = Player.Gacha.Data?.memoryPiece?.amount ?? 0;
        // Where nothing is left to decide, only the sum matters.
        string[] words =
        [
            Localize.I.Get(question), "", .. mustAnswer ? [] : ties.Select(theme => Localize.I.Format("ScoutTiesAmount", theme.Title, theme.Points)),
            Localize.I.Format("ScoutSouvenirsAmount", souvenirs, souvenirs + ties.Sum(theme => theme.Points)),
        ];
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("MemoryPiece"), description = string.Join('\n', words), backKeyEnable = !mustAnswer,
            okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get(mustAnswer ? "Ok" : "Yes")),
            cancelButton = OkCancelDialog.ButtonParameter.Cancel(mustAnswer ? Localize.I.Get("ScoutToTicketOffice") : null),
        }, yes =>
        {
            if (yes || mustAnswer) NetworkManager.I.Connect(new(ties.ConvertAll<ApiTask>(theme => new GachaPointRemainderConversionTask(theme.Id)))
            {
                OnSuccess = yes ? done + converted : () => SceneUtility.ChangeSceneByPath(TicketOffice), OnCanceled = done,
            });
            else done();
        });
    });
}
