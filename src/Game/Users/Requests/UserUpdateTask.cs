using Quorvin.Model;

namespace Quorvin.Network;

/// Changes the player's profile. What the parameter does not name stays.
public class UserUpdateTask(UserUpdateTask.RequestParameter param) : ApiTask<PlayerUser>(Patch, "/user")
{
    protected override void PrepareRequest() => AddRequestBody("user", param.ToParam());

    protected override void UpdateModel() => Player.User.Set(Answer);

    public sealed class RequestParameter
    {
        readonly Dictionary<string, object> changes = [];

        public RequestParameter(int epithetId) => changes["epithetId"] = epithetId;

        /// <param name="localIndex">The place in the list of regions.</param>
        public RequestParameter(string userName, string schoolName, int suffix, int localIndex)
        {
            (changes["userName"], changes["schoolName"], changes["schoolSuffix"]) = (userName, schoolName, suffix);
            if (localIndex >= 0 && localIndex < Master.Local.ObjectList.Count) changes["localId"] = Master.Local.ObjectList[localIndex].id;
        }

        /// Suffix and region that are in no list stay as the user has them.
        public RequestParameter(User user, string userName, string schoolName, int suffix, int localIndex,
            bool exhibitionAllow, ulong supportCharacterId, int usherPolicy) : this(userName, schoolName, suffix, localIndex)
        {
            if (suffix < 0 || suffix >= SharedConstants.I.schoolSuffixes.Count) changes["schoolSuffix"] = user.schoolSuffix;
            changes.TryAdd("localId", user.localId);
            (changes["exhibitionAllow"], changes["usherPolicy"]) = (exhibitionAllow, usherPolicy);
            if (supportCharacterId != 0) changes["supportCharacterId"] = supportCharacterId;
        }

        public Dictionary<string, object> ToParam() => changes;
    }
}
