using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Somebody comes to live on the ship: the player looks at the pen, the newcomer steps out of its house into a rain of paper, is greeted by
/// name, and shows what it can.
/// </summary>
public sealed class Arrival : Component
{
    const float UntilThePenIsSeen = 0.9f, UntilItIsOut = 1.5f, Greeting = 2.4f;

    [Template("Ostrix/Prefabs/UI/Arrival")]
    static GameObject Build() => Kit.Box("Arrival").Fill().And<Arrival>().With(
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 420)),
        Kit.Text("Welcome", "", Theme.Hero.At(72) with { Arc = 900 }).BestFit().At(Top, 0, -120, 660, 130).And<Entrance>());

    public override void OnStart() => Run(Leave());

    Steps Leave()
    {
        yield return RealSeconds(Greeting);
        Object.Leave();
    }

    /// <summary>It is the player's already: should he go for a ride now, it waits for him at home.</summary>
    public static Steps Of(ZooAirshipBase ship, ZooEnclosureSection pen, AnimalVariantMetaBase who)
    {
        pen.Object.On = true;
        pen.RemoveAnimal(who.id);
        ship.SelectEnclosure(pen);
        yield return Waits.RealSeconds(UntilThePenIsSeen);
        if (!pen.Alive || GM.Instance.gameState != GameState.Zoo) yield break;
        pen.SpawnAnimalImmediate(out var adult, out _, who, -1, checkForDuplicates: true);
        pen.AnimalAdded();
        AudioGlobal.UINewAnimalCollected();
        string name = ZooManager.Instance.GetAnimalName(who.id);
        if (GamePrefabsLoader.LoadUiPrefabs("Arrival") is { } greeting)
        {
            greeting.Find("Welcome")!.Get<Text>()!.Value = Texts.Format("arrivalWelcome", name == "" ? who.Name : name);
            greeting.On = true;
        }
        yield return Waits.RealSeconds(UntilItIsOut);
        if (!pen.Alive || GM.Instance.gameState != GameState.Zoo || ship.selectedEnclosure != pen || !adult.Alive) yield break;
        ship.SelectAdultAnimal(adult);
        adult.Get<Animal>()?.anim?.SetTrigger("isHappy");
    }
}
