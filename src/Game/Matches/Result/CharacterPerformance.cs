using Quorvin.Characters;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// A best performer in her moment, with what she has done.
public sealed class CharacterPerformance : Component
{
    const float NothingAlpha = 0.5f;

    /// Of the last match.
    static readonly PerWorld<string?> Former = new(() => null);

    [Layout] readonly Portrait girl = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text caption = null!, nameText = null!;
    [Layout] readonly SceneObject one = null!, two = null!, three = null!;

    Animator Animator => field ??= Get<Animator>()!;

    /// Without arms that reach over the other girl.
    static readonly string[] BesideAnother = ["cap", "bat-follow"];

    /// How she stands there. Two girls never do the same.
    public string? Pose => girl.Pose;

    public bool IsAnimatorEnded => Animator.NormalizedTime >= 1;

    public void SetData(Record record, bool noHitter = false, string? taken = null)
    {
        if (record.TeamCharacter is { Character: { } card } member)
        {
            girl.Shot = girl.Shot.Of(card, isOwn: true) with { Mirrored = false, Pose = (taken == null ? PosesFor(record) : BesideAnother).Where(pose => pose != taken && pose != Former.Value).Sample() };
            Former.Value = Pose;
            position.Position = member.Position;
            nameText.Value = card.ProfileMaster?.FullName ?? "";
        }
        Object.Active = true;
        if (noHitter) caption.Key = "MatchResultNoHitter";
        if (record.RulesFromMound)
        {
            Show(one, "MatchResultInnings", record.InningsOnMound);
            Show(two, "MatchResultHitsAllowed", $"{record.HitsAllowed}");
            Show(three, "MatchResultStrikeouts", $"{record.Strikeouts}");
        }
        else
        {
            Show(one, "MatchResultRbi", record.Rbi);
            Show(two, "MatchResultHits", record.Hits);
            Show(three, "MatchResultHomeRuns", record.HomeRun);
        }
    }

    static string[] PosesFor(Record record) =>
        record.RulesFromMound ? ["throw-two", "cap", "leap"]
        : record.HomeRun > 0 ? ["bat-follow", "leap", "run-third"]
        : ["cap", "leap", "bat-follow", "run-third"];

    static void Show(SceneObject figure, string label, int count)
    {
        Show(figure, label, $"{count}");
        figure.Get<Group>()!.Alpha = count > 0 ? 1 : NothingAlpha;
    }

    static void Show(SceneObject figure, string label, string value)
    {
        figure.Find("label")!.Get<Text>()!.Key = label;
        figure.Find("value")!.Get<Text>()!.Value = value;
    }

    public void SkipShowHeroineAnimation() => Animator.Play(Animator.State, 1);
}
