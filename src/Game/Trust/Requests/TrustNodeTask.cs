/*
 * Base for board requests that answer with the girl's whole profile.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Changes something on a girl's trust board.
public abstract class TrustNodeTask(string path) : ApiTask<PlayerCharacterProfile>(Post, path)
{
    protected override void UpdateModel()
    {
        if (Answer is not { } profile) return;
        // The profile is updated before DescribeOnUpdate is called with its id. Without an answer,
        // neither happens.
        Player.CharacterProfiles.UpdateCharacterProfile(profile, false);
        Player.CharacterProfiles.DescribeOnUpdate(profile.characterProfileId);
    }

    protected static void Request(TrustNodeTask task, Action? callback) => NetworkManager.I.Connect(new(task) { OnSuccess = callback });
}
