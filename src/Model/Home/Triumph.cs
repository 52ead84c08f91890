namespace Quorvin.Model;

/// What the school has won lately. The club celebrates it for a while.
public class Triumph
{
    public enum Kind { Chapter, League, Cup }

    public Kind kind;
    public int number; // the chapter, the level of the league, or the rank of the tournament's class
    public long endAt; // Unix seconds

    /// What is celebrated now.
    public static Triumph? Current => Player.Mypage.Data?.mypage?.triumph is { } triumph && TimeManager.ClientTimeStamp < triumph.endAt ? triumph : null;
}
