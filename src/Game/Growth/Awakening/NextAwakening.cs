namespace Quorvin.Scene;

static class NextAwakening
{
    /// What a card can become, and at which level. Null for those that awaken no more.
    public static string? WordsOf(Model.Master.Character card) => Master.Awakening.GetByBaseCharacterId(card.id) is { } step
        ? Localize.I.Format("AwakeningNext", card.GetMaxLevel(false), Master.Character.Get(step.resultCharacterId)?.Rarity) : null;
}
