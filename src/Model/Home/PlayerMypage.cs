/*
 * Wraps the home screen's data, which is null until it is filled in.
 */
namespace Quorvin.Model;

public class PlayerMypage
{
    public Mypage? mypage;
}
