namespace Quorvin.Match.Data;

/// An at-bat or a steal, either the current one or a recorded one.
public interface IUsableAtBat
{
    int InningNumber { get; }
    bool TopFlag { get; }
    bool IsPlayerTurn { get; } // the player's side is at bat
    int SerialNumber { get; } // counts all at-bats of the match from 0
    GameSituation? BeforeGameSituation { get; } // null until it was saved
    GameSituation AfterGameSituation { get; }
    int Result { get; } // one of the LiveResult codes
    bool TidalHomerun { get; }
    Ballistic? Ballistic { get; }
    Batter Batter { get; }
    Pitcher Pitcher { get; }
    PlayerBase? Catcher { get; }
    PlayerBase? BaseStealRunner { get; }
    string BallTitle { get; }
    string BallSpeed { get; }
    bool FirstBatOfInning { get; set; }
    int BattingOrder { get; set; }
    Position.Index? DefensePlayer { get; }
    ulong FielderId { get; } // the player with the ball, or 0
    BallPosition? BallPositionFromDefensePlayerWhenHit { get; set; }
    IReadOnlyList<ulong>? ReturnedPlayers { get; set; }
}
