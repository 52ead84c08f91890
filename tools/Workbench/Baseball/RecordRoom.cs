/*
 * Plays prepared matches through Endings and shows what they leave in Context: Enter stores the
 * record of each match and then opens the list of results, while ShowBoxScore plays one match and
 * hands its data to the dialog.
 */
using Quorvin.Dialog;
using Quorvin.Match;
using Quorvin.Model.Enum;
using Quorvin.Scene;

namespace Quorvin.Workbench.Baseball;

/// The records of a few matches that were really played, with the box score of one.
static class RecordRoom
{
    static readonly string[] Matches = ["main", "main-lost", "main-drawn", "league", "ranking"];

    public static void Enter()
    {
        foreach (string match in Matches)
        {
            Endings.Play(match);
            Context.RecordStore();
        }
        MatchResultLogScene.ChangeScene();
    }

    public static void ShowBoxScore()
    {
        var result = Endings.Play("main");
        // The remainder runs from 0 to Zone - 1, so the conditions go from 1 up to Zone and then
        // start again at 1.
        foreach (var (i, member) in Context.GameData!.playerTeam.members.Index()) member.condition = 1 + i % (int)Condition.Zone;
        MatchIndividualRecordDialog.Open(new(Context.GameData.Record, Context.GameData.EnemyCalculator,
            MatchIndividualRecordDialog.ShowMode.Victory, result.InningScores!));
    }
}
