using System.Text.Json;
using Quorvin.Model.Master;

namespace Quorvin.Scene.Competition;

/// The tags of a match: the available ones and the player's last choice. Matches against the class's own school have none.
public sealed class ChallengeTagSetting(bool isNpcMatch) : IChallengeTagSetting
{
    public static string ChallengeTagKey => $"Competition{Player.Competition.CurrentCompetition?.Id ?? 0}_ChallengeTag";

    public ChallengeTagCollection TagCollection => field ??= LoadTagPref();

    /// The tags that the school's class allows.
    public List<CompetitionChallengeTag> ShowUpTags =>
        [.. Player.Competition.CurrentCompetition?.MasterModel?.AllChallengeTags.Where(tag => !tag.IsLowerClassLimitTag()
            && !tag.IsUpperClassLimitTag()) ?? []];

    ChallengeTagCollection LoadTagPref()
    {
        if (isNpcMatch || !PrefUtil.HasKey(ChallengeTagKey)) return new();
        try
        {
            if (GameJson.Read<ChallengeTagCollection>(PrefUtil.GetString(ChallengeTagKey)) is { ids: not null } stored) return stored;
        }
        catch (JsonException) { }
        Log.Error("The chosen challenges can't be read");
        return new();
    }

    public void SaveTagPref()
    {
        if (isNpcMatch) return;
        TagCollection.SaveCache();
        PrefUtil.SetString(ChallengeTagKey, GameJson.Write(TagCollection));
        PrefUtil.Save();
    }
}
