namespace Trovano;

// The stage on which presents are shown. There is only one, however many features give something at the same time.
public sealed partial class RewardManager
{
    RewardUI? stage;

    public bool IsOnStage => stage is { Alive: true, Object.Shown: true };

    readonly GameWindow preview = new("RewardPreview");

    /// <summary>Shows rewards that can still be won.</summary>
    public void ShowUncalimedRewardUI(IReadOnlyList<RewardInfo>? rewards)
    {
        if (rewards is { Count: > 0 }) preview.Open<RewardPreview>()?.Show(rewards);
    }

    public RewardUI? ShowRewardUI(IReadOnlyList<RewardInfo>? rewards)
    {
        if (rewards is not { Count: > 0 }) return null;
        if (stage is { Alive: true, Object.Shown: true, IsLeaving: false } open)
        {
            open.Join(rewards);
            return open;
        }
        stage = GamePrefabsLoader.LoadUiPrefabs("RewardUI")?.Get<RewardUI>();
        if (stage is null) return null;
        stage.Object.On = true;
        stage.Join(rewards);
        AudioGlobal.UINewAnimalCollected();
        return stage;
    }

    internal Steps OnStage(List<RewardInfo> given)
    {
        var screen = ShowRewardUI(given);
        while (screen is { Alive: true, Object.Shown: true }) yield return Waits.NextFrame;
    }
}
