using Quorvin.Characters;

namespace Quorvin.Scene;

/// The girls who wait for the draw: the player's captain and seven girls of other schools. They stay the same until the set is over.
public sealed class LeagueMatchCrowd
{
    const int CharacterObjectCount = 8;

    static readonly string[] Bodies = ["stand", "cheer", "stretch", "wait", "catch", "sit"];
    static readonly PerWorld<LeagueMatchCrowd?> Shared = new(() => null);

    readonly int[] characters;
    readonly Uniform?[] uniforms = new Uniform?[CharacterObjectCount]; // null for a girl's own uniform
    readonly string[] bodies;

    /// The position of the player's captain.
    public int CaptainIndex { get; }

    LeagueMatchCrowd(int captain, Random random)
    {
        CaptainIndex = random.Next(CharacterObjectCount);
        uniforms[CaptainIndex] = Uniform.Home;
        var others = Master.CharacterProfile.Where(person => person.id >= PersonIds.FirstRival).Select(person => person.id).ToArray();
        random.Shuffle(others);
        characters = [.. others.Take(CaptainIndex), captain, .. others.Skip(CaptainIndex).Take(CharacterObjectCount - 1 - CaptainIndex)];
        bodies = random.GetItems(Bodies, CharacterObjectCount);
    }

    /// Uses the current captain.
    public static LeagueMatchCrowd Gather()
    {
        int captain = Player.Team.Data?.order?.Captain?.CharacterProfileId ?? 0;
        var crowd = Shared.Value ??= new(captain, World.Current.Random);
        crowd.characters[crowd.CaptainIndex] = captain;
        return crowd;
    }

    /// The captains who were drawn replace other girls.
    public void Welcome(IEnumerable<LeagueMatchPvpMatchInformation> opponents)
    {
        foreach (var (place, opponent) in Enumerable.Range(0, CharacterObjectCount).Where(place => place != CaptainIndex).Zip(opponents))
            (characters[place], uniforms[place]) = (Master.Character.Get(opponent.captainMasterId)?.characterProfileId ?? characters[place], opponent.uniform);
    }

    public static void Delete() => Shared.Value = null;

    public void Show(IReadOnlyList<SmallFigure> figures)
    {
        foreach (var (place, figure) in figures.Index())
        {
            figure.Object.Active = place < characters.Length;
            if (place >= characters.Length) continue;
            figure.Shot = figure.Shot with { Person = PersonIds.Of(characters[place]), Uniform = uniforms[place] };
            figure.Motion = bodies[place];
        }
    }
}
