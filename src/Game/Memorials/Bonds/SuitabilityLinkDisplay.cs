namespace Quorvin.Scene;

/// The positions that a bond teaches, each with how well. Others stay away.
public sealed class SuitabilityLinkDisplay : Component
{
    [Layout] readonly SceneObject places = null!, placeOrigin = null!;

    public void Show(MemorialLink? link)
    {
        places.DestroyChildren();
        if (link?.LinkCharacter == null) return;
        var (fields, pitches) = (LinkEffectUtility.GetFielderSuitabilityWithStar(link), LinkEffectUtility.GetPitcherSuitabilityWithStar(link));
        foreach (var position in Position.FielderIndices) Add(position, fields[position]);
        foreach (var position in (Position.Index[])[Position.Index.Starting, Position.Index.Receiver, Position.Index.Closer]) Add(position, pitches.GetSuitabilityByPositionIndex(position));
    }

    void Add(Position.Index position, int suitability)
    {
        if (suitability < 1) return;
        var place = placeOrigin.Copy(places);
        place.InChildren<PositionMark>()!.Position = position;
        place.InChildren<SuitabilityMark>()!.Suitability = (PositionSuitabilityEnum)suitability;
    }
}
