using Quorvin.Model;

namespace Quorvin.Network.Adventure;

/// How the player and others came to an ending.
public class AdventureEndingDetailTask(int endingId) : ApiTask<AdventureEndingDetailTask.ResponseData>(Get, $"/adventures/endings/{endingId}")
{
    public sealed class ResponseData
    {
        public List<AdventureEndingRecord> endingRecords = [];
        public List<AdventureEndingRecordForAll> otherEndingRecords = [];
    }

    public ResponseData? Response => Answer;
}
