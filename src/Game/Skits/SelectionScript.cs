/*
 * Collects a question and its answers: lines of talk are joined by line breaks, and answers keep
 * the order of their adding.
 */
namespace Quorvin.Scene;

/// A choice as shown to the player.
public sealed class SelectionScript
{
    public string talk = "";
    public readonly List<SelectionOption> options = [];

    public void AddTalk(string text) => talk = talk == "" ? text : $"{talk}\n{text}";

    public void AddOption(string optionText, string jumpFlag, int optionId, int delaySeconds, int masterId) =>
        options.Add(new(optionId, masterId, optionText, jumpFlag, delaySeconds));
}
