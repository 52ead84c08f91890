namespace Quorvin.Model;

/// A girl's trust after a match.
public class TrustPointDetails
{
    public int characterProfileId;
    public int trustPoint;
}
