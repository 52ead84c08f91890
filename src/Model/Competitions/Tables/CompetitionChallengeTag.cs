/*
 * Describes a challenge tag, the classes it is open to and the tags it clashes with. The tag with
 * id 0 stands for an empty choice; it has no combination digits, so Excludes is false for it with
 * any other tag.
 */
namespace Quorvin.Model.Master;

[MasterTable("competition_challenge_tags")]
public class CompetitionChallengeTag : MasterRecord
{
    public const int EmptyTagId = 0;
    public const string EmptyTagTitle = "Empty";

    const string TypePrefix = "Competition::ChallengeTag::";

    public string title = "";
    public string description = "";
    public string type = "";
    public int effectValue;
    public int additionalChangePointAtWin;
    public int lowerLimitCompetitionClassId; // 0 for no limit
    public int upperLimitCompetitionClassId;
    public string ngCombinationBinaryNumber = ""; // one digit per tag; 1 means that they can't be combined
    public int imageId;

    public CompetitionClass? LowerLimitCompetition => Manager.Master.CompetitionClass.Get(lowerLimitCompetitionClassId);
    public CompetitionClass? UpperLimitCompetition => Manager.Master.CompetitionClass.Get(upperLimitCompetitionClassId);

    /// Makes this an empty tag.
    public static CompetitionChallengeTag SetEmpty() => new() { id = EmptyTagId, title = EmptyTagTitle };

    public bool IsEmpty() => id == EmptyTagId;

    public ChallengeTagType GetTagType()
    {
        var known = EnumNames.Read(type, TypePrefix, ChallengeTagType.None);
        // The empty tag has no type either, so only other tags are reported.
        if (known == ChallengeTagType.None && !IsEmpty()) Log.WarningOnce($"[CompetitionChallengeTag] {id} is of an unknown type: {type}");
        return known;
    }

    /// <summary>
    /// Both limits are inclusive, and a limit whose class isn't found doesn't restrict. A limit
    /// from another class group makes the comparison throw.
    /// </summary>
    public bool IsFor(CompetitionClass own) => (UpperLimitCompetition is not { } upper || upper >= own)
        && (LowerLimitCompetition is not { } lower || lower <= own);

    /// The two tags can't be combined.
    public bool Excludes(CompetitionChallengeTag other) => (Combinations(ngCombinationBinaryNumber) & Combinations(other.ngCombinationBinaryNumber)) != 0;

    /// <summary>
    /// Two tags clash when they share a 1 in the same place from the right: "0110" is 6, "0100" is
    /// 4, and 6 &amp; 4 is not 0. Convert throws on an empty text and above 32 significant digits.
    /// </summary>
    static uint Combinations(string digits) => digits == "" ? 0 : Convert.ToUInt32(digits, 2);
}

public class MasterCompetitionChallengeTagController : Table<CompetitionChallengeTag>;
