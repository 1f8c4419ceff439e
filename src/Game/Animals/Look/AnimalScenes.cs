namespace Trovano;

/// <summary>Each animal on a stand of three steps: its face and its rear, its moves, and its skins.</summary>
sealed class AnimalScenes : Scenes
{
    static string[] All => AnimalLook.All;

    [Scene(ForEach = nameof(All))]
    void Portrait(string species)
    {
        Show(Stand.Build(steps: 3));
        // From the front and as the player sees it.
        var front = Place(species, "", step: 2, x: -1.55f, turn: 150, height: 2.9f);
        Place(species, "", step: 2, x: 1.55f, turn: 8, height: 2.9f);
        Freeze(Place(species, "", step: 1, x: -2.1f, turn: 90, height: 1.75f), species, "running", 0.42f);
        Freeze(Place(species, "", step: 1, x: 0, turn: 90, height: 1.75f), species, "3D_buck", 0.62f);
        Freeze(Place(species, "", step: 1, x: 2.1f, turn: 90, height: 1.75f), species, "leaping", 0.3f);
        string[] skins = AnimalLook.Skins(species);
        for (int i = 0; i < skins.Length; i++) Place(species, skins[i], step: 0, x: (i - (skins.Length - 1) / 2f) * 1.04f, turn: 150, height: 1);

        View(from: new(0, 16, -40), at: new(0, 3.6f, 4), fieldOfViewDegrees: 15);
        foreach (string trigger in (string[])["isWalking", "isSpecial", "isHappy", "isResetIdle"]) Step(trigger, () => front.SetTrigger(trigger));
    }

    /// <summary>Scaled to a height, or to a length for those who are long rather than tall.</summary>
    Animator Place(string species, string skin, int step, float x, float turn, float height)
    {
        var animal = Show(AnimalLook.Build(species, skin), Stand.Place(step, x));
        var size = animal.Get<MeshRenderer>()!.Mesh!.Bounds.Size;
        animal.LocalScale = new(height / MathF.Max(size.Y, MathF.Max(size.X, size.Z) * 0.8f));
        animal.Euler = new(0, turn, 0);
        return animal.Get<Animator>()!;
    }

    static void Freeze(Animator animal, string species, string state, float moment)
    {
        animal.Controller = AnimalMoves.InTheRun(species);
        animal.SetFloat("runAnimScale", 1);
        animal.Play(state, time: moment);
        animal.Speed = 0;
    }
}
