using System.Text.Json.Serialization;

namespace Quorvin.SuccessCardGame;

/// The player's actions in a run, in order. Replaying them leads to the same state.
public sealed class SuccessCardCommandHistory
{
    public enum CommandType { UseHand, Buy, Match }

    readonly List<CommandHistoryItem> commands = [];

    public void MarkCommandHistory(CommandType command, int[] args) => commands.Add(new() { command = command, args = args });

    public CommandHistoryItem[] PublishHistory() => [.. commands];

    public sealed class CommandHistoryItem
    {
        [JsonConverter(typeof(JsonStringEnumConverter))] public CommandType command;
        public int[] args = [];
    }
}
