/*
 * Follows the jumps between the rows of a skit. One method turns a flag's name into a row index,
 * and the other uses it to walk through the rows again with the answers given, one for each choice
 * it meets. Both leave the rows unchanged.
 */
namespace Quorvin.Scene;

public static class SkitScriptListExtensions
{
    /// -1 when no row has the flag.
    public static int FindIndexOfFlag(this IReadOnlyList<SkitScript> rows, string flagName)
    {
        // The first of several rows with the same flag wins.
        for (int i = 0; i < rows.Count; i++)
            if (rows[i].IsFlagCommand && rows[i].FlagCommandName == flagName) return i;
        Log.Error("The skit jumps to a mark that it doesn't have");
        return -1;
    }

    /// The lines on the path that the answers have taken, with all answers of each choice.
    public static List<SkitScript> GetLoggableScripts(this IReadOnlyList<SkitScript> rows, IReadOnlyList<int> selectedOptionIds)
    {
        var (said, answers) = (new List<SkitScript>(), new Queue<int>(selectedOptionIds));
        for (int i = 0; i < rows.Count; i++)
        {
            // The choice must be tested before the jump, because the tags of its answers also make
            // IsJumpFlagTag true.
            var row = rows[i];
            if (row.IsSelectionCommand)
            {
                // The player left the skit before this choice.
                if (!answers.TryDequeue(out int chosen)) break;
                var choice = row.Selection;
                string options = string.Join('\u3000',
                    choice.options.Select(option => $"<color={(option.id == chosen ? "#f69c0fff" : "#999999ff")}>{option.text}</color>"));
                // A copy takes the joined text, so that the skit itself keeps its tags.
                said.Add(new(row) { talk = $"{choice.talk}\n{options}" });
                // The loop's i++ then steps past the flag row. If the flag is missing, i stays and
                // the next row follows.
                if (rows.FindIndexOfFlag(choice.options.Find(option => option.id == chosen).jumpFlag) is >= 0 and var flag) i = flag;
            }
            else if (row.IsJumpFlagTag)
            {
                if (rows.FindIndexOfFlag(row.JumpFlagName) is >= 0 and var flag) i = flag;
            }
            else if (!row.IsCommand) said.Add(row);
        }
        return said;
    }
}
