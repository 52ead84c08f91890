namespace Quorvin;

/// What becomes of scouting ties that nobody needs any more.
static class ScoutTies
{
    /// True for the ties of a theme. Those of all other scouting stay.
    public static bool EndsSometime(GachaConversion ties) => ties.EndAt < TimeManager.Now.AddYears(1);

    /// Waits until the player has answered. The question says what they become.
    public static Wait AskToConvert(uint pointId, string title, uint point, bool mustAnswer, Action? converted = null) => Wait.For(done =>
    {
        uint souvenirs = Player.Gacha.Data?.memoryPiece?.amount ?? 0;
        string words = Localize.I.Get(mustAnswer ? "ScoutMemoryPieceConversionDescriptionOutOfPeriod" : "ScoutMemoryPieceConversionDescriptionInPeriod")
            + "\n" + Localize.I.Format("ScoutToSouvenirsAmounts", title, point, souvenirs, souvenirs + point);
        OkCancelDialog.Ask(new()
        {
            title = Localize.I.Get("MemoryPiece"), description = words, backKeyEnable = !mustAnswer,
            okButton = OkCancelDialog.ButtonParameter.Submit(), cancelButton = mustAnswer ? null : OkCancelDialog.ButtonParameter.Cancel(),
        }, yes =>
        {
            if (yes) NetworkManager.I.Connect(new(new GachaPointRemainderConversionTask(pointId)) { OnSuccess = done + converted, OnCanceled = done });
            else done();
        });
    });
}
