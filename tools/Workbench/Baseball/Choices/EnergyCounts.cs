using Quorvin.Match;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// What the player's energy is enough for, if she saves it for important moments.
sealed class EnergyCounts : Measure
{
    /// For each question: whether more energy would be wasted, whether a card is too expensive, and whether one costs a large part of it.
    readonly List<(int Left, bool IsFull, bool IsShort, bool HasDear)> questions = [];

    /// The turning points at which a card would help, but the player can't pay for any.
    int beyondMeans;

    public override void Look(AtBatNow atBat, string school)
    {
        var core = Context.LogicCore;
        if (atBat.IsAsked)
        {
            var menu = OrderMenu.ForPlay();
            questions.Add((core.RemainCost, core.WastesEnergy, Array.Exists(menu.Offers, offer => !offer.Order.EnoughCost), menu.HasDear));
        }
        if (atBat.Moment.IsTurningPoint && OrderMenu.ForAll().Lacking != null) beyondMeans++;
    }

    public override void Report() => Console.WriteLine($"energy at a question {questions.Average(question => question.Left):0.0}, "
        + $"full at {questions.Percent(question => question.IsFull)}, "
        + $"{questions.Where(question => question.IsFull).Percent(question => question.HasDear)} of them with a dear card, "
        + $"too little for a card at {questions.Percent(question => question.IsShort)}; "
        + $"{PerMatch(beyondMeans)} turning points a match at which nothing can be paid");
}
