/*
 * Copies the rival template once per drawn opponent, fills in the school name and the captain's
 * figure, then waits in a coroutine until the animator reaches its finish state and closes with
 * false.
 */
using System.Collections;
using Quorvin.Characters;

namespace Quorvin.Dialog;

/// A set begins: the captains of the schools that were drawn. The dialog closes by itself.
public sealed class LeagueMatchSetStartDialog : DialogBase<LeagueMatchSetStartDialog, IReadOnlyList<LeagueMatchPvpMatchInformation>, bool>
{
    const string FinishStateName = "Completed";

    static readonly string[] Motions = ["cheer", "stand", "stretch", "wait", "catch"];

    [Layout] readonly Animator animator = null!;
    [Layout] readonly SceneObject rivals = null!, rival = null!;

    public override void Show(IReadOnlyList<LeagueMatchPvpMatchInformation> opponents)
    {
        foreach (var (index, opponent) in opponents.Index())
        {
            var part = rival.Copy(rivals);
            part.Find<Text>("school").Value = PlayerExtension.SchoolNameWith(opponent.schoolName, opponent.schoolSuffix);
            var captain = part.Find<SmallFigure>("captain");
            // A captain without a card in the master data gets an empty Person but still wears the
            // opponent's uniform.
            captain.Shot = captain.Shot with
            {
                Person = Master.Character.Get(opponent.captainMasterId) is { } card ? PersonIds.Of(card.characterProfileId) : "", Uniform = opponent.uniform,
            };
            // The index wraps around the five motions, so a sixth opponent (index 5) cheers like
            // the first.
            captain.Motion = Motions[index % Motions.Length];
        }
        Run(Play());
    }

    IEnumerator Play()
    {
        yield return animator.WaitFor(FinishStateName);
        Close(false);
    }
}
