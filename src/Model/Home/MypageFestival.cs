namespace Quorvin.Model;

/// The season's festival, if victories are left today.
public class MypageFestival
{
    public int chapterId;
    public int winsLeft;
}
