using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A practice field of the player's school.
public class DrillField
{
    public int drillFieldId;
    public int level;
    public int remainBoostCount;
    public int firstDrill; // seconds until the first drill is complete; 0 for all others
    public Drill? drill;

    /// The result of the last drill, until the player has seen it.
    [JsonIgnore] public DrillResult? DrillResult { get; set; }

    /// The field is free, or its drill would bring no further gain.
    public bool HasRoom => drill is { Started: false } or { Completed: true };

    public string NameWithStars => Localize.I.Format("DrillFieldStars", Localize.I.Get($"DrillField{drillFieldId}"), level);
    public int DrillFieldMaxLevel => Manager.Master.DrillFieldLevelupRequirement.GetMaxLevel(drillFieldId);
    public int NextLevel => level + 1;
    public int NumberOfParticipants => drill?.userCharacterIds.Count ?? 0;

    /// Remembers that the player has seen the animation for a rare drill.
    public string PrefsKeyRareMenuAnimPlayed => $"Drill_RareMenuAnimPlayed_Field{drillFieldId}";

    public bool IsLevelupable() => level < DrillFieldMaxLevel;

    /// The price of the next level; empty at the highest one.
    public List<Master.DrillFieldLevelupRequirement> Costs => Manager.Master.DrillFieldLevelupRequirement.Get(drillFieldId, NextLevel);

    /// The school can pay for the next level.
    public bool IsAffordable => Costs is { Count: > 0 } costs && costs.TrueForAll(cost => cost.Fully);

    /// How much more experience an average drill brings on the next level, in percent.
    public int GainByNextLevel => IsLevelupable() ? (int)MathF.Round(100 * (ExperienceAt(NextLevel) / ExperienceAt(level) - 1)) : 0;

    float ExperienceAt(int level)
    {
        var drills = Manager.Master.Drill.FindAllDrills(drillFieldId, level);
        return drills.Sum(drill => drill.weight
            * (float)drill.DrillEffects.Where(effect => effect.Type == Master.DrillEffectType.Exp).Sum(effect => effect.changeValue))
            / drills.Sum(drill => drill.weight);
    }

    public void LevelUp()
    {
        if (IsLevelupable()) level++;
    }

    public bool IsBoosted() => remainBoostCount > 0;

    /// Places for girls of the school.
    public int NormalDrillSlotNum() => drill?.DrillMaster?.CharacterCountLimit ?? 0;

    /// Places for girls of other schools.
    public int JointDrillSlotNum()
    {
        int[] slots = SharedConstants.I.drill.jointDrillSlotNumsByFieldLevel;
        if (level > slots.Length) Log.ErrorOnce($"There is no ground of level {level}");
        return slots.Length == 0 ? 0 : slots[Math.Clamp(level, 1, slots.Length) - 1];
    }

    public bool NeedsToPlayRareMenuAnim() =>
        drill?.DrillMaster?.Rarity == Master.Drill.RarityType.MostSpecial && !Preferences.HasKey(PrefsKeyRareMenuAnimPlayed);

    public void OnRareMenuAnimPlayed() => Preferences.SetInt(PrefsKeyRareMenuAnimPlayed, 1);

    public void ClearRareMenuAnimPlayed() => Preferences.DeleteKey(PrefsKeyRareMenuAnimPlayed);

    /// The girls who would gain most here: those of the school first, then others. Each girl is listed once, with the card in the team or else her best.
    public List<Character> RecommendCharacters(List<Character> candidate, List<Character>? exclusionCharacters) =>
    [
        .. Recommend(candidate, exclusionCharacters ?? [], isConstancy: true, NormalDrillSlotNum()),
        .. Recommend(candidate, exclusionCharacters ?? [], isConstancy: false, JointDrillSlotNum()),
    ];

    IEnumerable<Character> Recommend(List<Character> candidate, List<Character> placed, bool isConstancy, int slots)
    {
        placed = placed.FindAll(BelongsHere);
        var effects = drill?.DrillMaster?.DrillEffects ?? [];
        int? inbornLimit = effects.FirstOrDefault(effect => effect.Type == Master.DrillEffectType.InbornSkill)?.limit;
        // Values that only pitchers have are trained by them, all others by the other girls.
        var trained = effects.FirstOrDefault(effect => effect.Type == Master.DrillEffectType.StatusEffort);
        bool forPitchers = trained != null && DrillEffectUtility.StatusEffortType(trained.value1) >= StatusEffortType.BallSpeed;
        int? taughtSkill = effects.FirstOrDefault(effect => effect.Type == Master.DrillEffectType.OriginalSkill)?.value1;
        var team = Player.Team.GetCharactersInOrder();
        return candidate.Where(character => BelongsHere(character) && !placed.Exists(other => other.CharacterProfileId == character.CharacterProfileId))
            .GroupBy(character => character.CharacterProfileId, (_, cards) => cards.MaxBy(card => (team.Contains(card), card.Evaluation.EvaluationScoreRaw))!)
            .OrderByDescending(character => trained == null || character.IsPitcher() == forPitchers)
            .ThenByDescending(character => taughtSkill != null && !character.AllSkills.Exists(skill => skill.skillId == taughtSkill))
            .ThenByDescending(character => character.InbornSkills.Exists(skill => CanRise(skill, inbornLimit)))
            .ThenBy(character => character.IsMaxLevel())
            .ThenByDescending(character => character.BaseRarity)
            .ThenByDescending(character => character.Rarity)
            .ThenBy(character => character.level)
            .ThenByDescending(character => character.AvailableSkills.Count < character.SkillSlots)
            .Take(slots - placed.Count);

        bool BelongsHere(Character character) => character.ProfileMaster?.constancy == isConstancy;
    }

    /// A talent below the highest level that drills can reach.
    public static bool CanRise(Skill skill, int? limit) =>
        skill.SkillMaster is { level: >= 1 and var level } && limit is { } most && level < Math.Min(most, skill.MaxLevelInTree());

    /// Two girls who still have a story to unlock. Removes them from the caller's list.
    public static List<int> RecommendPairDrillProfileIds(List<int> candidate)
    {
        if (candidate.Count < 2) return [];
        for (; candidate.Count > 2; candidate.RemoveAt(0))
            if (Manager.Master.BuddyLevelEpisode.ObjectList.Find(IsStoryAhead) is { } episode) return [episode.primaryProfileId, episode.secondaryProfileId];
        candidate.Sort();
        return candidate;

        bool IsStoryAhead(Master.BuddyLevelEpisode episode)
        {
            int first = candidate[0];
            int other = episode.primaryProfileId == first ? episode.secondaryProfileId : episode.secondaryProfileId == first ? episode.primaryProfileId : first;
            return other != first && candidate.Contains(other) && !episode.Opened;
        }
    }
}
