/*
 * Serves five operations on sister schools with one class, where the mode picks the method, the
 * path, the body and the change to the player's data. Show, Request and Delete share a path and
 * differ only by method.
 */
using Quorvin.Model;

namespace Quorvin.Scripts.GameScripts.Network.Task;

/// The sister schools, and what becomes of them.
public class FriendshipsTask(ulong friendId, FriendshipsTask.Mode mode) : ApiTask<PlayerFriendship>(MethodOf(mode), PathOf(mode))
{
    public enum Mode { Show, Request, Delete, Approve, Decline }

    /// <summary>
    /// The id 0 is only a filler, as Show sends no body.
    /// </summary>
    public FriendshipsTask() : this(0, Mode.Show) { }

    public PlayerFriendship? Result => Answer;

    static RequestMethod MethodOf(Mode mode) => mode switch
    {
        Mode.Show => Get,
        Mode.Request => Post,
        Mode.Delete => Delete,
        Mode.Approve or Mode.Decline => Patch,
        _ => throw new ArgumentOutOfRangeException(nameof(mode)),
    };

    static string PathOf(Mode mode) => mode switch
    {
        Mode.Approve => "/friendships/approve",
        Mode.Decline => "/friendships/decline",
        _ => "/friendships",
    };

    protected override void PrepareRequest()
    {
        if (mode != Mode.Show) AddRequestBody("friendId", friendId);
    }

    /// <summary>
    /// Request and Approve leave the local list as it is, so a Show is needed to see their effect.
    /// </summary>
    protected override void UpdateModel()
    {
        if (mode == Mode.Show) Player.Friendship.Set(Answer);
        else if (mode is Mode.Delete or Mode.Decline) Player.Friendship.Data?.Delete(friendId);
    }
}
