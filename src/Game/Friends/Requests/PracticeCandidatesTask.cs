using Quorvin.Model;

namespace Quorvin.Network;

/// The schools with which a girl may practise.
public class PracticeCandidatesTask() : ApiTask<Candidates>(Get, "/character/practice/candidates")
{
    public Candidates? Candidates => Answer;
}
