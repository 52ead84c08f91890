namespace Quorvin.Model;

/// Scouting ties that will soon expire.
public class RemainderConversion
{
    public enum Status { InPeriod = 1, OutOfPeriod }

    public uint pointId;
    public string title = "";
    public uint point;
    public Status status;
    public ulong endAt; // Unix seconds
}
