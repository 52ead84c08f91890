/*
 * Looks up one user by id and leaves the answer in Result, without storing it in Player.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Another player's profile.
public class UserSearchTask(ulong userId) : ApiTask<Friendship>(Get, "/users/search")
{
    public Friendship? Result => Answer;

    protected override void PrepareRequest() => AddRequestBody("userId", userId);
}
