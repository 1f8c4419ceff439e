namespace Trovano;

public enum LassoTutorialState { None, Init, HomeButton, GetBttton, GetLasso, LassoTutorialcomplete }

/// <summary>The guide for a player's first visit to the wardrobe: he gets a lasso, and learns that lassos have skills.</summary>
public sealed class LassoTutorialController
{
    public readonly CloudInt lassoTutorialStateRecord = new("lassoTutorialState", PersistenceType.HighestAndLatest);

    public bool IsComplete => lassoTutorialStateRecord.Value >= (int)LassoTutorialState.LassoTutorialcomplete;

    public void SetLassoTutorialState(LassoTutorialState state)
    {
        if (IsComplete) return;
        lassoTutorialStateRecord.Value = (int)state;
        Cloud.Provider.Storage.Save();
    }
}
