using R3;

namespace Quorvin.Scene.Mission;

/// The rewards of missions.
static class MissionRewards
{
    /// Claims rewards and shows them together. Gems fly to the header without blocking the player.
    /// <param name="words">A text about the reward.</param>
    public static void Receive(ShopHeader counters, ApiTask<MissionRewardResponse>[] tasks, Action then, params string[] words)
    {
        counters.IsGetAfterAnimation = true;
        NetworkManager.I.Connect(new(tasks)
        {
            OnSuccess = () =>
            {
                GiftableReward[] rewards = [.. tasks.SelectMany(task => task.Answer?.receivedGifts ?? []).Select(gift => new GiftableReward(gift))];
                if (rewards.Length == 0) GoOn();
                else
                {
                    var dialog = MissionRewardDialog.Open(rewards)!;
                    dialog.Quote(words);
                    dialog.OnReturnObservable().Subscribe(_ => GoOn());
                }

                void GoOn()
                {
                    counters.Receive(rewards);
                    then();
                }
            },
        });
    }
}
