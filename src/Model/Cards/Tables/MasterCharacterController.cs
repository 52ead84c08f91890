/*
 * Finds cards by group or profile, creates cards from their rows, and looks up the card that an
 * awakened one came from. Groups and profiles each have an index that is built on first use.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class MasterCharacterController : Table<Master.Character>
{
    RowIndex<int, Master.Character> Groups => field ??= new(this, card => card.groupId);
    RowIndex<int, Master.Character> Profiles => field ??= new(this, card => card.characterProfileId);

    public IReadOnlyList<Master.Character> GetByGroupId(int groupId) => Groups.All(groupId);

    public IReadOnlyList<Master.Character> GetByProfileId(int profileId) => Profiles.All(profileId);

    /// A new card, or nothing where there is no such row.
    public Character? CreateCharacterByCharacterId(int characterId, int level, bool ignoreMaterial) =>
        Get(characterId) is { } row && !(ignoreMaterial && row.IsMaterial()) ? row.CreateCharacter(level) : null;

    /// <summary>
    /// Takes the first other card in the group with a lower rarity, which need not be the closest
    /// one. Null if the id is unknown or no such card exists.
    /// </summary>
    public Master.Character? GetCharacterBeforeAwake(int characterId) => Get(characterId) is { } awaked
        ? GetByGroupId(awaked.groupId).FirstOrDefault(card => card.id != awaked.id && card.Rarity < awaked.Rarity)
        : null;
}
