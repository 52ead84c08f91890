/*
 * Defines the server calls for the line-up, the automatic behavior and the tactics. Each task
 * names its method and path, adds a body in PrepareRequest if it has something to send, and
 * carries the typed Answer over into the player's data in UpdateModel. Most replace the whole held
 * entry, while OrderSaveTask changes the held line-up in place.
 */
namespace Quorvin.Network;

/// Saves another line-up. The server may correct it.
public class OrderSaveTask(IEnumerable<TeamCharacter> characters, ulong captainId) : ApiTask<PlayerTeam>(Patch, "/order")
{
    protected override void PrepareRequest() => AddRequestBody("order", new Dictionary<string, object>
    {
        ["characters"] = characters,
        ["captainId"] = captainId,
    });

    protected override void UpdateModel()
    {
        // Only the characters and the captain are taken over, into a new list, and the rest of the
        // held line-up stays. If the answer or the held line-up is missing, nothing is changed,
        // but the event is still tracked.
        if (Answer?.order is { } saved && Player.Team.Data?.order is { } held)
            (held.Characters, held.CaptainId) = ([.. saved.Characters], saved.CaptainId);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteOrderSave);
    }
}

/// Loads the player's team.
public class OrderTask() : ApiTask<PlayerTeam>(Get, "/order")
{
    protected override void UpdateModel() => Player.Team.Set(Answer);
}

/// Loads the team's automatic behavior in matches.
public class PolicyNoteTask() : ApiTask<PlayerPolicyNote>(Get, "/policy_notes")
{
    protected override void UpdateModel() => Player.PolicyNote.Set(Answer);
}

/// Changes the team's automatic behavior in matches. Only differences are sent.
public class PolicyNoteUpdateTask(PolicyNote policyNote) : ApiTask<PlayerPolicyNote>(Patch, "/policy_notes")
{
    protected override void PrepareRequest()
    {
        // Without a held note the comparison is with an empty set, so all settings are sent.
        var (wanted, held) = (ToParam(policyNote), Player.PolicyNote.Data?.policyNote is { } note ? ToParam(note) : []);
        // Except compares pairs of key and value. If only autoSub differs, the body holds just
        // that pair; if nothing differs, it is empty.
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

/// Loads the tactics that the player has unlocked.
public class TacticsTask() : ApiTask<PlayerUnlockTactics>(Get, "/tactics")
{
    protected override void UpdateModel()
    {
        Player.UnlockTactics.Set(Answer);
        // A missing answer is reported as 0 unlocked tactics.
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.UnlockedTacticCount, Answer?.unlockTacticNodeIds.Count ?? 0);
    }
}

/// Unlocks a tactic.
public class TacticsUnlockTask(int nodeId) : ApiTask<UnlockTacticResponse>(Post, $"/tactics/{nodeId}/unlock")
{
    protected override void UpdateModel()
    {
        if (Answer is not { } opened) return;
        // The server's list replaces the held one as a whole, rather than nodeId being added to
        // it. The balance below is likewise taken from the answer and not calculated here.
        Player.UnlockTactics.Set(new() { unlockTacticNodeIds = opened.unlockTacticNodeIds });
        if (Player.User.Data?.user is { } user) user.pieceOfWisdom = opened.pieceOfWisdom;
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteUnlockTactic);
    }
}
