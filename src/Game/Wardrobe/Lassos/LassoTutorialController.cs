namespace Trovano;

public enum LassoTutorialState { None, Init, HomeButton, GetBttton, GetLasso, LassoTutorialcomplete }

/// <summary>Whoever opens the wardrobe for the first time gets a lasso, and learns that they can do something.</summary>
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
