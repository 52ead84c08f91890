/*
 * Finds a reward category by its exact, case-sensitive name, through a dictionary built once; null
 * and unlisted names give Unknown.
 */
namespace Quorvin.Model.Enum;

public static class EpisodeRewardCategoryExtension
{
    static readonly Dictionary<string, EpisodeRewardCategory> Categories = System.Enum.GetValues<EpisodeRewardCategory>()
        .ToDictionary(category => $"{category}");

    public static EpisodeRewardCategory ToRewardCategory(string? value) => Categories.GetValueOrDefault(value ?? "");
}
