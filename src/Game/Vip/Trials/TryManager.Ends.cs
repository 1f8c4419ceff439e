namespace Trovano;

// The end of what was lent, trials as well as memberships. The player is told of it once, at home, wherever he was when the time was over.
public sealed partial class TryManager
{
    /// <summary>The ids of everything that was lent when the game was last saved, and of whose end the player has not been told yet.</summary>
    readonly CloudString lent = new("TryManager_lent", PersistenceType.Latest);

    string[] Lent => lent.Value.Split(';', StringSplitOptions.RemoveEmptyEntries);

    static SubscribeManager Cards => SubscribeManager.Instance;

    /// <summary>The animal of a membership belongs to that, and is not named twice.</summary>
    IEnumerable<string> Running => Cards.curentActiveList.Select(static card => card.Id).Concat(standaloneData
        .Where(static trial => trial.SecondsLeft > 0 && !Cards.epicAnimalController.IsSubscribeAnimal(trial.rewardId)).Select(static trial => trial.rewardId));

    public override void OnCreate() => Cloud.Provider.Storage.Saving += WriteDown;

    public override void OnDestroy()
    {
        Cloud.Provider.Storage.Saving -= WriteDown;
        base.OnDestroy();
    }

    void WriteDown()
    {
        if (SubscribeManager.Existing is not null) lent.Value = string.Join(';', Lent.Union(Running));
    }

    /// <summary>Called now and then while the player is in his zoo. If windows greet him now, he is told after them.</summary>
    public void LookForEnds()
    {
        var greetings = UIPopupManager.Instance;
        if (lent.Value == "" || greetings.IsGreeting || !Lent.Except(Running).Any()) return;
        greetings.EnqueuePopupExecuteQueue(TakeBack(), isOwed: true);
        greetings.PopupQueueExecute();
    }

    /// <summary>Gives the player back at once what he had before the loans that are over. The routine then tells him of their end.</summary>
    public Steps TakeBack()
    {
        WorldManager.Instance.LeaveTheClosedWorld();
        PlayerCustomizer.Instance.TakeOffWhatWasLent();
        return SayGoodbye();
    }

    Steps SayGoodbye()
    {
        const float readable = 4;
        var ended = Lent.Except(Running).ToList();
        var ships = ZooAirshipManager.Instance;
        // The lent world may have been the only one of its ship. The player reads why on his way home.
        if (ended.Count > 0 && !ships.IsAirshipUnlocked(ships.lastAirshipLoaded)) GM.Instance.TransitionZooToZoo(ZooAirshipType.REGULAR);
        foreach (string over in ended)
        {
            lent.Value = string.Join(';', Lent.Where(id => id != over));
            if (Farewell(over) is not { } words) continue;
            UIToast.ShowToast(words, readable);
            while (UIToast.IsShown) yield return NextFrame;
        }
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Null if it has become the player's own meanwhile.</summary>
    static string? Farewell(string over)
    {
        if (Cards.GetSubscribeModel(over) is { } card) return Cards.epicAnimalController.Farewell(card);
        var (name, isHis) = Enum.TryParse(over, out Area world)
            ? (ZooAirshipUpgradeManager.Instance.GetAreaDesc(world), ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(world))
            : AnimalManager.Instance.GetAnimalVariant(over) is { } animal ? (animal.Name, ZooManager.Instance.HasAnimal(animal))
            : HatManager.Instance.GetHatByName(over) is { } hat ? (hat.hatName, HatManager.Instance.IsHatUnlocked(hat)) : ("", true);
        return isHis ? null : Texts.Format("trialIsOver", name);
    }
}
