namespace Quorvin.Model.Master;

/// What two girls who know each other well call out in a match.
[MasterTable("buddy_cheer_voices")]
public class BuddyCheerVoice : MasterRecord
{
    public int primaryProfileId;
    public int secondaryProfileId;
    public bool atBat;
    public string primaryCallVoiceId = "";
    public string primaryResponseVoiceId = "";
    public string secondaryCallVoiceId = "";
    public string secondaryResponseVoiceId = "";

    /// This row with the two girls in the order asked for, or nothing when it is not about them.
    public BuddyCheerVoice? GetBuddy(int primary, int secondary, bool atBatRequire)
    {
        if (atBat != atBatRequire) return null;
        if (primaryProfileId == primary && secondaryProfileId == secondary) return this;
        return primaryProfileId == secondary && secondaryProfileId == primary ? ReverseDump() : null;
    }

    public BuddyCheerVoice ReverseDump() => new()
    {
        id = id,
        atBat = atBat,
        primaryProfileId = secondaryProfileId,
        secondaryProfileId = primaryProfileId,
        primaryCallVoiceId = secondaryCallVoiceId,
        primaryResponseVoiceId = secondaryResponseVoiceId,
        secondaryCallVoiceId = primaryCallVoiceId,
        secondaryResponseVoiceId = primaryResponseVoiceId,
    };
}

public class MasterBuddyCheerVoiceController : Table<BuddyCheerVoice>
{
    /// In either order; the voices called "primary" are those of the girl who is asked for first.
    public BuddyCheerVoice? GetById(int primary, int secondary, bool atBat) =>
        ObjectList.Select(voice => voice.GetBuddy(primary, secondary, atBat)).FirstOrDefault(voice => voice != null);
}
