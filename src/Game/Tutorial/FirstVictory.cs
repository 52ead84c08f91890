using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

namespace Quorvin.Tutorial;

/// The end of the first match: the winner and the complete scoreboard, until the player presses the button.
public sealed class FirstVictory : Component
{
    const int Hitter = 1, Runner = 2;       // the players in the film

    [Layout] readonly float secondsToLook;
    [Layout] readonly MatchCommonBg background = null!;
    [Layout] readonly Text ownRuns = null!, rivalRuns = null!, ownName = null!, rivalName = null!, hitterName = null!, runnerName = null!;
    [Layout] readonly Image ownCrest = null!, rivalCrest = null!;
    [Layout] readonly SceneObject ownLine = null!, rivalLine = null!;
    [Layout] readonly OrderPlate lastSign = null!;
    [Layout] readonly Button next = null!;

    protected override void OnCreated() => next.Object.Active = false;

    /// <param name="sign">The skipper's last order; null when the player returns to this screen later.</param>
    public void Enter(Model.Master.Tactic? sign, Action then)
    {
        next.OnOneClick(() =>
        {
            next.Interactable = false;
            then();
        });
        Object.Active = true;
        Show(Context.GameData!);
        lastSign.Object.Active = sign != null;
        if (sign != null) lastSign.Show(sign, Localize.I.Format("FilmLastSign", sign.title), hasWorked: true);
        After(secondsToLook, () => next.Object.Active = true);
    }

    void Show(Match.Data.Game match)
    {
        AudioManager.I.StopBgm();
        background.SetBg(match.weather, match.stadiumId, match.rivalTeam.Uniform, MatchCommonBg.LastLight, match.resultArg.MainMatchParam.ChapterId);
        (hitterName.Value, runnerName.Value) = (Master.CharacterProfile.Get(Hitter)!.FullName, Master.CharacterProfile.Get(Runner)!.FullName);
        var (own, rival) = (match.playerTeam, match.rivalTeam);
        (ownRuns.Value, rivalRuns.Value) = ($"{match.playerScore}", $"{match.rivalScore}");
        (ownName.Value, rivalName.Value) = (own.SchoolName, rival.SchoolName);
        (ownCrest.Picture, rivalCrest.Picture) = (Crests.Of(own.schoolName), Crests.Of(rival.schoolName, rival.Uniform));
        Write(ownLine, own.schoolName, [.. match.innings.Where(half => half.isPlayerTurn)], match.playerScore, hasWalkedOff: true);
        Write(rivalLine, rival.schoolName, [.. match.innings.Where(half => !half.isPlayerTurn)], match.rivalScore, hasWalkedOff: false);
        MatchResultScene.LetCaptainCheer(match);
    }

    /// The film contains the winning hit, so its runs are missing in the last inning.
    static void Write(SceneObject line, string school, Inning[] halves, int score, bool hasWalkedOff)
    {
        List<int> runs = [.. halves.Select(half => half.Runs)];
        int missing = score - runs.Sum(), hits = halves.Sum(half => half.atBats.Count(atBat => atBat.IsHit()));
        line.Find<Text>("name")!.Value = school;
        // When the player returns later, only the final score is known.
        if (runs.Count > 0) runs[^1] += missing;
        string innings = string.Join(' ', runs);
        line.Get<ScoreLine>()!.Innings = hasWalkedOff && runs.Count > 0 ? Localize.I.Format("MatchBoardWalkOff", innings) : innings;
        line.Find<Text>("runsText")!.Value = $"{score}";
        line.Find<Text>("hits")!.Value = runs.Count > 0 ? $"{hits + missing}" : "-";
    }
}
