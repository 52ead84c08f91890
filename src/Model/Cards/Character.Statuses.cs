using Quorvin.Model.Master;
using Quorvin.Scene.Order;

namespace Quorvin.Model;

// Her strength, and her positions.
public partial class Character
{
    FielderStatus? fielderStatus, fielderStatusWithoutTrust;
    PitcherStatus? pitcherStatus, pitcherStatusWithoutTrust;
    PlayerCharacterProfile? otherTrust; // for a preview
    bool askingLinks;

    /// Includes all bonuses. Null when the card is not in the tables.
    public FielderStatus? FielderStatus => fielderStatus ?? Kept(ref fielderStatus, BuildFielder(ActiveTrustEffect, level));

    public FielderStatus? FielderStatusWithoutTrust => fielderStatusWithoutTrust ?? Kept(ref fielderStatusWithoutTrust, BuildFielder(null, level));

    /// Null for a card that doesn't pitch.
    public PitcherStatus? PitcherStatus => pitcherStatus ?? (Pitches() ? Kept(ref pitcherStatus, BuildPitcher(ActiveTrustEffect, level)) : null);

    public PitcherStatus? PitcherStatusWithoutTrust =>
        pitcherStatusWithoutTrust ?? (Pitches() ? Kept(ref pitcherStatusWithoutTrust, BuildPitcher(null, level)) : null);

    /// The values that she passes on through a link, without trust and her own links.
    public FielderStatus? LinkFielderStatus =>
        CharacterMaster == null ? null : FielderStatus.Build(CharacterMaster, level, isHallOfFame, Excesses, null, null, statusEffort) ?? new();

    public PitcherStatus? LinkPitcherStatus => Pitches() ? PitcherStatus.Build(CharacterMaster, level, isHallOfFame, Excesses, null, null, statusEffort) : null;

    /// A copy of her with this level of trust.
    public Character Trusting(PlayerCharacterProfile profile)
    {
        var after = DeepCopy();
        after.otherTrust = profile;
        var effect = Manager.Master.TrustEffect.GetByProfile(profile);
        after.SetStatus(after.BuildFielder(effect, level), after.Pitches() ? after.BuildPitcher(effect, level) : null);
        return after;
    }

    /// For cards whose values the server has calculated.
    internal void SetStatus(FielderStatus? fielder, PitcherStatus? pitcher) => (fielderStatus, pitcherStatus) = (fielder, pitcher);

    public void RefreshStatus() => (fielderStatus, fielderStatusWithoutTrust, pitcherStatus, pitcherStatusWithoutTrust) = (null, null, null, null);

    /// Clears all values that were calculated from the tables.
    internal void Renew()
    {
        RefreshStatus();
        evaluationCache = null;
    }

    public FielderStatus? GetFielderStatusLevelAt(int lv) => BuildFielder(ActiveTrustEffect, lv);

    public PitcherStatus? GetPitcherStatusLevelAt(int lv) => Pitches() ? BuildPitcher(ActiveTrustEffect, lv) : null;

    public bool IsPitcher() => PitcherStatus != null;

    /// UR pitchers can always play in the field.
    public bool IsFielder() => !IsPitcher() || Rarity == RarityEnum.UR || FielderStatus?.suitability != FielderSuitability.Zero;

    public bool IsPitcherForThumbnail => Position.IsPositionRelatePitcher(GetThumbnailPositionIndex());

    public Position.Index GetThumbnailPositionIndex() =>
        CharacterMaster is { } card && !card.IsMaterial() ? (Position.Index)card.thumbnailPrimaryPosition : Position.Index.None;

    /// As shown on her card, where all pitching roles count as one position.
    public Position.Index MainPosition => CharacterMaster is { } card && !card.IsMaterial() ? card.MainPosition : Position.Index.None;

    public Position.Index MarkedPosition => CharacterMaster is { } card && !card.IsMaterial() ? card.MarkedPosition : Position.Index.None;

    public Position.Group GetThumbnailPositionGroup() => Position.GetGroup(GetThumbnailPositionIndex());

    public Position.Index GetMaximumSuitabilityPosition() =>
        IsPitcher() ? GetMaximumSuitabilityPitcherPosition() : GetMaximumSuitabilityFielderPosition();

    public Position.Index GetMaximumSuitabilityPitcherPosition() => PitcherStatus?.suitability.GetMaximumSuitabilityPosition() ?? Position.Index.None;

    public Position.Index GetMaximumSuitabilityFielderPosition() => FielderStatus?.suitability.GetMaximumSuitabilityPosition() ?? Position.Index.None;

    /// The factor for her strength in a position.
    public float GetPositionCoefficient(Position.Index position) => CharacterEvaluationCorrector.GetPositionCorrectionOf(
        Position.IsPositionRelatePitcher(position) && PitcherStatus is { } pitcher
            ? pitcher.suitability.GetSuitabilityByPositionIndex(position)
            : FielderStatus?.suitability[position] ?? 0);

    public float GetPositionCoefficientForEvaluationScore(Position.Index position) =>
        position is Position.Index.None or Position.Index.Bench ? 1 : GetPositionCoefficient(position);

    /// As in a match: her position doesn't affect batting and running.
    public FielderStatus GetSuitabilityAppliedFielderStatus(Position.Index positionIndex)
    {
        var applied = new FielderStatus(FielderStatus ?? new());
        applied.defence = (int)MathF.Ceiling(applied.defence * Correction(positionIndex, applied.suitability[positionIndex]));
        return applied;
    }

    public PitcherStatus GetSuitabilityAppliedPitcherStatus(Position.Index positionIndex)
    {
        var own = PitcherStatus ?? new();
        var applied = own * Correction(positionIndex, own.suitability.GetSuitabilityByPositionIndex(positionIndex));
        applied.suitability = own.suitability;
        return applied;
    }

    static float Correction(Position.Index position, int suitability) =>
        position is Position.Index.None or Position.Index.Bench ? 1 : CharacterEvaluationCorrector.GetPositionCorrectionOf(suitability);

    FielderStatus? BuildFielder(TrustEffect? trust, int lv) => CharacterMaster is not { } card ? null : WithLinks(
        links => FielderStatus.Build(card, lv, isHallOfFame, Excesses, trust, links, statusEffort) ?? new());

    PitcherStatus BuildPitcher(TrustEffect? trust, int lv) => WithLinks(
        links => PitcherStatus.Build(CharacterMaster, lv, isHallOfFame, Excesses, trust, links, statusEffort) ?? new());

    bool Pitches()
    {
        if (CharacterMaster is not { } card || !card.IsPitcher()) return false;
        if (card.CharacterPitcherStatusMaster != null) return true;
        Log.ErrorOnce($"Card {characterId} has no pitcher's abilities {card.pitcherStatusId}");
        return false;
    }

    // Links can lead back to the same card. A nested call gets its values without links.
    T WithLinks<T>(Func<IEnumerable<MemorialLink>?, T> build)
    {
        if (askingLinks) return build(null);
        askingLinks = true;
        try { return build(MemorialLinks); }
        finally { askingLinks = false; }
    }

    // Values that are calculated during such a nested call are incomplete, and must not be cached.
    T? Kept<T>(ref T? cache, T? status) where T : class => askingLinks ? status : cache = status;
}
