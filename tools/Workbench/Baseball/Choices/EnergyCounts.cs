using Quorvin.Match;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Workbench.Baseball;

/// What her energy is enough for, if she saves it for the great moments.
sealed class EnergyCounts : Measure
{
    /// At each question, whether more would be lost, whether a card is too dear, and whether one takes much of it.
    readonly List<(int Left, bool IsFull, bool IsShort, bool HasDear)> questions = [];

    /// The turning points at which something would help, and nothing can be paid.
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
