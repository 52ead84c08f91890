/*
 * Distinguishes three completed actions, and carries the chosen one in Data.
 */
namespace Quorvin.Dialog;

public static class ModelChangeCommonDialog
{
    public enum DialogType { CodeIssueComplete, CodeReIssueComplete, PassChangeComplete }

    public sealed record Data(DialogType Type);
}
