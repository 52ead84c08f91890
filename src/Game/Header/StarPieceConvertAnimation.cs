using System.Numerics;

namespace Quorvin.GUI;

/// Turns enough pieces into gems, and tells of it.
public sealed class StarPieceConvertAnimation : Component
{
    [Layout] readonly StarGetAnimation starCompAnimation = null!;

    /// Calls back at once when there is nothing to turn, and also when the server refuses.
    public void Play(SceneObject parent, Action callback, Vector2 headerStar)
    {
        int rate = SharedConstants.I.user.starPieceExchaneRate;
        if (Player.User.User is not { } user || user.starPiece < rate)
        {
            callback();
            return;
        }
        int gems = user.starPiece / rate;
        NetworkManager.I.Connect(new TaskListInfo(new StarPiecesConvertTask())
        {
            OnSuccess = () =>
            {
                PassingNote.Show(Localize.I.Format("StarPieceBecame", gems * rate, gems));
                starCompAnimation.Play(parent, headerStar, callback);
            },
            OnError = error =>
            {
                DialogUtil.ShowOkDialog(Localize.I.Get("Error"), error.errorMessage);
                callback();
            },
        });
    }
}
