namespace Quorvin.Model;

/// How the player and others have reached an ending.
public sealed class AdventureAlbumPage
{
    public List<AdventureEndingRecord> endingRecords = [];
    public List<AdventureEndingRecordForAll> otherEndingRecords = [];
}
