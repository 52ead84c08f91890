namespace Quorvin.Model;

/// How the player and others came to an ending.
public sealed class AdventureAlbumPage
{
    public List<AdventureEndingRecord> endingRecords = [];
    public List<AdventureEndingRecordForAll> otherEndingRecords = [];
}
