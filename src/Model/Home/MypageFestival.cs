namespace Quorvin.Model;

/// The festival of the season, while it can still be won today.
public class MypageFestival
{
    public int chapterId;
    public int winsLeft;
}
