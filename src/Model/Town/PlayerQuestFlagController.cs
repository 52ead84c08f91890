/*
 * Answers the questions of the errand rules from the player's own data and changes the saved
 * flags. Before the flags are loaded, nothing is remembered and changes have no effect.
 */
namespace Quorvin.Model;

public class PlayerQuestFlagController : PlayerModelController<PlayerQuestFlag>, IErrandRunner
{
    /// <summary>
    /// Without data this is a new empty list, so clearing it does nothing.
    /// </summary>
    List<PlayerQuestFlag.Flag> Flags => Data?.flags ?? [];

    public bool IsOnErrand => Player.Quest.InProgressQuest != null;
    public bool Remembers(Master.QuestFlag flag) => Data?.Remembers(flag) == true;
    public int? TrustRankOf(int profileId) => Player.CharacterProfiles.GetByProfileId(profileId)?.trustRank;
    public bool HasCard(int characterId) => Player.Character.Characters.Exists(card => card.characterId == characterId);
    public bool Has(Item item) => Player.Item.Has(item);

    public void OperateFlag(Master.QuestFlag flag) => Data?.Remember(flag);

    public void Deactivate() => Flags.Clear();
}
