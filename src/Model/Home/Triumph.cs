namespace Quorvin.Model;

/// A recent success, which the club celebrates for a while.
public class Triumph
{
    public enum Kind { Chapter, League, Cup }

    public Kind kind;
    public int number; // the chapter, the level of the league, or the rank of the tournament's class
    public long endAt; // Unix seconds

    /// The current celebration.
    public static Triumph? Current => Player.Mypage.Data?.mypage?.triumph is { } triumph && TimeManager.ClientTimeStamp < triumph.endAt ? triumph : null;
}
