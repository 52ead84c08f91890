namespace Quorvin.Model;

// Experience, materials and limit breaks.
public partial class Character
{
    int Curve => (int)GrowthType;

    public int GetMaxLevel() => CharacterMaster?.GetMaxLevel(isHallOfFame) ?? 0;

    public bool IsMaxLevel() => level >= GetMaxLevel();

    public int GetTotalExpLevelAt(int level) => Manager.Master.GrowthType.GetTotalExpLevelAt(Curve, level);

    /// The experience that she needs for her highest level.
    public int MissingExperience => GetTotalExpLevelAt(GetMaxLevel()) - exp;

    public int GetLevelFromTotalExp(int totalExp) => Math.Min(Manager.Master.GrowthType.GetLevelFromTotalExp(Curve, totalExp), GetMaxLevel());

    /// The experience that she needs for the next level after a gain.
    public int GetNextLevelExp(int addExp) => new LevelProgress(this, addExp).Missing;

    /// The part of a gain that would be wasted beyond her highest level.
    public int GetSpilledExpFromAdditionalExp(int additionalExp)
    {
        if (IsMaxLevel()) return additionalExp;
        return GetLevelFromTotalExp(exp + additionalExp) < GetMaxLevel() ? 0 : exp + additionalExp - GetTotalExpLevelAt(GetMaxLevel());
    }

    public bool IsMaxPotential() => Potential.IsFielderMax() && (!IsPitcher() || Potential.IsPitcherMax());

    /// Applies a gain that the server has confirmed without sending the card again.
    public void UpdateByAdditionalExperience(int additionalExp)
    {
        AddExperience(additionalExp);
        RefreshStatus();
        Evaluation.ReCalculate();
    }

    /// Experience beyond her highest level is lost.
    public void AddExperience(int amount)
    {
        exp = Math.Min(exp + amount, Math.Max(exp, GetTotalExpLevelAt(GetMaxLevel())));
        level = Math.Max(level, GetLevelFromTotalExp(exp));
    }

    /// Updates the status objects to the current level and trust. Code that holds them sees the new values.
    public void UpdateFielderAndPitcherStatus()
    {
        if (FielderStatus is { } fielder && GetFielderStatusLevelAt(level) is { } newFielder)
            (fielder.meet, fielder.power, fielder.agility, fielder.defence) = (newFielder.meet, newFielder.power, newFielder.agility, newFielder.defence);
        if (PitcherStatus is { } pitcher && GetPitcherStatusLevelAt(level) is { } newPitcher)
            (pitcher.ballSpeed, pitcher.accuracy, pitcher.stamina) = (newPitcher.ballSpeed, newPitcher.accuracy, newPitcher.stamina);
        evaluationCache = new(this);
    }

    public int GetConsumeClubBudget(int materialNum) => materialNum * level * SharedConstants.I.character.combine.clubBudgetPerLevel;

    /// A card of her own group always works, others only if they have at least her rarity.
    public bool CanExcess(ICharacter other)
    {
        if (CharacterMaster is not { } own || other.CharacterMaster is not { } material) return false;
        if (own.groupId == material.groupId) return true;
        return other.Rarity >= BaseRarity && (SharedConstants.I.character.combine.excess.generalGroupIds.Contains(material.groupId)
            || material.TargetProfileIdForProfileIdBearMax == own.characterProfileId);
    }

    public int CalculateEstimatedExcessesCount(IEnumerable<CharacterMaterial> materialItems, IEnumerable<Character> playerStuff) =>
        Excesses.ExcessableCount(SameGroupStuffCount(this, playerStuff) + GeneralGroupStuffCount(this, materialItems));

    public static int SameGroupStuffCount(ICharacter character, IEnumerable<Character> stuffs) => stuffs.Count(character.CanExcess);

    public static int GeneralGroupStuffCount(ICharacter character, IEnumerable<CharacterMaterial> stuffs) =>
        stuffs.Where(character.CanExcess).Sum(stack => stack.amount);

    /// The price of moving one of her limit breaks.
    public int GetRedoExcessBaseCost() => SharedConstants.I.character.redoExcessCost.Of(BaseRarity);

    /// Whether these limit breaks are possible: the total, and the values that they raise.
    public bool CanBreak(Excesses added, int count)
    {
        if (CharacterMaster?.CharacterExcess is not { } gains) return false;
        var (more, held, gain) = (added.ToParam(), Excesses.ToParam(), gains.ToParam());
        return more.All(status => status.Value == 0 || status.Value > 0 && status.Value <= Excesses.Cap - held[status.Key] && gain[status.Key] > 0)
            && more.Values.Sum() == count;
    }

    public Master.Awakening? GetAwakening() => Manager.Master.Awakening.GetByBaseCharacterId(characterId);

    public bool IsAbleToAwake() => IsMaxLevel() && Rarity <= RarityEnum.SSR && GetAwakening() is { } awakening
        && awakening.CanBePaid(
            Manager.Master.AwakeningMaterialRequirement.GetByAwakeningId(awakening.id), Player.User.Data?.user?.clubBudget ?? 0, Player.Item.Items);
}
