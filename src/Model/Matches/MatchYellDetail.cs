namespace Quorvin.Model;

public class MatchYellDetail
{
    public int id; // of what was cheered for
    public int count;
}
