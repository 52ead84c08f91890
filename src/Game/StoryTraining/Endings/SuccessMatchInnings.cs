using System.Collections;
using System.Numerics;
using Quorvin.Characters;
using Quorvin.SuccessCardGame;

namespace Quorvin.Success;

/// The match of a section in a few seconds: nine innings, and the condition that wins it.
public sealed class SuccessMatchInnings : Component
{
    const float InningTime = 0.3f, DecidingTime = 0.9f, EndTime = 0.8f, RiseTime = 0.25f;

    /// Moves the captains so that the board doesn't cover their faces and they still reach the lower edge of a high window.
    const float Rise = 46, Growth = 1.17f;

    [Layout] readonly Portrait playerFace = null!, rivalFace = null!;
    [Layout] readonly SmallFigure[] ownMates = [], rivalMates = [];
    [Layout] readonly Text matchTitle = null!, sectionNumber = null!, inning = null!, ownRuns = null!, rivalRuns = null!, ownName = null!, rivalName = null!;
    [Layout] readonly ScoreLine ownLine = null!, rivalLine = null!;
    [Layout] readonly SceneObject goal = null!;
    [Layout] readonly RequirementView ways = null!;

    readonly Dictionary<SmallFigure, string> joys = [];
    InningRuns runs = null!;
    Action? showWay;        // null if no condition is met
    int played;
    bool hurries;

    /// <param name="before">The team's values before the match.</param>
    /// <returns>The course of the match.</returns>
    public InningRuns Show(SuccessMatch match, bool win, IEnumerable<Character?> team, int teamGradeScore, SuccessBondsEvidence before)
    {
        var master = Master.SuccessMatch.GetBySectionId(match.sectionId);
        (matchTitle.Value, sectionNumber.Value) = (master?.title ?? "", $"{SuccessCardManager.I.Section}");
        (ownName.Value, rivalName.Value) = match.TeamNames;
        int conditions = master?.conditionGroup ?? 0;
        Compare();
        float share = ways.Share;
        showWay = share < 1 ? null : Compare;
        ways.SetRequirement(conditions);        // showing how far they are met would reveal the result
        goal.Active = ways.Any;
        // The captain is shown in close-up.
        var mates = team.Skip(1).OfType<Character>().Take(ownMates.Length + rivalMates.Length).Select(girl => girl.CharacterProfileId).ToArray();
        Stand(ownMates, mates, Uniform.Home);
        // When the club plays against itself, both sides have its own girls.
        if (match.uniform is { } uniform) Stand(rivalMates, match.mates, uniform);
        else Stand(rivalMates, [.. mates.Skip(ownMates.Length)], Uniform.Of(null, isOwn: false));
        return runs = InningRuns.Of(win, share, World.Random);

        void Compare() => ways.SetRequirement(conditions, teamGradeScore, before);
    }

    void Stand(SmallFigure[] places, int[] girls, Uniform uniform)
    {
        foreach (var (i, place) in places.Index())
        {
            place.Object.Active = i < girls.Length;
            if (i >= girls.Length) continue;
            place.Shot = place.Shot with { Person = PersonIds.Of(girls[i]), Uniform = uniform };
            joys[place] = Match.Feelings.JoyOf(girls[i]);
        }
    }

    /// Skips to the deciding inning, so that an additional press doesn't skip that, too. False when it has been reached.
    public bool TryHurry() => !hurries && played < runs.Deciding && (hurries = true);

    public IEnumerator Play()
    {
        foreach (var captain in new[] { playerFace, rivalFace })
        {
            captain.Rect.MoveTo(captain.Rect.Position + new Vector2(0, Rise), RiseTime).Ease(Ease.OutCubic);
            captain.Rect.ScaleTo(Growth, RiseTime).Ease(Ease.OutCubic);
        }
        for (; played < InningRuns.Innings; played++)
        {
            inning.Value = $"{played + 1}";
            ownLine.Batting = rivalLine.Batting = true;
            bool decides = played == runs.Deciding;
            if (decides && showWay != null)
            {
                showWay();
                ways.LightUp();
                AudioManager.I.PlaySe(Sound.Star);
            }
            if (!hurries || played >= runs.Deciding) yield return Wait.Seconds(decides ? DecidingTime : InningTime);
            Score(ownLine, ownRuns, runs.Own[..(played + 1)]);
            Score(rivalLine, rivalRuns, runs.Rival[..(played + 1)]);
            React(runs.Own[played].CompareTo(runs.Rival[played]));
        }
        yield return Wait.Seconds(EndTime);
    }

    static void Score(ScoreLine line, Text sum, int[] innings)
    {
        line.Innings = string.Join(' ', innings);
        sum.Value = $"{innings.Sum()}";
        if (innings[^1] == 0) return;
        sum.Rect.Pop();
        AudioManager.I.PlaySe(Sound.RunScored);
    }

    // The girls on the leading side are happy until the score changes.
    void React(int better)
    {
        if (better == 0) return;
        Cheer(playerFace, ownMates, better > 0);
        Cheer(rivalFace, rivalMates, better < 0);
    }

    void Cheer(Portrait captain, SmallFigure[] mates, bool glad)
    {
        captain.Expression = glad ? "laugh" : "serious";
        foreach (var mate in mates) (mate.Motion, mate.Expression) = glad ? (joys.GetValueOrDefault(mate, "cheer"), "laugh") : ("stand", "normal");
    }
}
