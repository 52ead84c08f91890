namespace Quorvin.Model;

public class MatchYellDetail
{
    public int id; // the event that has earned cheers
    public int count;
}
