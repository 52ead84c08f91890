using Quorvin.TownMap.Data;

namespace Quorvin.WanderingSpace;

/// The banner of the club, with the background and the lettering that the player has chosen.
public sealed class TeamBanner : Component
{
    public const string TeamBannerBackGroundKey = "TEAM_BANNER_BACKGROUND_KEY", TeamBannerTextKey = "TEAM_BANNER_TEXT_KEY";

    static readonly int[] Grounds = [11, 12, 13], Letterings = [21, 22, 23];

    [Layout] readonly int furnitureSettingId;
    [Layout] readonly Image background = null!, lettering = null!;
    [Layout] readonly Text schoolName = null!;

    protected override void OnCreated()
    {
        Object.Active = FurnitureSettingLibrary.GetById(furnitureSettingId)?.IsValid == true;
        if (!Object.Active) return;
        schoolName.Value = Player.User.User?.FullSchoolName ?? "";
        Get<Button>().OnOneClick(() => TeamBannerDialog.Open());
        Watch(() => Chosen(TeamBannerBackGroundKey), index => background.Picture = PictureOf(Grounds, index));
        Watch(() => Chosen(TeamBannerTextKey), index => lettering.Picture = PictureOf(Letterings, index));
    }

    public static int Chosen(string key) => PrefUtil.GetInt(key, 0);

    // If a design no longer exists, the first one is used.
    static Picture? PictureOf(int[] designs, int index) =>
        Picture.Find($"Map/Furniture/object_{(index >= 0 && index < designs.Length ? designs[index] : designs[0])}");
}
