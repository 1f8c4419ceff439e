using static Engine.Anchor;

namespace Trovano;

/// <summary>The stars on a mission's card in the progression chain. They show its difficulty, in the colour of its world.</summary>
public sealed class npsMissionStar : Component
{
    const int Star = 22, Rim = 8;

    /// <summary>Null for players who are not in the progression chain.</summary>
    public static npsMissionStar? AddTo(GameObject picture) =>
        npsManager.Instance.IsActive ? picture.Add(Kit.Panel("MissionStar", Look.Badge).At(Bottom, 0, -Rim)).Add<npsMissionStar>() : null;

    /// <param name="difficulty">From 0 to 2.</param>
    public void Setup(int difficulty, Area area) => Show(HueOf(area), [.. Enumerable.Repeat("star", Math.Clamp(difficulty, 0, 2) + 1)]);

    public void SetupBoss() => Show(Hue.Violet, ["boss"]);

    void Show(Hue hue, string[] icons)
    {
        Get<Panel>()!.Hue = hue;
        Object.Sized(icons.Length * Star + 2 * Rim, Star + Rim);
        Object.Refill(icons.Select(static (icon, place) => Kit.Icon(icon, icon, Star).At(Left, Rim + place * Star)));
    }

    static Hue HueOf(Area area) => area switch
    {
        Area.jungle => Hue.Green,
        Area.alpine => Hue.Blue,
        Area.outback => Hue.Red,
        Area.arctic => Hue.Teal,
        _ => Hue.Orange,
    };

    public Steps PressInOut()
    {
        const float seconds = 0.24f, depth = 0.25f;
        for (float time = 0; time < seconds; time += Time.RealStep)
        {
            Object.LocalScale = new(1 - depth * MathF.Sin(MathF.PI * time / seconds));
            yield return NextFrame;
        }
        Object.LocalScale = Vector3.One;
    }
}
