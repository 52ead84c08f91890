/*
 * Holds the answer of PracticeCandidatesTask, with an empty list by default.
 */
using Quorvin.Model;

namespace Quorvin.Network;

public class Candidates
{
    public List<Friendship> schools = [];
}
