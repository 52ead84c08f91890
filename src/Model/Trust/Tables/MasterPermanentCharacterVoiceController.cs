/*
 * Finds the permanent voice lines of a profile through an index on profileId, and can narrow them
 * to one category.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterPermanentCharacterVoiceController : Table<PermanentCharacterVoice>
{
    RowIndex<int, PermanentCharacterVoice> Profiles => field ??= new(this, row => row.profileId);

    public IReadOnlyList<PermanentCharacterVoice> GetByProfileId(int profileId) => Profiles.All(profileId);

    /// <summary>
    /// A line with an unknown category has null there, so it never matches.
    /// </summary>
    public IEnumerable<PermanentCharacterVoice> GetByCategory(int profileId, VoiceCategory category) =>
        GetByProfileId(profileId).Where(voice => voice.Category == category);
}
