namespace Quorvin.Scene.Drill;

/// The partner or the captain cheers because the drill is rare.
public sealed class RareMenuAnimation : Component
{
    [Layout] readonly Match.DressedFigure smallFigure = null!;

    protected override void OnEnabled()
    {
        var girl = Player.Mypage.Data?.mypage?.TrustedCharacter ?? Player.Team.Data?.order?.Captain;
        if (girl != null) smallFigure.SetImage(girl.CharacterProfileId, mirrored: false);
    }
}
