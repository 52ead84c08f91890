namespace Quorvin.Model;

/// One cell of a line-up.
public partial class TeamCharacter : IScoreCalculableCharacter
{
    public ulong id { get; set; } // 0 for an empty cell
    public int battingOrder { get; set; } // 1 to 9 start, 10 and above sit on the bench
    public int position { get; set; }
    public int pitcherTurn { get; set; }

    public Character? Character => Manager.Player.Character.GetCharacterById(id);
    public Position.Index Position => (Position.Index)position;
    public Position.Index PitcherPosition => Model.Position.GetIndexByPitcherTurn((Position.PitcherTurn)pitcherTurn);
    public bool IsBenchMember => position == (int)Model.Position.Index.Bench;
}
