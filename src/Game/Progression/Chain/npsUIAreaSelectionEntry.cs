/*
 * Builds the page of one world and makes it pop when the scroll brings it into view. Build reads
 * the unlock state once, so a page doesn't follow later changes; the screen makes new pages in
 * Initialise.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of one world: its picture, its name, and which of its animals are unlocked.</summary>
public sealed class npsUIAreaSelectionEntry : Component
{
    const float Picture = 330, LargestFace = 68, Apart = 6;

    public static GameObject Build(WorldMeta world)
    {
        bool open = npsManager.Instance.IsAreaUnlocked(world.area);
        const float wide = npsUIAreaSelection.PageWidth - 60;
        // Solves n * size + (n - 1) * 6 = 540 for the size of a face. Eight species give 546 / 8 -
        // 6 = 62.25; seven would give 72 and are held to 68.
        float size = MathF.Min(LargestFace, (wide + Apart) / world.Species.Length - Apart);
        var faces = Kit.Row("Faces", Apart, Centre).At(Bottom, 0, 16, wide, LargestFace);
        foreach (var species in world.Species)
        {
            var face = Kit.Icon(species.genusName.Name, "paw", size);
            AnimalFace.Show(face.Get<Image>()!, species.animalVariantsMeta[0], npsManager.Instance.IsAnimalUnlocked(species.genusName));
            faces.Add(face);
        }
        var picture = Kit.Icon("Picture", "lock", Picture).At(Centre, 0, 10);
        // The lock stays for a locked world, and also for an open one without a picture.
        if (open && world.worldIconSprite is { } seen) picture.Get<Image>()!.Sprite = seen;
        return Kit.Panel("World" + world.area, Look.Card, open ? Hue.Blue : Hue.Grey, 30)
            .Sized(npsUIAreaSelection.PageWidth - 16, npsUIAreaSelection.PageHeight - 12).With(
                Kit.Text("Name", open ? world.areaNameLocalized : "???", Theme.Title.At(46)).Wide(Top, -12, 60, 20, 20), picture, faces)
            .And<npsUIAreaSelectionEntry>();
    }

    /// <summary>Lets the page grow for a moment when it comes into view.</summary>
    public Steps VisualPop()
    {
        const float seconds = 0.22f, grows = 0.05f;
        // Half a sine wave: the scale goes from 1 to 1.05 after 0.11 seconds and back.
        for (float time = 0; time < seconds; time += Time.RealStep)
        {
            Object.LocalScale = new(1 + grows * MathF.Sin(MathF.PI * time / seconds));
            yield return NextFrame;
        }
        // The last frame rarely falls exactly on the end of the wave, so the scale is set to one
        // here.
        Object.LocalScale = Vector3.One;
    }
}
