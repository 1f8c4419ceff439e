namespace Trovano;

/// <summary>Both screens of the progression chain, when twelve of its nodes are open.</summary>
sealed class ChainScenes : RideScenes
{
    [Scene] void ChainMap() => Open(static () => UIController.Instance.npsShowProgression());
    [Scene] void ChainWorlds() => Open(static () => UIController.Instance.npsShowAreaSelection());

    void Open(Action open)
    {
        PreparedSaves.Begin("chain");
        Ride(4, () =>
        {
            npsManager.Instance.DebugUnlockActiveNode(12);
            open();
        });
    }
}
