namespace Quorvin.Model;

public class PlayerQuestFlagController : PlayerModelController<PlayerQuestFlag>
{
    List<PlayerQuestFlag.Flag> Flags => Data?.flags ?? [];

    public bool CheckCustomFlag(Master.QuestFlag flag) => Flags.Exists(held => held.flagType == flag.flagType && held.flagValue == flag.flagValue);

    public void OperateFlag(Master.QuestFlag flag)
    {
        if (Flags.Find(held => held.flagType == flag.flagType) is { } held) held.flagValue = flag.flagValue;
        else Flags.Add(new() { flagType = flag.flagType, flagValue = flag.flagValue });
    }

    public void Deactivate() => Flags.Clear();
}
