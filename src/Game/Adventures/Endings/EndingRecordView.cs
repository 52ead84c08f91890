/*
 * Fills one slot of an ending's detail page with the first record of the slot's own type.
 * AlbumDetailView hands the same list to each slot in a group, so every slot picks its record
 * itself and hides its content when there is none.
 */
namespace Quorvin.Scene.OrivelleAdventure.UI;

/// A record about an ending: the first visit, the best one, or that with the weakest company.
public sealed class EndingRecordView : Component
{
    [Layout] readonly AdventureEndingRecordType type;
    [Layout] readonly SceneObject recordContent = null!;
    [Layout] readonly Text clearedAtText = null!, evaluationText = null!;
    [Layout] readonly RankMark gradeImage = null!, teamImage = null!;
    [Layout] readonly Text schoolNameText = null!;
    [Layout] readonly EpithetDisplay epithet = null!;

    public void Show(IEnumerable<AdventureEndingRecord> records)
    {
        var record = records.FirstOrDefault(record => record.Type == type);
        recordContent.Active = record != null;
        if (record == null) return;
        // The type with the lowest team score shows the team's score and rank, the other types
        // those of the journey's grade.
        bool byTeam = type == AdventureEndingRecordType.LowestTeamGradeScore;
        clearedAtText.Value = $"{TimeUtil.FromUnixTime(record.clearedAt):yyyy/MM/dd HH:mm}";
        evaluationText.Value = $"{(byTeam ? record.teamGradeScore : record.gradeScore)}";
        (gradeImage.Object.Active, teamImage.Object.Active) = (!byTeam, byTeam);
        if (byTeam) teamImage.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(record.teamGradeScore)}";
        else gradeImage.Rank = $"{Manager.Master.AdventureGradeScore.CalculateRankByGradeScore(record.gradeScore)}";
        // Only an AdventureEndingRecordForAll brings a school name and an epithet; for other
        // records both fields stay untouched.
        if (record is not AdventureEndingRecordForAll other) return;
        schoolNameText.Value = other.SchoolNameCompletion();
        epithet.SetEpithet(other.epithetId);
    }
}
