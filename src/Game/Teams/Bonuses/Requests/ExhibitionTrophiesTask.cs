/*
 * Asks for the trophies of one user and keeps the result on the task; without an answer the
 * properties give an empty list and false.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// The trophies that another player shows.
public class ExhibitionTrophiesTask(ulong userId) : ApiTask<Trophies>(Get, "/users/exhibition_trophies")
{
    public List<Trophy> Trophies => Answer?.trophies ?? [];
    public bool ChampionFlagHolder => Answer is { championFlagHolder: true };

    protected override void PrepareRequest() => AddRequestBody("userId", userId);
}
