using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// The large card of a best performer, with what she has done.
public sealed class CharacterPerformance : Component
{
    [Layout] readonly Image situationCard = null!;
    [Layout] readonly Text rbi = null!, hits = null!, homeRun = null!;

    Animator Animator => field ??= Get<Animator>()!;

    public bool IsAnimatorEnded => Animator.NormalizedTime >= 1;

    public void SetData(Record record)
    {
        var card = record.TeamCharacter?.Character;
        situationCard.Picture = (card?.Rarity > RarityEnum.SSR ? card.SkinCharacter : card?.CharacterMaster)?.GetCharacterListLargeSprite();
        Object.Active = true;
        (rbi.Value, hits.Value, homeRun.Value) = ($"{record.Rbi}", $"{record.Hits}", $"{record.HomeRun}");
    }

    public void SkipShowHeroineAnimation() => Animator.Play(Animator.State, 1);
}
