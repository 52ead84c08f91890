namespace Quorvin.Model;

public class PlayerParticipation
{
    /// Null while no girl is away.
    public Participation? practice;
}
