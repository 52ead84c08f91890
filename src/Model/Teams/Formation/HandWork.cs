using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Makes the changes that a player could make by hand, until none of them helps any more.
/// <param name="strengthOf">What a line-up is worth.</param>
sealed class HandWork(Func<List<TeamCharacter>, int> strengthOf)
{
    /// Whoever is weaker in a place can still bring the team a bonus, but no large one.
    const float Nearly = 0.9f;

    const int MostTried = 8;

    /// Who could play.
    public List<Character> Girls { get; } = Player.Character.Characters.FindAll(card => card.CharacterMaster?.IsMaterial() == false && !card.IsInPractice());

    public void Improve(List<TeamCharacter> cells)
    {
        int best = strengthOf(cells);
        bool isBetter = true;
        while (isBetter)
        {
            isBetter = false;
            TryAll(cells, change =>
            {
                change();
                int strength = strengthOf(cells);
                if (strength > best) (best, isBetter) = (strength, true);
                else change();
            });
        }
    }

    /// Makes as few changes as it can, the largest first, until the line-up is worth that much.
    /// <returns>False when it can't be.</returns>
    public bool Reach(List<TeamCharacter> cells, int enough)
    {
        int strength = strengthOf(cells);
        while (strength < enough)
        {
            Action? best = null;
            var most = (Worth: strength, AtHome: int.MaxValue, Strength: strength);
            TryAll(cells, change =>
            {
                change();
                int changed = strengthOf(cells);
                // Of those that are enough, one that lets the girls play where they belong.
                var result = (Math.Min(changed, enough), cells.CountAtHome(), changed);
                if (result.CompareTo(most) > 0) (best, most) = (change, result);
                change();
            });
            if (best == null) return false;
            best();
            strength = most.Strength;
        }
        return true;
    }

    // Done twice, a change undoes itself.
    void TryAll(List<TeamCharacter> cells, Action<Action> attempt)
    {
        foreach (var (i, place) in cells.Index())
        {
            if (place.id == 0) continue;
            foreach (var other in cells.Skip(i + 1).Where(other => other.id != 0)) Exchange(place, other);
            foreach (ulong newcomer in NewcomersFor(place, cells))
            {
                ulong outside = newcomer;
                attempt(() => (place.id, outside) = (outside, place.id));
            }
        }

        void Exchange(TeamCharacter one, TeamCharacter other)
        {
            bool areStarters = one.IsStartingMember && other.IsStartingMember;
            if (one.IsOpenTo(other.Character!) && other.IsOpenTo(one.Character!))
            {
                if (areStarters)
                    attempt(() => (one.position, one.pitcherTurn, other.position, other.pitcherTurn) = (other.position, other.pitcherTurn, one.position, one.pitcherTurn));
                attempt(() => (one.id, other.id) = (other.id, one.id));
            }
            // No bonus is worth a pitcher who bats before better hitters.
            if (areStarters && one.Position != Position.Index.Pitcher && other.Position != Position.Index.Pitcher)
                attempt(() => (one.battingOrder, other.battingOrder) = (other.battingOrder, one.battingOrder));
        }
    }

    List<ulong> NewcomersFor(TeamCharacter place, List<TeamCharacter> cells)
    {
        var others = cells.FindAll(cell => cell != place);
        float least = place.EvaluationScore * Nearly;
        return [.. Girls.Where(girl => girl.id != place.id && place.IsOpenTo(girl)).Select(girl => (girl, Score: place.PlayedBy(girl).EvaluationScore))
            .Where(choice => choice.Score >= least && choice.girl.GoesWith(others)).OrderByDescending(choice => choice.Score).Take(MostTried)
            .Select(choice => choice.girl.id)];
    }
}
