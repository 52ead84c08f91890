/*
 * Adds the school to an ending record. Properties repeat the fields because fields can't implement
 * an interface.
 */
namespace Quorvin.Model;

/// The record of another player.
public class AdventureEndingRecordForAll : AdventureEndingRecord, PlayerExtension.IWithSchoolName
{
    public string schoolName = "";
    public int schoolSuffix;
    public int epithetId;

    public string SchoolName => schoolName;
    public int SchoolSuffix => schoolSuffix;
}
