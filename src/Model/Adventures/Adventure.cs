namespace Quorvin.Model;

public partial class Adventure
{
    public int adventureId;
    public ulong startAt;
    public ulong endAt;
    public bool isPlaying;
}
