using Quorvin.Model;

namespace Quorvin.Network;

/// Asks for the girl who practises at another school or, with ids, sends her there.
public class PracticeTask(ulong? userCharacterId = null, ulong? targetUserId = null)
    : ApiTask<PlayerParticipation>(userCharacterId == null && targetUserId == null ? Get : Post, "/character/practice")
{
    public bool Dispatch => Method == Post;

    protected override void PrepareRequest()
    {
        if (!Dispatch) return;
        AddRequestBody("userCharacterId", userCharacterId);
        AddRequestBody("targetUserId", targetUserId);
    }

    protected override void UpdateModel()
    {
        Player.Participation.Set(Answer);
        if (Dispatch) MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecutePracticeSend);
    }
}
