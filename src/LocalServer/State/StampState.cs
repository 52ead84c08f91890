namespace Quorvin.LocalServer;

/// The game days that were stamped, and how far the school has come on the cards beside the daily sheet.
public sealed class StampState
{
    public SortedSet<int> days = []; // none is stamped twice, whatever the clock does
    public long clockSetBackAt; // when that was noticed last; 0 for never
    public int comeback; // panels stamped since the school came back; 0 when it was never away
    public Dictionary<int, int> months = []; // panels stamped on the card of each month, counted from the year 0
    public int month, monthly; // the last of them, in older saves
}
