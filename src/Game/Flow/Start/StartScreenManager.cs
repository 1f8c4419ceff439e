namespace Trovano;

/// <summary>Brings the game up step by step.</summary>
public sealed class StartScreenManager : Singleton<StartScreenManager>
{
    public StartStatus status;

    /// <summary>Coins that the player was given, over a lifetime.</summary>
    public readonly CloudInt TotalFreeCoin = new("TotalFreeCoin", 0, PersistenceType.Highest);

    public override void OnCreate() => GamePrefabsLoader.LoadBaseManagerPrefabs(Object.Parent);

    public override void OnStart() => Run(BringUp());

    Steps BringUp()
    {
        yield return All(GamePrefabsLoader.LoadAllManagerPrefabs(Object.Parent));
        StartGlobal(TutorialController.Instance.IsComplete);
    }

    public void StartGlobal(bool tutorialComplete)
    {
        UIController.Instance.InvokeAnimation("zooOpen");
        status = StartStatus.COMPLETE;
    }
}
