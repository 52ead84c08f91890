namespace Quorvin.Model;

public class Scarecrows
{
    public List<ScarecrowStatus> scarecrows = []; // the first is the current one
}
