namespace Quorvin.LocalServer;

/// The days with a stamp, and the progress on the cards beside the daily sheet.
public sealed class StampState
{
    public SortedSet<int> days = []; // no day is stamped twice, even if the clock is changed
    public long clockSetBackAt; // when this was last detected; 0 for never
    public int comeback; // panels stamped on the card for returning players; 0 when there is none
    public Dictionary<int, int> months = []; // panels stamped on the card of each month, by the number of months since the year 0
    public int month, monthly; // the latest month, used by older saves
}
