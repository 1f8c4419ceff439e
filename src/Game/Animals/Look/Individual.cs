namespace Trovano;

/// <summary>Makes the animals of a herd differ: some are a little taller, others have a paler or a redder coat.</summary>
public sealed class Individual : Component
{
    const float SizeVaries = 0.12f, ShadeVaries = 0.16f, WarmthVaries = 0.05f;

    readonly Dice dice = new(0);

    /// <summary>The factor for its colours while it is calm.</summary>
    public Colour Coat { get; private set; } = Colour.White;

    /// <summary>
    /// Chooses the differences by the place where the animal joins the herd, because they must not use up the random numbers of the run.
    /// </summary>
    public void Vary(Vector3 place)
    {
        dice.Seed(SceneryStore.SeedOf("individual", (int)(place.X * 977 + place.Z * 131)));
        float shade = 1 + dice.Range(-ShadeVaries, ShadeVaries), warmth = dice.Range(-WarmthVaries, WarmthVaries);
        Object.LocalScale = new(1 + dice.Range(-SizeVaries, SizeVaries));
        Wear(new(shade + warmth, shade, shade - warmth));
    }

    public void BePlain() => Wear(Colour.White);

    void Wear(Colour coat) => Get<MeshRenderer>()!.Tint = Coat = coat;
}
