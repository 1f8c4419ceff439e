namespace Trovano;

/// <summary>The things that a rider can collect on the track.</summary>
sealed class PickupScenes : RideScenes
{
    [Scene]
    void All() => Ride(6, static () =>
    {
        RideIntoIt();
        var rider = Player.Instance.steed!.Position;
        string[] kinds = ["coinCrate", "bubble"];
        for (int i = 0; i < kinds.Length; i++)
            Resources.Template($"Worlds/Savannah/Pickups/{kinds[i]}")!.Copy(rider + new Vector3((i - 0.5f) * 4, 0, 17));
        FreezeWhen(static () => true);
    });
}
