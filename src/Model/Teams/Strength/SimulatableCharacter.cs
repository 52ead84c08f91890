/*
 * Combines a character with a freely chosen position, so that score calculators can rate her there
 * without a change to a team. The constructor derives the bench flag and the pitching role from
 * that position.
 */
using Quorvin.Model;

namespace Quorvin.Scene.Order;

/// A player in a hypothetical place.
public class SimulatableCharacter : IScoreCalculableCharacter
{
    public SimulatableCharacter(Character character, Position.Index position)
    {
        Character = character;
        Position = position;
        // Relief pitchers and closers sit on the bench; Pitcher and Starting count as starters.
        IsBenchMember = position is Model.Position.Index.Bench or Model.Position.Index.Receiver or Model.Position.Index.Closer;
        id = character.id;
        this.position = (int)position;
        // Stays 0 for a fielder even on the mound, so she isn't scored as a pitcher.
        pitcherTurn = character.IsPitcher() ? (int)Model.Position.GetPitcherTurnFromPosition(position) : 0;
    }

    public ulong id { get; set; }
    public int position { get; set; }
    public int pitcherTurn { get; set; }
    public Position.Index Position { get; }
    public Character Character { get; }
    public bool IsBenchMember { get; }
    public Position.Index PitcherPosition => Model.Position.GetIndexByPitcherTurn((Position.PitcherTurn)pitcherTurn);
}
