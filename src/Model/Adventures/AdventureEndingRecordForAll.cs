namespace Quorvin.Model;

/// Another player's record.
public class AdventureEndingRecordForAll : AdventureEndingRecord, PlayerExtension.IWithSchoolName
{
    public string schoolName = "";
    public int schoolSuffix;
    public int epithetId;

    public string SchoolName => schoolName;
    public int SchoolSuffix => schoolSuffix;
}
