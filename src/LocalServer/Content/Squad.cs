using System.Globalization;
using Character = Quorvin.Model.Master.Character;

namespace Quorvin.LocalServer;

/// Who plays for another school, the nine in batting order first.
/// <param name="Captain">Her profile, or 0 where nobody leads them.</param>
/// <param name="Uniform">Nothing for those who have no school.</param>
public sealed record Squad(int Captain, IReadOnlyList<Squad.Member> Members, Uniform? Uniform = null)
{
    // Places in batting order, from 0.
    const int Cleanup = 3, LastForStars = 4;

    public Member Leader => Members.FirstOrDefault(member => member.Look.characterProfileId == Captain, Members[0]);

    /// <param name="Card">How she plays.</param>
    /// <param name="Position">0 on the bench.</param>
    /// <param name="Turn">When she pitches, as in <see cref="Position.PitcherTurn"/>.</param>
    /// <param name="Girl">Who she is. 0 for the girl of the card.</param>
    public readonly record struct Member(int Card, int Level, int Position, int Turn, int Girl = 0)
    {
        /// The card that shows her.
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

    /// With so many levels more or less, dealt out evenly. Nobody can go beyond her first or last one.
    public Squad Raised(int levels, Func<int, int> lastLevel) => this with
    {
        Members = [.. Members.Select((member, place) => member with
        {
            Level = Math.Clamp(member.Level + (int)Math.Floor((levels + place) / (double)Members.Count), 1, lastLevel(member.Card)),
        })],
    };

    /// The same with other girls, each of whom plays like the card in her place. Their captain doesn't bat near the end, where nobody looks
    /// for a star, unless she pitches.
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

    /// Whoever leads them plays as on her own card.
    public Squad LedOnHerCard() => this with { Members = [.. Members.Select(member => member == Leader ? member with { Card = member.Look.id } : member)] };

    static IEnumerable<int[]> Numbers(string members) => members.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        .Select(member => Array.ConvertAll(member.Split(':'), part => int.Parse(part, CultureInfo.InvariantCulture)));
}
