/*
 * Compares the wanted settings with the held ones, sends the difference with a PATCH, and then
 * holds the server's answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Changes how the team plays by itself. Only what differs is sent.
public class PolicyNoteUpdateTask(PolicyNote policyNote) : ApiTask<PlayerPolicyNote>(Patch, "/policy_notes")
{
    protected override void PrepareRequest()
    {
        var (wanted, held) = (ToParam(policyNote), Player.PolicyNote.Data?.policyNote is { } note ? ToParam(note) : []);
        // A setting drops out only if both key and value match the held pair. With no held note,
        // none drops out.
        AddRequestBody("policyNote", wanted.Except(held).ToDictionary());
    }

    protected override void UpdateModel() => Player.PolicyNote.Set(Answer);

    static Dictionary<string, object> ToParam(PolicyNote note) => new()
    {
        ["autoSub"] = note.autoSub,
        ["autoSteal"] = note.autoSteal,
        ["staminaBorder"] = note.staminaBorder,
        ["pickUnregisteredPitcher"] = note.pickUnregisteredPitcher,
        ["forceSafe"] = note.forceSafe,
        ["stealBorder"] = note.stealBorder,
    };
}
