/*
 * Requests the conversion and replaces the stored user with the answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Turns pieces into gems.
public class StarPiecesConvertTask() : ApiTask<PlayerUser>(Put, "/user/star_piece")
{
    protected override void UpdateModel() => Player.User.Set(Answer);
}
