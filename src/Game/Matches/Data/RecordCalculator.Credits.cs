namespace Quorvin.Match.Data;

// Decides which pitchers get the win, the loss and the save.
public sealed partial class RecordCalculator
{
    const int SaveOuts = 9, StarterInnings = 5;

    public TeamCharacter? WinPitcher { get; private set; }
    public TeamCharacter? LosePitcher { get; private set; }
    public TeamCharacter? SavePitcher { get; private set; }

    TeamCharacter? lastPitcher;

    /// If the starter didn't pitch enough innings, the best of her relievers gets the win.
    public void JudgePitcherCreditAfterGame(bool fiveInningCalled)
    {
        // Pitching the last three innings earns a save with any lead.
        if (WinPitcher != null && lastPitcher is { } last && last != WinPitcher && FindRecord(last.id)?.Outs >= SaveOuts) SavePitcher = last;
        if (WinPitcher is not { IsBenchMember: false } starter) return;
        if (FindRecord(starter.id)?.FullPitchedInningCount >= (fiveInningCalled ? StarterInnings - 1 : StarterInnings)) return;
        var relievers = Records.FindAll(record => record.TeamCharacter!.id != starter.id && record.Outs > 0);
        if (relievers.Count == 0) return;
        int most = relievers.Max(record => record.Outs);
        WinPitcher = relievers.Where(record => record.Outs >= most - 2).MaxBy(record => record.Outs - record.RunsAllowed)!.TeamCharacter;
        if (WinPitcher == SavePitcher) SavePitcher = null;
    }

    // This runs before the at-bat is counted, so a pitcher without innings has just come in.
    void CalculatePitcherCredit(IUsableAtBat atBat)
    {
        bool ahead = atBat.IsOffenceFirstPoint() || atBat.IsTakeLead() || atBat.IsOffenceReversed();
        if (!atBat.IsPlayerTurn)
        {
            CreditDefence(atBat, ahead);
            return;
        }
        if (ahead)
        {
            int lastDefence = atBat.TopFlag ? atBat.InningNumber - 1 : atBat.InningNumber;
            if (Records.FindLast(record => record.InningsPitched.Contains(lastDefence)) is not { } record) return;
            (WinPitcher, LosePitcher) = (record.TeamCharacter, null);
        }
        if (atBat.IsOffenceEqualized()) LosePitcher = null;
    }

    void CreditDefence(IUsableAtBat atBat, bool rivalAhead)
    {
        var pitcher = lastPitcher = Find(atBat.Pitcher.memberId);
        var record = pitcher == null ? null : FindRecord(pitcher.id);
        bool justIn = record is null or { InningsPitched.Count: 0 };
        var before = atBat.BeforeGameSituation!;
        if (before.IsPlayerWinning)
        {
            if (justIn) WinPitcher ??= pitcher;
            if (justIn && WinPitcher != pitcher && SavePitcher != pitcher) SavePitcher = IsSaveChance(before) ? pitcher : null;
        }
        if (rivalAhead) (WinPitcher, LosePitcher, SavePitcher) = (null, pitcher, null);
        if (atBat.IsOffenceEqualized()) (WinPitcher, SavePitcher) = (null, null);
    }

    /// The lead is small, or the tying run is on base, at bat or on deck.
    static bool IsSaveChance(GameSituation situation) => situation.PointDiff <= 3 || situation.PointDiff - situation.NumOfBaseRunner <= 2;
}
