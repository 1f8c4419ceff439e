namespace Trovano;

// The parts on the screen and in the world that a catch uses.
public sealed partial class AnimalCaptureController
{
    /// <summary>The animal's own name stands on the selfie screen and under the picture, so there are two of each.</summary>
    public readonly List<Text> polaroidName = [], animalRarityText = [];
    public Text? animalTitle;
    public RawImage? polaroidImg;
    public GameObject? touchStartText, heartParticles, tutorialArrows, aotdPanel;

    void FindParts()
    {
        UIController.Instance.GivePartsTo(this);
        UIController.Instance.radialIndicator ??= Resources.Template("Ostrix/Prefabs/UI/RadialIndicator")!.Copy().Get<RadialIndicator>();
        FindRig();
    }

    /// <summary>Hearts rise round the animal and its rider while everything else stands still.</summary>
    internal void ShowHearts(bool shown)
    {
        heartParticles ??= Resources.Template("Ostrix/Prefabs/CaptureHearts")!.Copy();
        if (shown && currentAnimal.Live is { } animal) heartParticles.Position = animal.Position;
        heartParticles.On = shown;
    }

    [Template("Ostrix/Prefabs/CaptureHearts")]
    static GameObject BuildHearts()
    {
        var hearts = new GameObject("CaptureHearts");
        hearts.Add<Particles>(static p => p.Style = ParticleStyle.Of("Hearts"));
        hearts.Add<UnscaledTimeParticle>();
        return hearts;
    }
}
