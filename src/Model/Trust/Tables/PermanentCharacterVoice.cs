namespace Quorvin.Model.Master;

/// A line that is always available in a girl's portal.
[MasterTable("permanent_character_voices")]
public class PermanentCharacterVoice : MasterRecord
{
    public int profileId;
    public int order;
    public string category = "";
    public string title = "";
    public int voiceId;

    /// The default for a category that this version doesn't know.
    public VoiceCategory? Category
    {
        get
        {
            if (System.Enum.TryParse(category, out VoiceCategory known)) return known;
            Log.ErrorOnce($"[PermanentCharacterVoice] '{category}' is no part of the voice list");
            return null;
        }
    }
}

public class MasterPermanentCharacterVoiceController : Table<PermanentCharacterVoice>
{
    RowIndex<int, PermanentCharacterVoice> Profiles => field ??= new(this, row => row.profileId);

    public IReadOnlyList<PermanentCharacterVoice> GetByProfileId(int profileId) => Profiles.All(profileId);
}
