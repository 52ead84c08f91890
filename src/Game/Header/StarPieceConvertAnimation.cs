using System.Numerics;

namespace Quorvin.GUI;

/// Converts gem pieces into gems. The header shows the amount while they fly there.
public sealed class StarPieceConvertAnimation : Component
{
    [Layout] readonly StarGetAnimation starCompAnimation = null!;

    /// Runs the callback at once when there is nothing to convert, and also when the server refuses.
    public void Play(SceneObject parent, Action callback, Vector2 headerStar)
    {
        if (Player.User.User is not { } user || user.starPiece < SharedConstants.I.user.starPieceExchaneRate)
        {
            callback();
            return;
        }
        NetworkManager.I.Connect(new TaskListInfo(new StarPiecesConvertTask())
        {
            OnSuccess = () => starCompAnimation.Play(parent, headerStar, callback),
            OnError = error =>
            {
                NetworkManager.TellRefusal(error);
                callback();
            },
        });
    }
}
