using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// Errands that improve the form of girls for some days.
static class GoodMoods
{
    public static void Raise(Call c, QuestCharacterConditionBonus bonus)
    {
        foreach (var card in c.Save.Cards.All.Where(bonus.Target).Select(card => c.Save.Cards[card.id]).ToArray())
        {
            int before = card.condition;
            bonus.Raise([card], c.Constants.condition.levelMax);
            if (bonus.duration > 0 && card.condition > before)
                c.Save.Errands.moods.Add(new() { card = card.id, steps = card.condition - before, endsOn = c.Today + bonus.duration });
        }
    }

    /// The form of all girls on a new day. In the reserve it is at most normal.
    public static void Turn(Call c)
    {
        var (moods, rules) = (c.Save.Errands.moods, c.Constants.condition);
        moods.RemoveAll(mood => mood.endsOn <= c.Today);
        var cheered = moods.ToLookup(mood => mood.card, mood => mood.steps);
        Turn(c.Save.Cards, rules.levelMax);
        Turn(c.Save.Reserve, rules.normal);

        void Turn(Cards cards, int best)
        {
            foreach (var card in cards.All.ToArray())
            {
                int condition = Math.Clamp(rules.normal + DailyForm.StepsOn(card.id, c.Today) + cheered[card.id].Sum(), rules.levelMin, best);
                if (card.condition != condition) cards[card.id].condition = condition;
            }
        }
    }
}
