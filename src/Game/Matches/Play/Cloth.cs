namespace Quorvin.Match.Game.Play;

using Quorvin.Characters;
using SkiaSharp;

/// A flag or banner in a school's color.
public sealed class Cloth : Component
{
    const float Sway = 7, SecondsOfSway = 0.9f;

    [Layout] readonly Image cloth = null!, crest = null!;
    [Layout] readonly Text? schoolName;

    /// Separates the banner from a fence of the same color.
    [Layout] readonly Image? edge;

    [Layout] public bool IsOwn { get; private set; }

    /// Banners are tied to the fence.
    public bool IsFlag => schoolName == null;

    Data.Team? Team => IsOwn ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam;

    protected override void OnCreated()
    {
        if (Team is { } team) Show(team.Uniform, Crests.Of(team.schoolName, IsOwn ? null : team.Uniform), team.SchoolName);
    }

    public void Show(Model.Uniform school, Picture? crest, string words)
    {
        cloth.Color = SchoolBadge.ColorOf(school, SKColors.White);      // the first frame adds the light, and the scene may be short
        this.crest.Picture = crest;
        schoolName?.Value = words;
    }

    public void Shine(SKColor light, float seconds)
    {
        if (Team is { } team) cloth.ColorTo(SchoolBadge.ColorOf(team.Uniform, light), seconds).Ease(Ground.ByShades);
        crest.ColorTo(light, seconds).Ease(Ground.ByShades);
        schoolName?.ColorTo(light, seconds).Ease(Ground.ByShades);
        edge?.ColorTo(light, seconds).Ease(Ground.ByShades);
    }

    public void Wave(int times)
    {
        if (!Object.HasTweens()) Rect.PunchRotation(Sway, times * SecondsOfSway, 2 * times);
    }
}
