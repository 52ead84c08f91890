namespace Quorvin.Model;

/// Schools that accept a guest.
public class Candidates
{
    public List<Friendship> schools = [];
}
