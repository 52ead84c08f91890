/*
 * Looks up which girls the current tournament's conversions affect, and shows itself only if there
 * are some.
 */
using Quorvin.Model.Master;
using Character = Quorvin.Model.Character;

namespace Quorvin.Scene.Competition;

/// Announces that this class converts some skills of the line-up.
public sealed class SkillConversionNotice : Component
{
    [Layout] readonly Button detailButton = null!;

    public Dictionary<CompetitionSkillConversion, List<Character>>? SkillConversionDic { get; private set; }

    /// <summary>
    /// Reads the dictionary at the click, so the dialog gets what the last Set stored.
    /// </summary>
    protected override void OnCreated() => detailButton.OnOneClick(() => CompetitionSkillChangeDialog.Open(SkillConversionDic!));

    public void Set(bool enable)
    {
        // Null without a current tournament, which hides the notice just as an empty dictionary
        // does.
        SkillConversionDic = enable ? Player.Competition.CurrentCompetition?.GetTargetCharactersDictionary() : null;
        Object.Active = SkillConversionDic is { Count: > 0 };
    }
}
