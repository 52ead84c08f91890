using Quorvin.Dialog;
using R3;

namespace Quorvin;

/// What becomes of scouting ties that nobody needs any more.
static class ScoutTies
{
    /// Those of a theme do; those of all other scouting stay.
    public static bool EndsSometime(GachaConversion ties) => ties.EndAt < TimeManager.Now.AddYears(1);

    /// True when they have become souvenirs.
    public static Observable<bool> AskToConvert(uint pointId, string title, uint point, bool mustAnswer) => Observable.Create<bool>(answer =>
    {
        uint souvenirs = Player.Gacha.Data?.memoryPiece?.amount ?? 0;
        string words = Localize.I.Get(mustAnswer ? "ScoutMemoryPieceConversionDescriptionOutOfPeriod" : "ScoutMemoryPieceConversionDescriptionInPeriod")
            + "\n" + Localize.I.Format("ScoutToSouvenirsAmounts", title, point, souvenirs, souvenirs + point);
        var question = OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("MemoryPiece"), description = words, backKeyEnable = !mustAnswer,
            okButton = OkCancelDialog.ButtonParameter.Submit(), cancelButton = mustAnswer ? null : OkCancelDialog.ButtonParameter.Cancel(),
        });
        return question.Subscribe(yes =>
        {
            if (yes) NetworkManager.I.Connect(new(new GachaPointRemainderConversionTask(pointId)) { OnSuccess = Tell });
            else Answer(false);
        });

        void Tell() => ExchangeItemResultDialog.OpenAsObservable(new(Localize.I.Get("MemoryPiece"), (int)Player.Gacha.Data!.memoryPiece!.amount)).Subscribe(_ => Answer(true));

        void Answer(bool done)
        {
            answer.OnNext(done);
            answer.OnCompleted();
        }
    });
}
