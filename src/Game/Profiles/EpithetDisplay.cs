using Quorvin.Model.Master;

namespace Quorvin.GUI;

/// A title on a plate in the colors of its rarity, with a symbol for it or the two girls it is about.
public sealed class EpithetDisplay : Component
{
    const int Laughing = 2;

    [Layout] readonly Shape baseFrame = null!;
    [Layout] readonly Text epithetText = null!;
    [Layout] readonly Image badge = null!;
    [Layout] readonly RoundSdFace firstFace = null!, secondFace = null!;

    public Epithet? Model { get; private set; }

    /// 0 for none.
    public void SetEpithet(int epithetId)
    {
        SetEpithet(Master.Epithet.Get(epithetId));
        if (epithetId != 0 && Model == null) Log.WarningOnce($"[EpithetDisplay] there is no title {epithetId}");
    }

    /// Null shows an empty plate.
    public void SetEpithet(Epithet? epithet)
    {
        Model = epithet;
        epithetText.Object.Active = epithet?.textVisible == true;
        epithetText.Value = epithet?.title ?? "";
        baseFrame.Fill = Fill.Parse(epithet == null ? "sky.100" : $"rarity.{epithet.Rarity}.plate");
        if (epithet != null) epithetText.Color = Theme.Color($"rarity.{epithet.Rarity}.plateText");
        var pair = epithet?.Pair;
        firstFace.Load(pair?.primaryProfileId ?? 0, Laughing);
        secondFace.Load(pair?.secondaryProfileId ?? 0, Laughing);
        badge.Picture = epithet is { badgeImage: not "" } ? IconAtlasManager.I.GetItemIcon(epithet.badgeImage) : null;
        badge.Object.Active = badge.Picture != null;
    }
}
