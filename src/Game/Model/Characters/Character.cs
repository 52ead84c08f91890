using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// One card, as the server keeps it for the player who owns it.
public partial class Character : ICharacter
{
    public ulong id; // 0 for a card that nobody owns
    public int level;
    public int characterId;
    public bool favorite;
    public int condition;
    public int exp;
    public bool isNew;
    public int skinCharacterId; // the card whose look she wears; 0 for her own
    public Potential? potential;
    public int awakedCount;
    public List<Skill>? skills;
    public List<BreakingBall>? breakingBalls;
    public Excesses? excesses;
    public StatusEffort? statusEffort;
    public bool isHallOfFame;

    public ulong Id => id;
    public int CharacterId => characterId;
    public Master.Character? CharacterMaster => Manager.Master.Character.Get(characterId);
    public int Level => level;
    public int Exp => exp;
    public bool Favorite => favorite;

    /// She belongs to another player, so nothing of this player's bonds counts for her.
    [JsonIgnore] public bool NotOwnCharacter { get; set; }
}
