namespace Quorvin.Model;

/// Schools that take a guest.
public class Candidates
{
    public List<Friendship> schools = [];
}
