/*
 * Defines the positions and pitching roles and converts between them. Index covers places on the
 * field, the bench and the pitching roles in one numbering, while PitcherTurn is a set of flags
 * for the roles alone. GetGroup and GetPitcherTurnFromPosition map an Index to something coarser,
 * and GetIndexByPitcherTurn leads back to a single Index.
 */
namespace Quorvin.Model;

/// The positions of players and the roles of pitchers.
public static class Position
{
    /// The first place in the batting order that belongs to the bench.
    public const int FirstBenchOrder = 10;

    public enum Index
    {
        /// <summary>
        /// The members count up from here: Bench is 0, Pitcher 1, Right 9, Starting 10 and
        /// PinchHitter 13. A member inserted in between shifts the later numbers, which
        /// SimulatableCharacter stores as plain integers.
        /// </summary>
        [EnumDescription("None")] None = -1,
        [EnumDescription("Bench")] Bench,
        [EnumDescription("PositionIndexShortPitcher")] Pitcher,
        [EnumDescription("PositionIndexShortCatcher")] Catcher,
        [EnumDescription("PositionIndexShortFirst")] First,
        [EnumDescription("PositionIndexShortSecond")] Second,
        [EnumDescription("PositionIndexShortThird")] Third,
        [EnumDescription("PositionIndexShortShortStop")] ShortStop,
        [EnumDescription("PositionIndexShortLeft")] Left,
        [EnumDescription("PositionIndexShortCenter")] Center,
        [EnumDescription("PositionIndexShortRight")] Right,
        // Pitching roles, which are displayed like positions.
        [EnumDescription("PositionMarkStarting")] Starting,
        [EnumDescription("PositionMarkReceiver")] Receiver,
        [EnumDescription("PositionMarkCloser")] Closer,
        [EnumDescription("PositionIndexShortPinchHitter")] PinchHitter,
    }

    /// A cell can have several of these.
    [Flags]
    public enum PitcherTurn { None, Starter = 1, Relief = 2, Stopper = 4 }

    public enum Group { None = -1, Pitcher, Catcher, Infielder, Outfielder }

    /// Marks for the use of material cards.
    public enum StuffIndex { LevelUp = 13, Awakening, Sell, Skill }

    /// <summary>
    /// Has neither Pitcher nor a pitching role, so it lists the eight other places on the field.
    /// </summary>
    public static readonly Index[] FielderIndices =
        [Index.Catcher, Index.First, Index.Second, Index.Third, Index.ShortStop, Index.Left, Index.Center, Index.Right];

    /// <summary>
    /// The text key contains the member's name, for example PositionIndexLeft, so renaming a member
    /// of Index needs a new key in the texts too.
    /// </summary>
    public static string GetPositionName(Index index) => Localize.I.Get($"PositionIndex{index}");

    /// <summary>
    /// Bench, PinchHitter and undefined numbers end up in Group.None, like None itself.
    /// </summary>
    public static Group GetGroup(Index index) => index switch
    {
        Index.Pitcher or Index.Starting or Index.Receiver or Index.Closer => Group.Pitcher,
        Index.Catcher => Group.Catcher,
        Index.First or Index.Second or Index.Third or Index.ShortStop => Group.Infielder,
        Index.Left or Index.Center or Index.Right => Group.Outfielder,
        _ => Group.None,
    };

    public static bool IsPositionRelatePitcher(Index index) => GetGroup(index) == Group.Pitcher;

    /// <summary>
    /// Pitcher and Starting both become Starter, so a round trip through GetIndexByPitcherTurn
    /// turns Pitcher into Starting.
    /// </summary>
    public static PitcherTurn GetPitcherTurnFromPosition(Index index) => index switch
    {
        Index.Pitcher or Index.Starting => PitcherTurn.Starter,
        Index.Receiver => PitcherTurn.Relief,
        Index.Closer => PitcherTurn.Stopper,
        _ => PitcherTurn.None,
    };

    /// The pitcher's first role.
    public static Index GetIndexByPitcherTurn(PitcherTurn turn) =>
        turn.HasFlag(PitcherTurn.Starter) ? Index.Starting
        : turn.HasFlag(PitcherTurn.Relief) ? Index.Receiver
        : turn.HasFlag(PitcherTurn.Stopper) ? Index.Closer
        : Index.Pitcher;

    internal static void Check(Index position)
    {
        // Accepts -1 to 13, the full range of Index. The upper bound names the last member, so a
        // member added after PinchHitter must replace it here.
        if (position is < Index.None or > Index.PinchHitter) throw new ArgumentOutOfRangeException(nameof(position), position, null);
    }
}
