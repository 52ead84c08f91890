using System.Globalization;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.LocalServer;

/// The players of another school, the nine in batting order first.
/// <param name="Captain">Her profile id, or 0 for a team without a captain.</param>
/// <param name="Uniform">Null for girls without a school.</param>
public sealed record Squad(int Captain, IReadOnlyList<Squad.Member> Members, Uniform? Uniform = null)
{
    // Indices in the batting order.
    const int Cleanup = 3, LastForStars = 4;

    public Member Leader => Members.FirstOrDefault(member => member.Look.characterProfileId == Captain, Members[0]);

    /// <param name="Card">Defines how she plays.</param>
    /// <param name="Position">0 on the bench.</param>
    /// <param name="Turn">Her pitching role, as in <see cref="Position.PitcherTurn"/>.</param>
    /// <param name="Girl">Her identity. 0 for the girl of the card.</param>
    public readonly record struct Member(int Card, int Level, int Position, int Turn, int Girl = 0)
    {
        /// The card with her picture.
        public Character Look
        {
            get
            {
                var played = Master.Character.Get(Card)!;
                return Girl == 0 ? played : Master.Character.GetByProfileId(Girl).MinBy(card => Math.Abs(card.rarity - played.rarity))!;
            }
        }
    }

    /// <param name="lineup">position:card:level in batting order</param>
    /// <param name="bench">card:level:turn</param>
    public static Squad Read(int captain, string lineup, string bench, Uniform uniform) => new(captain,
    [
        .. from member in Numbers(lineup)
            select new Member(member[1], member[2], member[0], member[0] == (int)Model.Position.Index.Pitcher ? (int)Model.Position.PitcherTurn.Starter : 0),
        .. from member in Numbers(bench) select new Member(member[0], member[1], 0, member[2]),
    ], uniform);

    /// Raises or lowers the levels, evenly distributed, within the limits of each card.
    public Squad Raised(int levels, Func<int, int> lastLevel) => this with
    {
        Members = [.. Members.Select((member, place) => member with
        {
            Level = Math.Clamp(member.Level + (int)Math.Floor((levels + place) / (double)Members.Count), 1, lastLevel(member.Card)),
        })],
    };

    /// The same team with other girls, each of whom plays like the card in her place. The captain
    /// bats near the top, because players expect her there, unless she pitches.
    public Squad PlayedBy(Roster school)
    {
        List<Member> members = [.. Members.Select((member, place) => member with { Girl = GirlAt(member, place) })];
        int turn = members.FindIndex(member => member.Girl == school.Captain);
        if (turn > LastForStars && members[turn].Position > (int)Model.Position.Index.Pitcher)
        {
            var captain = members[turn];
            members.RemoveAt(turn);
            members.Insert(Cleanup, captain);
        }
        return new(school.Captain, members, school.Uniform);

        int GirlAt(Member member, int place) => school.Girls[member.Position > 0 ? member.Position - 1 : place];
    }

    /// Lets the captain play like her own card.
    public Squad LedOnHerCard() => this with { Members = [.. Members.Select(member => member == Leader ? member with { Card = member.Look.id } : member)] };

    static IEnumerable<int[]> Numbers(string members) => members.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(member => Array.ConvertAll(member.Split(':'), part => int.Parse(part, CultureInfo.InvariantCulture)));
}
