/*
 * Keeps one random crowd per world, so that the same girls stand there each time the screen is
 * refreshed. Gather creates it when there is none and brings the captain up to date, Show puts it
 * on the figures, and Delete makes the next Gather draw a new one.
 */
using Quorvin.Characters;

namespace Quorvin.Scene;

/// The girls who wait for the draw: the player's captain and seven girls of other schools. They stay the same until the set is over.
public sealed class LeagueMatchCrowd
{
    const int CharacterObjectCount = 8;

    static readonly string[] Bodies = ["stand", "cheer", "stretch", "wait", "catch", "sit"];
    static readonly PerWorld<LeagueMatchCrowd?> Shared = new(() => null);

    readonly int[] characters;
    readonly string[] bodies;
    readonly int captainIndex;

    LeagueMatchCrowd(int captain, Random random)
    {
        captainIndex = random.Next(CharacterObjectCount);
        var others = Master.CharacterProfile.Where(person => person.id >= PersonIds.FirstRival).Select(person => person.id).ToArray();
        random.Shuffle(others);
        // The captain is put between two parts of the shuffled rivals. With captainIndex 2, two
        // rivals come before her and five after her, which makes 8.
        characters = [.. others.Take(captainIndex), captain, .. others.Skip(captainIndex).Take(CharacterObjectCount - 1 - captainIndex)];
        // Drawn with repetition, so several girls can have the same motion.
        bodies = random.GetItems(Bodies, CharacterObjectCount);
    }

    /// Uses the current captain.
    public static LeagueMatchCrowd Gather()
    {
        int captain = Player.Team.Data?.order?.Captain?.CharacterProfileId ?? 0;
        var crowd = Shared.Value ??= new(captain, World.Current.Random);
        // The player may have changed her captain since the crowd was drawn; only this place is
        // replaced.
        crowd.characters[crowd.captainIndex] = captain;
        return crowd;
    }

    public static void Delete() => Shared.Value = null;

    public void Show(IReadOnlyList<SmallFigure> figures)
    {
        foreach (var (place, figure) in figures.Index())
        {
            figure.Object.Active = place < characters.Length;
            // Figures beyond the crowd are hidden and keep their old shot.
            if (place >= characters.Length) continue;
            figure.Shot = figure.Shot with { Person = PersonIds.Of(characters[place]), Uniform = place == captainIndex ? Uniform.Home : null };
            figure.Motion = bodies[place];
        }
    }
}
