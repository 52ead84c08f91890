/*
 * Covers small helpers that other code builds on: the state machine, weighted picks, the check of
 * mail addresses, asset hashes and desktop reminders. Most tests call a helper and compare the
 * result. The reminder test goes further: it writes a shell script, lets the game start it as the
 * notifier and reads what the script recorded.
 */
using Quorvin.Manager.Notification;

namespace Quorvin;

public class UtilityTests
{
    readonly TestHost host = new();

    sealed class Step : StateMachineBaseState<Step, List<string>>
    {
        public required string Name { get; init; }
        public string? Next { get; init; }

        public override void OnEnter()
        {
            // Transit comes before the note on purpose. If the inner transition ran at once, "+b"
            // would be seen before "+a".
            if (Next != null) StateMachine!.Transit(Next);
            Context!.Add($"+{Name}");
        }

        public override void OnExit() => Context!.Add($"-{Name}");
    }

    [Fact]
    public void A_transition_within_another_waits_its_turn()
    {
        var seen = new List<string>();
        var machine = new StateMachine<Step, List<string>>(new() { ["a"] = new() { Name = "a", Next = "b" }, ["b"] = new() { Name = "b" } }, seen);
        machine.Transit("a");
        Assert.Equal(["+a", "-a", "+b"], seen);
        // An unknown name is still recorded as the current one, but there is no state for it.
        machine.Transit("nowhere");
        Assert.Equal(("b", "nowhere", null), (machine.PreviousStateName, machine.CurrentStateName, machine.CurrentState));
    }

    [Fact]
    public void Picks_follow_their_weights()
    {
        string[] picks = [.. Enumerable.Range(0, 4000).Select(_ => new[] { "a", "bbb", "" }.LotteryByWeight(word => word.Length)!)];
        // The weights are 1, 3 and 0, so "a" is expected 1000 times in 4000. The margin of 100 is
        // more than three standard deviations, which makes a chance failure rare.
        Assert.InRange(picks.Count(pick => pick == "a"), 900, 1100);
        Assert.DoesNotContain("", picks);
        Assert.Null(new[] { "a" }.LotteryByWeight(_ => 0));
        Assert.Equal([1, 2, 3], new[] { 3, 1, 2 }.SampleMany(5).Order());
    }

    /// <summary>
    /// The trailing newline is a case of its own, because $ in a .NET pattern also matches before a
    /// final newline.
    /// </summary>
    [Theory]
    [InlineData("a.b+c@example.com", true)]
    [InlineData("a@b@example.com", false)]
    [InlineData("a@example.com\n", false)]
    [InlineData("@example.com", false)]
    [InlineData(null, false)]
    public void Addresses_for_letters(string? address, bool right) => Assert.Equal(right, address.IsEmailAddress());

    [Fact]
    public void Asset_hashes_turn_the_digits_of_each_byte() =>
        Assert.Equal("09100589c32df40b6d69f3d7821ef727", CommonUtil.CreateHash(new MemoryStream("abc"u8.ToArray())));

    [Theory]
    [InlineData("echo 7")]
    [InlineData("[ $1 != --print-id ] || exit 1")]      // like older versions
    public void The_desktop_shows_reminders_as_they_are_written(string answer)
    {
        if (OperatingSystem.IsWindows()) return;
        // Some machines can't run programs in a temporary folder.
        string notifier = Path.Combine(AppContext.BaseDirectory, "notifier"), shown = DataFolder.Of("shown");
        // The script appends its arguments, each followed by a bar. The second variant exits when
        // its first argument is --print-id, so the reminder is recorded only if another call
        // without that option follows.
        File.WriteAllText(notifier, $"#!/bin/sh\n{answer}\nprintf '%s|' \"$@\" >> '{shown}'\n");
        File.SetUnixFileMode(notifier, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        var desktop = new DesktopNotificationImplement(new NotifySend(notifier));
        desktop.SetNotification(default, "$(rm -rf /); --help", 60);
        host.Seconds(59);
        Assert.False(File.Exists(shown));
        host.Seconds(2);
        // The "--" ends the options, so a text can't be taken for one. The text must arrive as a
        // single argument, with its shell characters unchanged.
        bool IsShown() => File.Exists(shown) && File.ReadAllText(shown).EndsWith("|--|Quorvin|$(rm -rf /); --help|");
        // The notifier is another process, so it runs in real time and not in the host's steps.
        Assert.True(SpinWait.SpinUntil(IsShown, TimeSpan.FromMinutes(1)));
    }
}
