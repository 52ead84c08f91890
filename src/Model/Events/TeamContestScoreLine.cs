/*
 * Carries a player's rank, progress and looks, and exposes the school fields through
 * IWithSchoolName, so that the full school name comes from the shared extension method.
 */
namespace Quorvin.Model;

/// One of the best players of a team.
public sealed class TeamContestScoreLine : PlayerExtension.IWithSchoolName
{
    public int rank;
    public int progress;
    public string schoolName = "";
    public int schoolSuffix;
    public string userName = "";
    public int captainCharacterId;
    public Uniform? uniform;

    public string SchoolName => schoolName;
    public int SchoolSuffix => schoolSuffix;
    public string FullSchoolName => this.SchoolNameCompletion();
}
