using System.Globalization;

namespace Quorvin.LocalServer;

/// Who plays for another school, the nine in batting order first.
/// <param name="Captain">Her card.</param>
public sealed record Squad(int Captain, IReadOnlyList<Squad.Member> Members)
{
    /// None for those who help out in the player's own team.
    public Uniform? Uniform { get; init; }

    /// <param name="Position">0 on the bench.</param>
    /// <param name="Turn">When she pitches, as in <see cref="Position.PitcherTurn"/>.</param>
    public readonly record struct Member(int Card, int Level, int Position, int Turn);

    /// <param name="lineup">position:card:level in batting order</param>
    /// <param name="bench">card:level:turn</param>
    public static Squad Read(int captain, string lineup, string bench) => new(captain,
    [
        .. from member in Numbers(lineup) select new Member(member[1], member[2], member[0], member[0] == (int)Model.Position.Index.Pitcher ? (int)Model.Position.PitcherTurn.Starter : 0),
        .. from member in Numbers(bench) select new Member(member[0], member[1], 0, member[2]),
    ]);

    /// With so many levels more or less, dealt out evenly. Nobody can go beyond her first or last one.
    public Squad Raised(int levels, Func<int, int> lastLevel) => this with
    {
        Members = [.. Members.Select((member, place) => member with { Level = Math.Clamp(member.Level + (int)Math.Floor((levels + place) / (double)Members.Count), 1, lastLevel(member.Card)) })],
    };

    /// She takes the place of whoever plays at her position.
    public Squad LedBy(Member captain) => this with
    {
        Captain = captain.Card, Members = [.. Members.Select(member => member.Position == captain.Position ? captain with { Level = member.Level } : member)],
    };

    static IEnumerable<int[]> Numbers(string members) => members.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(member => Array.ConvertAll(member.Split(':'), part => int.Parse(part, CultureInfo.InvariantCulture)));
}
