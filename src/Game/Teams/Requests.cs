namespace Quorvin.Network;

/// Keeps another line-up. The server may correct it.
public class OrderSaveTask(IEnumerable<TeamCharacter> characters, ulong captainId) : ApiTask<PlayerTeam>(Patch, "/order")
{
    protected override void PrepareRequest() => AddRequestBody("order", new Dictionary<string, object>
    {
        ["characters"] = characters,
        ["captainId"] = captainId,
    });

    protected override void UpdateModel()
    {
        if (Answer?.order is { } saved && Player.Team.Data?.order is { } held)
            (held.Characters, held.CaptainId) = ([.. saved.Characters], saved.CaptainId);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteOrderSave);
    }
}

/// The player's team.
public class OrderTask() : ApiTask<PlayerTeam>(Get, "/order")
{
    protected override void UpdateModel() => Player.Team.Set(Answer);
}

/// How the team plays by itself.
public class PolicyNoteTask() : ApiTask<PlayerPolicyNote>(Get, "/policy_notes")
{
    protected override void UpdateModel() => Player.PolicyNote.Set(Answer);
}

/// Changes how the team plays by itself. Only what differs is sent.
public class PolicyNoteUpdateTask(PolicyNote policyNote) : ApiTask<PlayerPolicyNote>(Patch, "/policy_notes")
{
    protected override void PrepareRequest()
    {
        var (wanted, held) = (ToParam(policyNote), Player.PolicyNote.Data?.policyNote is { } note ? ToParam(note) : []);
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

/// The tactics that the player has opened.
public class TacticsTask() : ApiTask<PlayerUnlockTactics>(Get, "/tactics")
{
    protected override void UpdateModel()
    {
        Player.UnlockTactics.Set(Answer);
        MarketingService.SetUserProfile(MarketingDefine.UserProfile.UnlockedTacticCount, Answer?.unlockTacticNodeIds.Count ?? 0);
    }
}

/// Opens a tactic, for pieces of wisdom.
public class TacticsUnlockTask(int nodeId) : ApiTask<UnlockTacticResponse>(Post, $"/tactics/{nodeId}/unlock")
{
    protected override void UpdateModel()
    {
        if (Answer is not { } opened) return;
        Player.UnlockTactics.Set(new() { unlockTacticNodeIds = opened.unlockTacticNodeIds });
        if (Player.User.Data?.user is { } user) user.pieceOfWisdom = opened.pieceOfWisdom;
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteUnlockTactic);
    }
}
