/*
 * Builds a new script in which one silent companion speaks before the first choice and at the end;
 * the given table keeps its rows.
 */
using System.Globalization;

namespace Quorvin.Adventure;

/// An invited companion comments on an event: before the player chooses, and when the journey continues.
static class CompanionTalk
{
    const string Calm = "通常", Glad = "笑い";

    public static SkitScriptTable? With(this SkitScriptTable? skit, IEnumerable<int> companions, int turn)
    {
        // A skit without rows or without a choice is returned as it came.
        if (skit?.Scripts is not { } rows || rows.FindIndex(row => row.IsSelectionCommand) is var choice && choice < 0) return skit;
        int[] silent = [.. companions.Except(rows.Select(row => row.profileId))];
        if (silent.Length == 0) return skit;
        // The turn rotates through the silent ones: with 3 of them, turn 7 takes index 1.
        int girl = silent[turn % silent.Length];
        var told = new SkitScriptTable();
        told.Scripts.AddRange([.. rows.Take(choice), .. Say("journey_choice", Calm), .. rows.Skip(choice), .. Say("journey_on", Glad)]);
        return told;

        IEnumerable<SkitScript> Say(string file, string face) =>
            WrittenLines.Find(file, "profileId", girl.ToString(CultureInfo.InvariantCulture)) is { } words
                ? [new() { profileId = girl, face = face, talk = words }] : [];
    }
}
