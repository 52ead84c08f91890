namespace Quorvin.Model;

/// The trust that a girl has after a match.
public class TrustPointDetails
{
    public int characterProfileId;
    public int trustPoint;
}
