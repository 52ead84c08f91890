using Quorvin.Characters;

namespace Quorvin.GUI;

/// One of the girls at a place she likes.
public sealed class LoadingPicture : Component
{
    [Layout] readonly Image place = null!;
    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly SceneObject plate = null!;
    [Layout] readonly Text name = null!;

    /// Without a background, nothing is shown.
    public void Show(Picture? picture, int profileId)
    {
        place.Picture = Seasons.InSeason.Of(picture);
        figure.Person = picture == null ? "" : PersonIds.Of(profileId);
        var profile = Master.CharacterProfile.Get(profileId);
        plate.Active = picture != null && profile?.IsInPlayersLanguage == true;
        name.Value = profile?.FullName ?? "";
    }

    /// She moves her lips while a voice plays.
    protected override void OnFrame() => figure.MouthOpen = Mouth.Open;
}
