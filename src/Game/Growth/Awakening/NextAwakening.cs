namespace Quorvin.Scene;

static class NextAwakening
{
    /// The card's next awakening and its level, in words. Null when there is none.
    public static string? WordsOf(Model.Master.Character card) => Master.Awakening.GetByBaseCharacterId(card.id) is { } step
        ? Localize.I.Format("AwakeningNext", card.GetMaxLevel(false), Master.Character.Get(step.resultCharacterId)?.Rarity) : null;
}
