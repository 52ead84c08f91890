using Quorvin.Scene.Order;

namespace Quorvin.LocalServer;

/// The captain of a school is one of its two best players, even with a weaker card. The levels
/// of the others are reduced, so that the total strength stays the same.
static class LeadingCaptain
{
    // Relative to the next best player. Pitchers have so much influence that they need hardly any lead, and gain mainly in stamina.
    const double Batter = 1.05, Pitcher = 1.01, ByStamina = 2.0 / 3;

    public static void Strengthen(MatchDetailOrder order)
    {
        float bench = TeamGradeScoreCalculator.ShareOfBench(order.characters.Count(girl => girl.IsBenchMember));
        var captain = new Player(order.GetCaptain()!, bench);
        List<Player> others = [.. order.characters.Where(girl => girl.id != order.captainId).Select(girl => new Player(girl, bench))];
        int next = others.Select(girl => girl.Strength).OrderDescending().ElementAt(1);
        double missing = next * (captain.Mound == null ? Batter : Pitcher) - captain.Strength;
        if (missing <= 0) return;
        if (captain.Mound is { } mound) captain.Girl.Train(1 + missing * (1 - ByStamina) / mound.control, 1 + missing * ByStamina / mound.stamina);
        else captain.Girl.Train(1 + missing / captain.Trained);
        double less = missing * captain.Weight / others.Sum(girl => girl.Trained * girl.Weight);
        others.ForEach(girl => girl.Girl.Train(1 - less));
    }

    /// A girl before the change.
    sealed class Player(MatchDetailCharacter girl, float bench)
    {
        readonly ScoreCache score = (girl.IsBenchMember ? new BenchCalculator(girl) : (MemberCalculatorBase)new StartingCalculator(girl)).Cache;

        public MatchDetailCharacter Girl => girl;
        public MatchPitcherStatus? Mound { get; } = girl.pitcherTurn > 0 ? girl.baseballStatus!.PitcherStatus : null;
        public int Strength => score.BaseScore;

        /// The part of her strength that training changes.
        public int Trained => Mound is { } mound ? mound.control + mound.stamina : score.FielderStatusScore;

        /// How much of it counts for the team.
        public float Weight => score.SuitabilityCorrection * (girl.IsBenchMember ? bench : 1);
    }
}
