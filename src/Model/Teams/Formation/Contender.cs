using Quorvin.Model;
using Quorvin.Model.Enum;
using Quorvin.Model.TeamSkill;
using Quorvin.Scene.Order;

namespace Quorvin.Scene.OrderFormation.Logic;

/// A card in one place of a team. Thousands of teams are compared, so all relevant values are calculated in advance.
sealed class Contender : ITeamMember
{
    readonly TeamCharacter cell;

    /// <param name="card">The index of the card.</param>
    /// <param name="place">For a pitcher, her role.</param>
    public Contender(int card, Character girl, Position.Index place)
    {
        var turn = girl.IsPitcher() ? Position.GetPitcherTurnFromPosition(place) : Position.PitcherTurn.None;
        var position = place switch
        {
            Position.Index.Starting => Position.Index.Pitcher,
            Position.Index.Receiver or Position.Index.Closer => Position.Index.Bench,
            _ => place,
        };
        // Until there is a batting order, the nine bat in the order of their positions.
        int order = position == Position.Index.Bench ? Position.FirstBenchOrder : (int)position;
        cell = new() { id = girl.id, position = (int)position, pitcherTurn = (int)turn, battingOrder = order, Guest = girl };
        (Card, Place, Profile, Element, EvaluationScore) = (card, place, girl.CharacterProfileId, ((ITeamMember)cell).Element, cell.EvaluationScore);
        if (cell.IsBenchMember) Strength = new BenchCalculator(cell).Score;
        else
        {
            var starting = new StartingCalculator(cell);
            (Strength, Form, Bat) = (starting.ShownScore, 0.1f * starting.Score * (girl.FormInMatch - 1), Bat.Of(cell));
        }
    }

    public int Card { get; }
    public Position.Index Place { get; }

    /// Identifies the card in this place.
    public int Key => Card << 4 | (int)Place;

    public Character Girl => cell.Guest!;
    public int Profile { get; }
    public Element Element { get; }
    public int EvaluationScore { get; }

    /// Her part of the team's strength. For the bench, the value is multiplied by ten.
    public int Strength { get; }

    /// The effect of her current form in a match.
    public float Form { get; }

    /// Only set for fielders.
    public Bat Bat { get; }

    /// She already has this place.
    public bool HasPlace { get; init; }

    int ITeamMember.battingOrder => cell.battingOrder;
    Position.Index ITeamMember.Position => cell.Position;
    Position.PitcherTurn ITeamMember.PitcherTurn => cell.PitcherTurn;

    float ITeamMember.FetchStatusByType(int type) => cell.FetchStatusByType(type);

    bool ITeamMember.HasSkill(int skillId) => Girl.HasSkillInLink(skillId);

    /// Creates her cell in a line-up.
    public TeamCharacter ToCell(int battingOrder) =>
        new() { id = cell.id, position = cell.position, pitcherTurn = cell.pitcherTurn, battingOrder = battingOrder };
}
