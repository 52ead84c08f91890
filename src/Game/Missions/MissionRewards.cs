using R3;

namespace Quorvin.Scene.Mission;

/// What missions bring.
static class MissionRewards
{
    /// Takes it and shows all of it together. Its gems fly while the player goes on.
    /// <param name="words">What there is to say about it.</param>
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
