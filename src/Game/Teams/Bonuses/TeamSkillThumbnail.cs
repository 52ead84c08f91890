/*
 * Draws the badge of a team bonus from a group id and a level. SetSprite splits the digits of the
 * group id into a kind and an element, SetBlank supplies level 0, and both end in Show, the one
 * method that writes to the layout. Level 0 means inactive and gives the pale look without disc or
 * rank.
 */
using Quorvin.Dialog.TeamSkillInformation;
using Quorvin.Model.Master;
using Quorvin.Model.TeamSkill;
using Element = Quorvin.Model.Enum.Element;

namespace Quorvin.GUI;

/// A bonus of a line-up: its kind and its level. Pale when it isn't active.
public sealed class TeamSkillThumbnail : Component
{
    [Layout] readonly Shape background = null!;
    [Layout] readonly Image body = null!;
    [Layout] readonly SceneObject disc = null!, batters = null!, rank = null!;
    [Layout] readonly Text battersText = null!, rankText = null!;

    /// In a row of several, the color is enough.
    [Layout] readonly bool showsLevel = true;

    public void Set(TeamSkillBonusRow row)
    {
        // A row of rank 0 passes on its bonus type, so that the pale badge still has the icon of
        // its kind. SetSprite with level 0 would lose it.
        if (row.rank == 0) SetBlank(row.BonusType);
        else Set(row.imageId, row.rank, true);
    }

    /// <summary>
    /// A bonus without effect is drawn as level 0, whatever level was passed.
    /// </summary>
    public void Set(int groupId, int level, bool isEffective) =>
        SetSprite(groupId, isEffective ? TeamSkillOracle.LevelOf(level) : 0);

    /// <param name="level">Starts at 1; 0 shows none.</param>
    public void SetSprite(int groupId, int level)
    {
        if (level == 0)
        {
            SetBlank();
            return;
        }
        // The ones are an element only if the tens are at most 4: 13 gives ElementCount with
        // element value 2, but 52 gives Outfielder with Element.None. Hundreds are ignored, so 113
        // looks like 13.
        Show(KindOf(groupId), groupId / 10 % 10 <= 4 ? (Element)(groupId % 10 - 1) : Element.None, level);
    }

    public void SetBlank(TeamSkillBonusType? bonusType = null) => Show(bonusType, Element.None, 0);

    void Show(TeamSkillBonusType? kind, Element element, int level)
    {
        background.Fill = Fill.Parse(level switch { 0 => "chalk.track", < 4 => "gradient.blueGauge", _ => "gradient.accent" });
        // Pictures of elements include their own disc.
        body.Stencil = element == Element.None;
        // Needs the stencil from the line above, and the size below needs this result in turn, so
        // the order of these steps matters.
        disc.Active = body.Stencil && level > 0;
        // The picture of an element goes before the icon of the kind. With neither, as in SetBlank
        // without a type, the picture is null.
        body.Picture = ElementMark.PictureOf(element) ?? (IconOf(kind) is { } icon ? Picture.Find($"ui/icons/{icon}") : null);
        body.Color = Theme.Color(level == 0 ? "chalk.border" : "white");
        // Only an icon on a disc is drawn at 28; elements and pale badges use the full 42.
        body.Rect.Size = new(disc.Active ? 28 : 42);
        battersText.Value = BattersOf(kind);
        batters.Active = battersText.Value != "";
        rankText.Value = $"{level}";
        rank.Active = showsLevel && level > 0;
    }

    /// <summary>
    /// No kind means no icon, while a kind that isn't listed, such as ElementCount, gets the team
    /// icon.
    /// </summary>
    static string? IconOf(TeamSkillBonusType? kind) => kind switch
    {
        null => null,
        TeamSkillBonusType.Lead => "runner",
        TeamSkillBonusType.Cleanup => "swing",
        TeamSkillBonusType.Bottom => "bunt",
        TeamSkillBonusType.Pitcher => "pos-pitcher",
        TeamSkillBonusType.Infielder => "pos-infield",
        TeamSkillBonusType.Outfielder => "pos-outfield",
        TeamSkillBonusType.CenterLine => "pos-catcher",
        _ => "team",
    };

    static string BattersOf(TeamSkillBonusType? kind) => kind switch
    {
        TeamSkillBonusType.Lead => "1-3",
        TeamSkillBonusType.Cleanup => "4-6",
        TeamSkillBonusType.Bottom => "7-9",
        _ => "",
    };

    // The tens are the kind, the ones the element or the part of the field.
    static TeamSkillBonusType? KindOf(int groupId) => (groupId / 10 % 10, groupId % 10) switch
    {
        (1, _) => TeamSkillBonusType.ElementCount,
        (2, _) => TeamSkillBonusType.Lead,
        (3, _) => TeamSkillBonusType.Cleanup,
        (4, _) => TeamSkillBonusType.Bottom,
        (5, 1) => TeamSkillBonusType.Infielder,
        (5, 2) => TeamSkillBonusType.Outfielder,
        (5, 3) => TeamSkillBonusType.CenterLine,
        (6, _) => TeamSkillBonusType.Pitcher,
        _ => null,
    };
}
