using Quorvin.Model;

namespace Quorvin.Network;

/// What the home screen shows of the player.
public class MypageTask() : ApiTask<PlayerMypage>(Get, "/mypage")
{
    protected override void UpdateModel() => Player.Mypage.Set(Answer);
}
