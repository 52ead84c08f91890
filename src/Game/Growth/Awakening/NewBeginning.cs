namespace Quorvin.Scene;

/// In words, what it brings a girl to become one of the rarest, since she begins anew at level 1 then.
static class NewBeginning
{
    public static string Gain(Character after) =>
        Localize.I.Format("AwakeningURGain", after.GetMaxLevel(), $"{after.GrownTo(after.GetMaxLevel()).Evaluation.EvaluationScore:N0}");

    /// The way back to her old strength, counted in the best dolls for her.
    public static string Climb(Character before, Character after)
    {
        int level = after.LevelToMatch(before);
        var doll = Master.Character.First(card => card is { combineStuffCharacter: AutoTraining.ForLevels, Rarity: RarityEnum.SR }
            && card.element == after.CharacterMaster?.element);
        double worth = CharacterLevelupExtensions.GetLevelupExp(new CharacterMaterial { characterId = doll.id }, after, campaign: null);
        return Localize.I.Format("AwakeningURClimb", level, (int)Math.Ceiling(after.GetTotalExpLevelAt(level) / worth),
            Player.MaterialCharacter.GetMaterialByCharacterId(doll.id)?.amount ?? 0);
    }
}
