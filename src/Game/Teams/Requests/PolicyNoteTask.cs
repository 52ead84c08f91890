using Quorvin.Model;

namespace Quorvin.Network;

/// How the team plays by itself.
public class PolicyNoteTask() : ApiTask<PlayerPolicyNote>(Get, "/policy_notes")
{
    protected override void UpdateModel() => Player.PolicyNote.Set(Answer);
}
