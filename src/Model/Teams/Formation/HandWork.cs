using Quorvin.Model;

namespace Quorvin.Scene.OrderFormation.Logic;

/// Makes the changes that a player could make by hand, until none of them helps any more.
/// <param name="strengthOf">What a line-up is worth.</param>
sealed class HandWork(Func<List<TeamCharacter>, int> strengthOf)
{
    /// Whoever is weaker in a place can still bring the team a bonus, but no large one.
    const float Nearly = 0.9f;

    const int MostTried = 8;

    readonly List<Character> girls = Player.Character.Characters.FindAll(card => card.CharacterMaster?.IsMaterial() == false && !card.IsInPractice());

    public void Improve(List<TeamCharacter> cells)
    {
        int best = strengthOf(cells);
        bool isBetter = true;
        while (isBetter)
        {
            isBetter = false;
            foreach (var (i, place) in cells.Index())
            {
                if (place.id == 0) continue;
                foreach (var other in cells.Skip(i + 1).Where(other => other.id != 0)) Exchange(place, other);
                foreach (ulong newcomer in NewcomersFor(place, cells))
                {
                    ulong outside = newcomer;
                    Try(() => (place.id, outside) = (outside, place.id));
                }
            }
        }

        void Exchange(TeamCharacter one, TeamCharacter other)
        {
            bool areStarters = one.IsStartingMember && other.IsStartingMember;
            if (one.IsOpenTo(other.Character!) && other.IsOpenTo(one.Character!))
            {
                Try(() => (one.id, other.id) = (other.id, one.id));
                if (areStarters) Try(() => (one.position, one.pitcherTurn, other.position, other.pitcherTurn) = (other.position, other.pitcherTurn, one.position, one.pitcherTurn));
            }
            // No bonus is worth a pitcher who bats before better hitters.
            if (areStarters && one.Position != Position.Index.Pitcher && other.Position != Position.Index.Pitcher)
                Try(() => (one.battingOrder, other.battingOrder) = (other.battingOrder, one.battingOrder));
        }

        // Done twice, a change undoes itself.
        void Try(Action change)
        {
            change();
            int strength = strengthOf(cells);
            if (strength > best) (best, isBetter) = (strength, true);
            else change();
        }
    }

    List<ulong> NewcomersFor(TeamCharacter place, List<TeamCharacter> cells)
    {
        var others = cells.FindAll(cell => cell != place);
        float least = place.EvaluationScore * Nearly;
        return [.. girls.Where(girl => girl.id != place.id && place.IsOpenTo(girl)).Select(girl => (girl, Score: place.PlayedBy(girl).EvaluationScore))
            .Where(choice => choice.Score >= least && choice.girl.GoesWith(others)).OrderByDescending(choice => choice.Score).Take(MostTried).Select(choice => choice.girl.id)];
    }
}
