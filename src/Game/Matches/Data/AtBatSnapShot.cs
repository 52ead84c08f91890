namespace Quorvin.Match.Data;

/// A copy of an at-bat that later steps don't change.
public sealed class AtBatSnapShot : IUsableAtBat
{
    public AtBatSnapShot() { }

    public AtBatSnapShot(IUsableAtBat origin)
    {
        (InningNumber, TopFlag, IsPlayerTurn, SerialNumber) = (origin.InningNumber, origin.TopFlag, origin.IsPlayerTurn, origin.SerialNumber);
        BeforeGameSituation = origin.BeforeGameSituation is { } before ? new(before) : null;
        AfterGameSituation = new(origin.AfterGameSituation);
        (Result, TidalHomerun) = (origin.Result, origin.TidalHomerun);
        Ballistic = origin.Ballistic is { } ball ? new(ball) : null;
        (Batter, Pitcher) = (new(origin.Batter), new(origin.Pitcher));
        Catcher = origin.Catcher is { } catcher ? new(catcher) : null;
        BaseStealRunner = origin.BaseStealRunner is { } runner ? new(runner) : null;
        (BallTitle, BallSpeed) = (origin.BallTitle, origin.BallSpeed);
        (FirstBatOfInning, BattingOrder, DefensePlayer, FielderId) = (origin.FirstBatOfInning, origin.BattingOrder, origin.DefensePlayer, origin.FielderId);
        BallPositionFromDefensePlayerWhenHit = origin.GetBallPositionFromDefensePlayerWhenHit();
        ReturnedPlayers = BeforeGameSituation == null ? null : [.. origin.GetReturnedPlayers()];
    }

    public int InningNumber { get; set; }
    public bool TopFlag { get; set; }
    public bool IsPlayerTurn { get; set; }
    public int SerialNumber { get; set; }
    public GameSituation? BeforeGameSituation { get; set; }
    public GameSituation AfterGameSituation { get; set; } = new(false);
    public int Result { get; set; }
    public bool TidalHomerun { get; set; }
    public Ballistic? Ballistic { get; set; }
    public Batter Batter { get; set; } = null!;
    public Pitcher Pitcher { get; set; } = null!;
    public PlayerBase? Catcher { get; set; }
    public PlayerBase? BaseStealRunner { get; set; }
    public string BallTitle { get; set; } = "";
    public string BallSpeed { get; set; } = "";
    public bool FirstBatOfInning { get; set; }
    public int BattingOrder { get; set; }
    public Position.Index? DefensePlayer { get; set; }
    public ulong FielderId { get; set; }
    public BallPosition? BallPositionFromDefensePlayerWhenHit { get; set; }
    public IReadOnlyList<ulong>? ReturnedPlayers { get; set; }
}
