/*
 * Loads the greeting's prefab, fills in the name and switches it on; once started, it removes
 * itself after 2.4 seconds, so callers needn't close it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows the animal's name in large letters under confetti.</summary>
public sealed class ArrivalGreeting : Component
{
    const float Stays = 2.4f;

    [Template("Ostrix/Prefabs/UI/ArrivalGreeting")]
    static GameObject Build() => Kit.Box("ArrivalGreeting").Fill().And<ArrivalGreeting>().With(
        Kit.Box("Confetti").Fill().And<Confetti>(static c => (c.Pieces, c.Speed) = (90, 420)),
        Kit.Text("Name", "", Theme.Hero.At(72) with { Arc = 900 }).BestFit().At(Top, 0, -150, 660, 130).And<Entrance>());

    public static void Say(string name)
    {
        // Without a prefab no greeting appears, and the arrival simply goes on.
        if (GamePrefabsLoader.LoadUiPrefabs(nameof(ArrivalGreeting)) is not { } greeting) return;
        // "Name" has to match the text box made in Build.
        greeting.Find("Name")!.Get<Text>()!.Value = Texts.Format("arrivalWelcome", name);
        greeting.On = true;
    }

    public override void OnStart() => Run(Leave());

    Steps Leave()
    {
        yield return RealSeconds(Stays);
        Object.Leave();
    }
}
