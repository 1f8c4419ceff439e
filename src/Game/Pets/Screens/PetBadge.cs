namespace Trovano;

/// <summary>A pet's level on a badge. The colour depends on the level.</summary>
public sealed class PetBadge : Component
{
    public static GameObject Build(float size) => Kit.Panel("Level", Look.Badge, Hue.Pale).Sized(size, size).And<PetBadge>()
        .With(Kit.Text("Text", "", Theme.Big.At(size * 0.54f)).Fill(), Kit.Icon("Egg", "egg", size * 0.72f).At(Anchor.Centre));

    public void Show(int level)
    {
        Get<Panel>()!.Hue = EvolutionUIController.ColourOf(level);
        (Object.Find("Text")!.On, Object.Find("Egg")!.On) = (level > 0, level < 1);
        Object.Find("Text")!.Get<Text>()!.Value = $"{level}";
    }
}
