namespace Quorvin.Model;

public class PlayerParticipation
{
    /// Absent while nobody is away.
    public Participation? practice;
}
