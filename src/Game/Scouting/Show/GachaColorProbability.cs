namespace Quorvin.Scene;

/// How far and when the sky darkens in the intro. It hints at the best card of a draw, but never promises too much.
public sealed class GachaColorProbability : Component
{
    public enum Sky { Blue, Twilight, Evening }

    /// The moments at which the sky may get one step darker.
    public enum Trigger { Start, Walk, Step1, Step2 }

    /// <param name="Weight">Its probability relative to the others.</param>
    record Transition(int Weight, params Trigger[] PermissionTriggers);

    static readonly Transition[]
        Usual = [new(1)],
        Rare = [new(35), new(20, Trigger.Step2), new(20, Trigger.Step1), new(15, Trigger.Walk), new(10, Trigger.Start)],
        Rarest =
        [
            new(10), new(15, Trigger.Step2), new(25, Trigger.Step1, Trigger.Step2), new(20, Trigger.Walk, Trigger.Step2),
            new(15, Trigger.Start, Trigger.Step1), new(15, Trigger.Start, Trigger.Walk),
        ];

    Transition target = Usual[0];

    public Sky Now { get; private set; }

    public void Set(RarityEnum contained)
    {
        var choices = contained switch { >= RarityEnum.SSR => Rarest, RarityEnum.SR => Rare, _ => Usual };
        int luck = World.Random.Next(choices.Sum(choice => choice.Weight));
        target = Array.Find(choices, choice => (luck -= choice.Weight) < 0)!;
    }

    public void OnEventAction(string text)
    {
        if (Enum.TryParse<Trigger>(text, ignoreCase: true, out var trigger) && target.PermissionTriggers.Contains(trigger)) Darken();
    }

    /// An early tap shows at once what the intro would have revealed.
    public void OnTapUntilTapWait()
    {
        var promised = (Sky)target.PermissionTriggers.Count(trigger => trigger <= Trigger.Walk);
        while (Now < promised) Darken();
    }

    void Darken()
    {
        if (Now == Sky.Evening) return;
        Now++;
        Get<Animator>()!.SetTrigger($"To{Now}");
    }
}
