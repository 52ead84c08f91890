namespace Quorvin.Model.Master;

/// The words that two friends call to each other in a match.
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

    /// This row with the girls in the requested order, or null when it is about others.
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
    /// In any order; the "primary" voices belong to the girl who is given first.
    public BuddyCheerVoice? GetById(int primary, int secondary, bool atBat) =>
        ObjectList.Select(voice => voice.GetBuddy(primary, secondary, atBat)).FirstOrDefault(voice => voice != null);
}
