using Quorvin.Characters;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// A best performer in her moment, with what she has done.
public sealed class CharacterPerformance : Component
{
    const float NothingAlpha = 0.5f;

    [Layout] readonly Portrait girl = null!;
    [Layout] readonly PositionMark position = null!;
    [Layout] readonly Text nameText = null!, rbi = null!, hits = null!, homeRun = null!;

    Animator Animator => field ??= Get<Animator>()!;

    public bool IsAnimatorEnded => Animator.NormalizedTime >= 1;

    public void SetData(Record record)
    {
        if (record.TeamCharacter is { Character: { } card } member)
        {
            girl.Shot = girl.Shot.Of(card, isOwn: true) with { Mirrored = false };
            position.Position = member.Position;
            nameText.Value = card.ProfileMaster?.FullName ?? "";
        }
        Object.Active = true;
        Show(rbi, record.Rbi);
        Show(hits, record.Hits);
        Show(homeRun, record.HomeRun);
    }

    static void Show(Text figure, int count)
    {
        figure.Value = $"{count}";
        figure.Object.Parent!.Get<Group>()!.Alpha = count > 0 ? 1 : NothingAlpha;
    }

    public void SkipShowHeroineAnimation() => Animator.Play(Animator.State, 1);
}
