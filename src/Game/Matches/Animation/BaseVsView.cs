using Quorvin.Match.Animation.NeoStage;

namespace Quorvin.Match.Animation;

/// Shows both schools side by side before the match. Each layout shows the parts that its mode knows.
public abstract class BaseVsView : Component
{
    [Layout] readonly Text? myName, rivalName, myTeamLevel, rivalTeamLevel;
    [Layout] readonly TeamEvaluation? myRank, rivalRank;
    [Layout] readonly CharacterImage? playerCard, rivalCard;
    [Layout] readonly CaptainTab? myCaptain, rivalCaptain;

    public void SetSchoolName(string playerSchoolName, string rivalSchoolName)
    {
        myName?.Value = playerSchoolName;
        rivalName?.Value = rivalSchoolName;
    }

    /// Level 0 means that the school has none to show.
    public void SetTeamLevel(int playerLevel, int rivalLevel)
    {
        ShowLevel(myTeamLevel, playerLevel);
        ShowLevel(rivalTeamLevel, rivalLevel);
    }

    public void SetTeamGradeScore(int playerScore, int rivalScore)
    {
        myRank?.SetImage(playerScore);
        rivalRank?.SetImage(rivalScore);
    }

    /// The girl who is shown for each school.
    public void SetCaptains(ICharacter? player, ICharacter? rival)
    {
        myCaptain?.Show(player);
        rivalCaptain?.Show(rival);
        if (player != null) playerCard?.SetCaptain(player, rival);
        if (rival != null) rivalCard?.SetCaptain(rival, player);
        RivalColor.Worn = rival?.Uniform;
    }

    /// New players don't know levels and ranks yet.
    public void SetupTutorialMode()
    {
        ShowLevel(myTeamLevel, 0);
        HideRivalTeamLevel();
        myRank?.Object.Active = false;
        HideRivalTeamGrade();
    }

    public void HideRivalTeamLevel() => ShowLevel(rivalTeamLevel, 0);
    public void HideRivalTeamGrade() => rivalRank?.Object.Active = false;
    public void KeepRivalTeamGradeSecret() => rivalRank?.SetUnIdentified();

    static void ShowLevel(Text? text, int level)
    {
        if (text == null) return;
        text.Object.Active = level > 0;
        text.Value = Localize.I.Format("MatchVersusLevel", level);
    }
}
