using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// An errand can raise the condition of girls for some days.
static class GoodMoods
{
    public static void Raise(Call c, QuestCharacterConditionBonus bonus)
    {
        foreach (var card in c.Save.Cards.All.Where(bonus.Target).Select(card => c.Save.Cards[card.id]).ToArray())
        {
            int before = card.condition;
            bonus.Raise([card], c.Constants.condition.levelMax);
            if (bonus.duration > 0 && card.condition > before) c.Save.Errands.moods.Add(new() { card = card.id, steps = card.condition - before, endsOn = c.Today + bonus.duration });
        }
    }

    /// Nobody stays cheerful for longer than she should.
    public static void Settle(Call c)
    {
        var moods = c.Save.Errands.moods;
        foreach (var mood in moods.Where(mood => mood.endsOn <= c.Today && c.Save.Cards.Look(mood.card) != null))
            if (c.Save.Cards[mood.card] is var card) card.condition = Math.Max(card.condition - mood.steps, Math.Min(card.condition, c.Constants.condition.normal));
        moods.RemoveAll(mood => mood.endsOn <= c.Today);
    }
}
