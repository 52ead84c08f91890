namespace Quorvin.Match.Game.Play;

using Quorvin.Characters;

/// A flag or banner in the colour of a school.
public sealed class Cloth : Component
{
    const float Sway = 7, SecondsOfSway = 0.9f;

    [Layout] readonly Image cloth = null!, crest = null!;
    [Layout] readonly Text? schoolName;

    [Layout] public bool IsOwn { get; private set; }

    protected override void OnCreated()
    {
        if ((IsOwn ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam) is not { } team) return;
        cloth.Colour = SchoolBadge.ColourOf(team.Uniform);
        crest.Picture = Crests.Of(team.schoolName, IsOwn ? null : team.Uniform);
        schoolName?.Value = team.SchoolName;
    }

    /// A banner is tied to the fence.
    public bool IsFlag => schoolName == null;

    public void Wave(int times)
    {
        if (!Object.HasTweens()) Rect.PunchRotation(Sway, times * SecondsOfSway, 2 * times);
    }
}
