namespace Trovano;

/// <summary>What lies on the track for those who ride through it.</summary>
sealed class PickupScenes : Scenes
{
    [Scene]
    void All()
    {
        Environment.Current = Lighting.Of("Savannah");
        Scene.Add<SettingsManager>("SettingsManager");
        string[] kinds = ["coinCrate", "bubble", "eggNest"];
        for (int i = 0; i < kinds.Length; i++)
        {
            var pickup = Resources.Template($"Worlds/Savannah/Pickups/{kinds[i]}")!.Copy(new((i - 1) * 2.9f, 0, 0));
            foreach (var rules in pickup.All<Pickup>(hidden: true)) rules.Enabled = false;
        }
        View(from: new(0, 6, -14), at: new(0, 0.8f, 0), fieldOfViewDegrees: 50);
    }
}
