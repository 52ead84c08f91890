namespace Quorvin.Scene.Drill;

/// Cheers for a rare drill: the partner, or else the captain.
public sealed class RareMenuAnimation : Component
{
    [Layout] readonly Match.DressedFigure smallFigure = null!;

    protected override void OnEnabled()
    {
        var girl = Player.Mypage.Data?.mypage?.TrustedCharacter ?? Player.Team.Data?.order?.Captain;
        if (girl != null) smallFigure.SetImage(girl.CharacterProfileId, mirrored: false);
    }
}
