/*
 * Finds a girl's series of cards through an index by profile id, built at first use, and sorts
 * them by priority when enumerated.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterStoryCharacterController : Table<CharacterStoryCharacter>
{
    RowIndex<int, CharacterStoryCharacter> Profiles => field ??= new(this, row => row.profileId);

    /// The highest priority first.
    public IEnumerable<CharacterStoryCharacter> Of(int profileId) => Profiles.All(profileId).OrderByDescending(row => row.priority);
}
