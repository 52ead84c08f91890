namespace Quorvin.LocalServer;

/// How far the school has come on the stamp cards beside the daily sheet.
public sealed class StampState
{
    public int comeback; // panels stamped since the school came back; 0 when it was never away
    public int month; // of the last monthly card, counted from the year 0
    public int monthly; // panels stamped on it
}
