/*
 * Describes one clear of an ending; a recordType that isn't recognised reads as Unknown.
 */
namespace Quorvin.Model;

public class AdventureEndingRecord
{
    public string recordType = "";
    public long clearedAt;
    public int gradeScore;
    public int teamGradeScore;

    public AdventureEndingRecordType Type => EnumNames.Read(recordType, AdventureEndingRecordType.Unknown);
}
