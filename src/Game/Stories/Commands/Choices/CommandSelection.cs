/*
 * Builds two to four options from numbered arguments such as text1 and fontSize1, and hands them
 * to the selector, which does the pausing.
 */
namespace Quorvin.Dirarorev;

/// Shows a choice, and pauses the script until the player has chosen.
public sealed class CommandSelection : DramaCommand
{
    protected override void Register() => AddLocking("selector", arguments =>
    {
        int count = arguments.Int("num", 2);
        // Any other number gives two answers: num=5 shows text1 and text2.
        if (count is not (3 or 4)) count = 2;
        Manager.MainScene?.ComponentDirarorevSelectorDefault.BeginSelector([.. Enumerable.Range(1, count).Select(i => new DirarorevSelectorDefault.Option(
            arguments.Path($"text{i}"),
            arguments.Has($"fontSize{i}") ? arguments.Int($"fontSize{i}") : null,
            arguments.Has($"fontStyle{i}") ? arguments.Path($"fontStyle{i}") : null,
            arguments.Has($"fontColor{i}") ? arguments.Path($"fontColor{i}") : null))], arguments.Point);
    });
}
