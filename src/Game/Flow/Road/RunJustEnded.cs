/*
 * Plays a short real ride and then fakes how it ended. Ride stocks the zoo, selects the savannah
 * and starts EndSoon, which waits until the rider is under way and sets record, purse, distance
 * and catch. After a crash, if one is wanted, it calls the scene's action last, so that the action
 * can overwrite all this.
 */
namespace Trovano;

/// <summary>Rides out of the zoo, and then pretends that the rider has come this far and has fallen.</summary>
sealed class RunJustEnded : Component
{
    /// <summary>
    /// The purse grows by both sums, 3,364, but only the 864 count as earned in this run.
    /// </summary>
    const int Savings = 2_500, Coins = 864, Jumps = 13;

    static readonly string[] caught = ["zebra1", "giraffe0", "elephant0"];

    public int metres, best;
    public bool fallen, staysAtTheWheel;
    public Action then = static () => { };

    /// <summary>Called when the zoo is open.</summary>
    public void Ride()
    {
        foreach (string animal in (string[])["buffalo0", "zebra0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.REGULAR, WorldManager.Instance.GetWorldMetaByArea(Area.Savannah));
        Run(EndSoon());
    }

    Steps EndSoon()
    {
        yield return Until(static () => GM.Instance.TransitionToGame());
        yield return Until(static () => Player.Instance.state == PlayerState.riding && GM.Instance.gameState == GameState.Game);
        yield return Seconds(1.2f);
        LevelSpawner.Instance.bestDistances[(int)LevelSpawner.Instance.LoadedArea].Value = best;
        EconomyManager.Instance.EarnMoney(Savings + Coins, "", "");
        AdManager.Instance.EachRunMoney = Coins;
        Player.Instance.jumpCount = Jumps;
        // Makes up the missing metres: at Z = 30 a ride of 742 needs 712.
        Player.Instance.cannonDist = metres - Player.Instance.Position.Z;
        yield return NextFrame;
        foreach (string id in caught)
            if (AnimalManager.Instance.GetAnimalVariant(id) is { } animal) AnimalCaptureController.Instance.recentlyCapturedAnimals.Add(animal);
        if (fallen)
        {
            Player.Instance.state = PlayerState.crashed;
            Player.Instance.SetAnimTrigger("isDead");
            GM.Instance.Ride.Fell(new(FallCause.Animal, "", AnimalManager.Instance.GetAnimalVariant("zebra0")));
            Player.Instance.steed.Live?.LeaveAnimal(false, false);
            yield return NextFrame;
        }
        then();
        // Only a fallen rider gets past this, to have the reward screen continued for him once its
        // button is on.
        if (!fallen || staysAtTheWheel) yield break;
        yield return Until(static () => MissionRewardScreen.Existing is { continueButton.On: true });
        MissionRewardScreen.Instance.Continue();
    }
}
